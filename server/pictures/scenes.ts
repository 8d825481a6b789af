import { place, type Picture } from './draw'

/** Words and objects on a soft ground. The first object is the main one. */
export interface Scene {
  headline: string
  text: string
  objects: string[]
  grounds: string[]
  /** The app lays something over its upper left corner. Over what is very tall it always does. */
  hasBadge?: boolean
}

/** The middle of each object and its side, in sides of the square that they share. */
const GROUP = [
  [0.5, 0.52, 0.68],
  [0.93, 0.7, 0.42],
  [0.1, 0.74, 0.34],
]

/** Lays a scene out for a place of any proportions: the words stand beside the objects, or above where it is narrow. */
export function compose({ headline, text, objects, grounds, hasBadge }: Scene, width: number, height: number): Picture {
  const isWide = width > 1.5 * height
  const side = isWide ? Math.min(height * 1.02, width * 0.35) : Math.min(width * 0.8, height * 0.62)
  const left = width - side * (objects.length > 1 ? 1.2 : 1)
  const places = GROUP.slice(0, objects.length)
  const edges = places.flatMap(([across, , size]) => [across - size / 2, across + size / 2])
  const middle = (Math.min(...edges) + Math.max(...edges)) / 2
  const [x, y] = isWide
    ? [left - width * 0.02, (height - side) / 2]
    : [width / 2 - middle * side, height * (height > width ? 0.29 : 0.38)] // a live show's title covers the foot
  const group = places.map(([across, down, size], i) =>
    place(objects[i], x + across * side, y + down * side, size * side),
  )

  const margin = isWide ? width * 0.06 : width * 0.09
  const room = (isWide ? x - side * 0.04 : width - margin) - margin
  const big = Math.min(room / headline.length, height * (isWide ? 0.25 : 0.15), 46)
  const small = Math.min(room / text.length, Math.max(big * 0.58, height > width ? 32 : 19), big * 0.8)
  const underBadge = width * 0.18
  const top = isWide ? (height - big * 1.35 - small) / 2 : hasBadge || height > 1.5 * width ? underBadge : margin
  const ink = darker(grounds[1])

  return {
    size: [width, height],
    svg: `<linearGradient id="ground" y2="0.6"><stop stop-color="${grounds[0]}"/><stop offset="1" stop-color="${grounds[1]}"/></linearGradient>
      <rect width="${width}" height="${height}" fill="url(#ground)"/>
      <circle cx="${width - side * 0.4}" cy="${side * 0.1}" r="${side * 0.62}" fill="#FFFFFF" fill-opacity="0.35"/>
      <ellipse cx="${x + side * 0.55}" cy="${y + side * 0.89}" rx="${side * 0.5}" ry="${side * 0.045}" fill="${ink}" fill-opacity="0.08"/>
      ${group.join('')}
      <text x="${margin}" y="${top + big * 0.88}" font-size="${big}" fill="${ink}">${headline}</text>
      <text x="${margin}" y="${top + big * 1.35 + small * 0.88}" font-size="${small}" font-weight="400" fill="${ink}" fill-opacity="0.8">${text}</text>`,
  }
}

/** A deep shade of a light colour, for letters on it. */
function darker(color: string) {
  const parts = [1, 3, 5].map((at) => parseInt(color.slice(at, at + 2), 16))
  const least = Math.min(...parts)
  return `rgb(${parts.map((part) => Math.round(20 + (part - least) * 0.7))})`
}
