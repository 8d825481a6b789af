// Where a phone puts the app's views: React Native's own layout engine, set as React Native sets it.
import { before } from 'node:test'
import {
  Align,
  Direction,
  Display,
  Edge,
  Errata,
  FlexDirection,
  Gutter,
  Justify,
  loadYoga,
  MeasureMode,
  Overflow,
  PositionType,
  Wrap,
  type Yoga,
} from 'yoga-layout/load'
import { sizeOf } from './letters'
import type { Frame, Host } from './native/host'
import { isField, isText, type View } from './tree'

type Node = ReturnType<Yoga['Node']['create']>
type Config = ReturnType<Yoga['Config']['create']>
type Setters = Record<string, (...values: unknown[]) => void>

let yoga: Yoga
let config: Config
before(async () => {
  yoga = await loadYoga()
  config = yoga.Config.create()
  config.setErrata(Errata.All)
  config.setPointScaleFactor(3)
})

const capital = (name: string) => name[0].toUpperCase() + name.slice(1)

/** By the style's name: what hands its value to the engine. */
const rules: Record<string, (node: Node, value: never) => void> = {}
const rule = (name: string, setter: string, ...first: unknown[]) => {
  rules[name] = (node, value) => (node as unknown as Setters)[setter](...first, value)
}
for (const size of ['width', 'height', 'minWidth', 'minHeight', 'maxWidth', 'maxHeight', 'aspectRatio'])
  rule(size, `set${capital(size)}`)
for (const share of ['flex', 'flexGrow', 'flexShrink', 'flexBasis']) rule(share, `set${capital(share)}`)
for (const edge of ['All', 'Horizontal', 'Vertical', 'Left', 'Top', 'Right', 'Bottom', 'Start', 'End'] as const) {
  const name = edge === 'All' ? '' : edge
  rule(`margin${name}`, 'setMargin', Edge[edge])
  rule(`padding${name}`, 'setPadding', Edge[edge])
  rule(`border${name}Width`, 'setBorder', Edge[edge])
  rule(name.toLowerCase() || 'inset', 'setPosition', Edge[edge])
}
rule('gap', 'setGap', Gutter.All)
rule('rowGap', 'setGap', Gutter.Row)
rule('columnGap', 'setGap', Gutter.Column)

/** What is chosen by a word: "flex-end" is `Align.FlexEnd`. */
const CHOICES = {
  setFlexDirection: ['flexDirection', FlexDirection],
  setFlexWrap: ['flexWrap', Wrap],
  setAlignItems: ['alignItems', Align],
  setAlignSelf: ['alignSelf', Align],
  setAlignContent: ['alignContent', Align],
  setJustifyContent: ['justifyContent', Justify],
  setOverflow: ['overflow', Overflow],
  setDisplay: ['display', Display],
  setPositionType: ['position', PositionType],
} as const
for (const [setter, [name, choices]] of Object.entries(CHOICES)) {
  const numbers = Object.fromEntries(Object.entries(choices).map(([word, number]) => [word.toLowerCase(), number]))
  rules[name] = (node, word: string) => (node as unknown as Setters)[setter](numbers[word.replaceAll('-', '')])
}

function plan(view: View, host: Host) {
  const node = yoga.Node.create(config)
  for (const [name, value] of Object.entries(view.props))
    if (/number|string/.test(typeof value)) rules[name]?.(node, value as never)
  if (isText(view) || isField(view))
    node.setMeasureFunc((width, mode) => sizeOf(view, mode === MeasureMode.Undefined ? Infinity : width, host))
  else if (/ProgressBar|ActivityIndicator/.test(view.name)) node.setMeasureFunc(() => ({ width: 20, height: 20 }))
  else view.children.forEach((child, index) => node.insertChild(plan(child, host), index))
  return node
}

/** Tells where each view lies. Those within texts have no place of their own. */
export function layOut(views: View[], host: Host, tell: (view: View, frame: Frame) => void) {
  const { width, height } = host.window
  const root = plan({ name: 'Window', props: { width, height }, handle: {}, children: views }, host)
  root.calculateLayout(width, height, Direction.LTR)
  const place = (view: View, node: Node, left: number, top: number) => {
    const { left: x, top: y, width, height } = node.getComputedLayout()
    const frame = { x, y, width, height, pageX: left + x, pageY: top + y }
    tell(view, frame)
    for (let index = node.getChildCount(); index--;)
      place(view.children[index], node.getChild(index), frame.pageX, frame.pageY)
  }
  views.forEach((view, index) => place(view, root.getChild(index), 0, 0))
  root.freeRecursive()
}
