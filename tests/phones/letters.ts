import type { Host } from './native/host'
import { isField, type View } from './tree'

/** How wide Roboto's letters from " " to "~" are, in hundredths of their size. Chinese ones are square. */
const WIDTHS =
  '25 26 32 62 56 73 62 18 34 35 43 57 20 28 26 41 56 56 56 56 56 56 56 56 56 56 24 21 51 55 52 47 90 65 62 65 66 57 55 68 71 27 55 63 54 87 71 69 63 69 62 59 60 65 64 89 63 60 60 27 41 27 42 45 31 54 56 52 56 53 35 56 55 24 24 51 24 88 55 57 56 57 34 52 33 55 48 75 50 47 50 34 24 34 68'
    .split(' ')
    .map(Number)
const widthOf = (letter: string, isBold: boolean) => {
  const width =
    WIDTHS[letter.charCodeAt(0) - 32] ??
    (letter === '¥' ? 53 : letter === '\u00a0' ? 25 : /[·’“”°•]/.test(letter) ? 35 : 100)
  return (isBold && width < 100 ? width + 1 : width) / 100
}

/** How high a line is by itself, in sizes of its letters. */
const LINES = { android: { latin: 1.327, chinese: 1.448 }, ios: { latin: 1.193, chinese: 1.4 } }

/** What stays on one line: a word, or a Chinese letter, each with the signs that cling to it. */
const PIECES = /\n|[（《“‘【「¥￥]*(?:[!-~]+|.)[，。、；：？！）》”’】」…]*[ ]*/gsu

/** From version 14 on Androids hardly enlarge large letters: how much one of a size gains for each whole that the user adds. */
const GAINS = [
  [0, 0],
  [8, 8],
  [10, 10],
  [12, 12],
  [14, 16],
  [18, 12],
  [20, 12],
  [24, 8],
  [30, 0],
  [1000, 0],
]

/** How large letters are drawn, and how high their line is, for users who may have set larger ones. */
export function lettersOf(props: View['props'], text: string, { system, window: { fontScale } }: Host) {
  const { fontSize = 14, lineHeight } = props as Record<string, number | undefined>
  const enlarged = (size: number) => {
    if (system === 'ios') return size * fontScale
    const next = GAINS.findIndex(([from]) => from > size)
    const [[from, low], [to, high]] = GAINS.slice(next - 1)
    return size + (fontScale - 1) * (low + ((high - low) * (size - from)) / (to - from))
  }
  const size = enlarged(fontSize)
  const { latin, chinese } = LINES[system]
  return { size, line: lineHeight ? enlarged(lineHeight) : size * (/[⺀-￿]/.test(text) ? chinese : latin) }
}

interface Piece {
  text: string
  width: number
  height: number
}

/** What a text or field shows, in pieces that stay whole. What lies within it has its letters, unless it says otherwise. */
function piecesOf(view: View, host: Host, outer = {}): Piece[] {
  const props: Record<string, never> = { ...outer, ...view.props }
  const { letterSpacing, fontWeight } = props
  const cut = (text: string) =>
    (text.match(PIECES) ?? ['']).map((text) => {
      const { size, line } = lettersOf(props, text, host)
      const isBold = Number(fontWeight) > 500
      const width = [...text].reduce((sum, letter) => sum + widthOf(letter, isBold) * size + (letterSpacing ?? 0), 0)
      return { text, width, height: line }
    })
  if (isField(view) || !view.children.length) return cut(props.text || props.placeholder || '')
  return view.children.flatMap((child) =>
    child.name === 'RCTRawText' ? cut(String(child.props.text)) : piecesOf(child, host, props),
  )
}

/** How large a text or field is that may be so wide. */
export function sizeOf(view: View, most: number, host: Host) {
  const { numberOfLines, multiline } = view.props
  const room = Math.max(most, 8) + 0.1 // a line takes one letter at least
  const lines = [{ width: 0, height: 0 }]
  for (const { text, width, height } of piecesOf(view, host)) {
    const { width: begun } = lines.at(-1)!
    if (text === '\n' || (begun && begun + width > room && text.trim())) lines.push({ width: 0, height })
    const line = lines.at(-1)!
    line.height = Math.max(line.height, height)
    if (text !== '\n') line.width += width
    // A word that is wider than a line.
    for (let rest = line.width - room; rest > 0 && text.trim(); rest -= room) {
      lines.at(-1)!.width = room
      lines.push({ width: rest, height })
    }
  }
  const shown = lines.slice(0, isField(view) && !multiline ? 1 : (numberOfLines as number) || undefined)
  const up = (length: number) => Math.ceil(length * 3) / 3
  return {
    width: Math.min(most, up(Math.max(...shown.map(({ width }) => width)))),
    height: up(shown.reduce((sum, { height }) => sum + height, 0)),
  }
}
