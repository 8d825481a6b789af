import { readFileSync } from 'node:fs'

/** A subject (`icon`, `emoji`, `text`) on a ground (`on`), where either may be missing; or ready markup (`svg`). */
export type Picture = {
  size: number[]
  icon?: string
  emoji?: string
  text?: string
  color?: string
  on?: string | string[]
  shape?: string
  svg?: string
  /** Drawings in front of all that, each with its middle and its side. */
  scenery?: { emoji: string; x: number; y: number; side: number }[]
}

// Read, not imported: its 4 MB would be translated at each start.
const drawings: Record<string, { ink: number[]; svg: string }> = JSON.parse(
  readFileSync('server/pictures/drawings.json', 'utf8'),
)

export const isDrawing = (name: string) => Object.hasOwn(drawings, name)

export function draw(picture: Picture) {
  const [width, height] = picture.size
  const color = picture.color ?? (picture.on ? '#FFFFFF' : '#666666')
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}"
    preserveAspectRatio="none"
    color="${color}" font-family="PingFang SC, Noto Sans CJK SC, Microsoft YaHei, sans-serif" font-weight="700">
    ${picture.svg ?? ground(picture) + subject(picture)}
    ${picture.scenery?.map(({ emoji, x, y, side }) => place(emoji, x, y, side)).join('') ?? ''}
  </svg>`
}

function ground({ size: [width, height], on, shape }: Picture) {
  if (!on) return ''
  if (shape === 'ticket') {
    const stub = width * 0.3
    const rest = `<rect x="${stub}" width="${width - stub}" height="${height}" rx="16"`
    return `<rect width="${stub}" height="${height}" rx="16" fill="${on}"/>
      ${rest} fill="#FFFFFF"/>${rest} fill="${on}" fill-opacity="0.18"/>`
  }
  const colors = [on].flat()
  const stops = colors.map((color, i) => `<stop offset="${i / (colors.length - 1 || 1)}" stop-color="${color}"/>`)
  const short = Math.min(width, height)
  const [w, h] = shape === 'circle' && width <= 2 * height ? [short, short] : [width, height]
  const radius = shape === 'circle' ? short / 2 : shape === 'round' ? Math.min(short * 0.18, 16) : 0
  return `<linearGradient id="ground" x2="0" y2="1">${stops.join('')}</linearGradient>
    <rect x="${(width - w) / 2}" y="${(height - h) / 2}" width="${w}" height="${h}" rx="${radius}" fill="url(#ground)"/>
    ${shape === 'poster' ? bubbles(width, height) : ''}
    ${shape === 'lit' ? `<circle cx="84%" cy="10%" r="${short * 0.36}" fill="#FFFFFF" fill-opacity="0.35"/>` : ''}`
}

/** Light on a poster's ground, along the edges that its card leaves free. */
function bubbles(width: number, height: number) {
  const places = [
    [0.95, 0.06, 0.42],
    [0.95, 0.06, 0.26],
    [0, 0.24, 0.2],
    [1, 0.6, 0.16],
    [0.05, 0.96, 0.46],
    [0.05, 0.96, 0.28],
  ]
  const circles = places.map(([x, y, r]) => `<circle cx="${x * width}" cy="${y * height}" r="${r * width}"/>`)
  return `<g fill="#FFFFFF" fill-opacity="0.09">${circles.join('')}</g>`
}

function subject({ size: [width, height], icon, emoji, text, on }: Picture) {
  const drawing = icon ?? emoji
  const x = width / 2
  const y = height / 2
  if (drawing && text !== undefined) {
    return width > height
      ? place(drawing, width - height * 0.6, y, height * 0.7) + write(text, height * 0.25, y, height * 0.24, 'start')
      : // Within the square that lists show of it.
        place(drawing, x, y - width * 0.16, width * 0.5) + write(text, x, y + width * 0.28, width * 0.1)
  }
  if (drawing) {
    return on ? place(drawing, x, y, Math.min(width, height) * 0.58) : place(drawing, x, y, width, height)
  }
  if (!text) return ''
  const ems = text.length * (/[a-z]/.test(text) ? 0.6 : 1)
  const fontSize = on ? Math.min(height * 0.64, (width * 0.8) / ems) : Math.min(height, width / ems)
  return write(text, x, y, fontSize)
}

/** Fits a drawing into a box around the point x, y. */
export function place(name: string, x: number, y: number, width: number, height = width) {
  const { ink } = drawings[name]
  // All drawings number their gradients alike, and several may share a picture.
  const svg = drawings[name].svg.replace(/\bid=["']|url\(#|href=["']#/g, `$&${name}-`)
  return `<svg x="${x - width / 2}" y="${y - height / 2}" width="${width}" height="${height}" viewBox="${ink.join(' ')}"
    overflow="visible">${svg}</svg>`
}

/** Writes lines around the height y. */
function write(text: string, x: number, y: number, fontSize: number, anchor = 'middle') {
  const lines = text.split('\n')
  // The middle of a Chinese character is 0.37 of the font size above its baseline.
  const first = y + fontSize * (0.37 - 0.7 * (lines.length - 1))
  const spans = lines.map((line, i) => `<tspan x="${x}" y="${first + 1.4 * fontSize * i}">${line}</tspan>`)
  return `<text font-size="${fontSize}" text-anchor="${anchor}" fill="currentColor">${spans.join('')}</text>`
}
