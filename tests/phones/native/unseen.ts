import { all, isField, isText, nameOf, type View } from '../tree'
import { host, isIos, type Frame } from './host'
import { insets } from './modules'
import { frameOf } from './views'

const { width, height } = host.window
// On iPhones only a thin line lies over the app, within the inset.
const ROOM = { left: 0, right: width, top: 0, bottom: height - Math.min(insets.bottom, isIos ? 20 : Infinity) }

const common = (a: typeof ROOM, b: typeof ROOM) => ({
  left: Math.max(a.left, b.left),
  right: Math.min(a.right, b.right),
  top: Math.max(a.top, b.top),
  bottom: Math.min(a.bottom, b.bottom),
})

/** Texts, fields and buttons that nobody can see: without a size, beyond an edge where nothing scrolls, white on white. */
export function unseen(views: View[]) {
  const found: string[] = []
  /** What has been drawn so far. Pictures have no colour. */
  const drawn: { frame: Frame; color: unknown }[] = []
  const colorAt = (x: number, y: number) =>
    drawn.findLast(
      ({ frame: { pageX, pageY, width, height } }) => x > pageX && x < pageX + width && y > pageY && y < pageY + height,
    )?.color

  function look(view: View, room: typeof ROOM) {
    const { props, name, children } = view
    if (props.display === 'none' || props.opacity === 0) return
    const frame = frameOf(view)
    const { pageX: left, pageY: top, width, height } = frame
    const [right, bottom] = [left + width, top + height]
    const color = Number(props.backgroundColor ?? 0)
    if (color >>> 24 > 40 || /Image|Gradient|Video|WebView/.test(name)) drawn.push({ frame, color })

    const words = isField(view) ? props.text || props.placeholder : nameOf(view).trim()
    const isCloser = height >= host.window.height // a press anywhere closes what lies over the page
    if (isField(view) || (words && (isText(view) || (props.onClick && !isCloser)))) {
      const tell = (fault: string) =>
        found.push(`"${words}" ${fault}: ${[left, top, width, height].map(Math.round).join()}`)
      if (width < 3 || height < 3) tell('has no size')
      else if (left < room.left - 2 || right > room.right + 2 || top < room.top - 2 || bottom > room.bottom + 2)
        tell('lies beyond the edge')
      else if (isText(view)) {
        const { color } = [...all([view])].find(({ props }) => props.color)?.props ?? {}
        if (color !== undefined && [colorAt(left + 2, top + 2), colorAt(right - 2, bottom - 2)].includes(color))
          tell('has the colour of its ground')
      }
    }
    if (isText(view)) return
    const visible = props.overflow === 'hidden' ? common(room, { left, right, top, bottom }) : room
    const scrolled =
      props.flexDirection === 'row' ? { left: -Infinity, right: Infinity } : { top: -Infinity, bottom: Infinity }
    for (const child of children) look(child, /ScrollView/.test(name) ? { ...visible, ...scrolled } : visible)
  }
  for (const view of views) look(view, ROOM)
  return found
}
