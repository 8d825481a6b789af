import { SH, SW } from '@/utils/ScreenUtils'

const UNKNOWN = { width: 68, height: 68 }

/** A chat picture's pixels as points, shrunk until it fits into a bubble. */
export function pictureSize(pixels: { width?: unknown; height?: unknown }) {
  const width = Number(pixels.width)
  const height = Number(pixels.height)
  if (![width, height].every((side) => side > 0 && side < Infinity)) return UNKNOWN
  const scale = Math.min(1, SW(430) / width, SH(300) / height)
  return { width: width * scale, height: height * scale }
}
