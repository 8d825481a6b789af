// Draws what a played phone shows. What only the system draws, as maps, films and the keyboard, stays dark.
import type { CSSProperties, ReactNode } from 'react'
import { renderToStaticMarkup } from 'react-dom/server'
import { openBrowser, shoot, type Server } from '../app'
import { lettersOf } from './letters'
import type { Frame, Host } from './native/host'
import type { Phone } from './phone'
import { isField, isText, textOf, type View } from './tree'

type Props = Record<string, any>
type Style = CSSProperties & Props

const colorOf = (color: unknown) => {
  if (typeof color !== 'number') return
  const [alpha, ...rgb] = [24, 16, 8, 0].map((bits) => (color >>> bits) & 255)
  return `rgb(${rgb.join(' ')} / ${alpha / 255})`
}
const px = (length: unknown) => (typeof length === 'number' ? `${length}px` : String(length))

const transformOf = (turns: Props[] | number[]) =>
  typeof turns[0] === 'number'
    ? `matrix3d(${turns})`
    : turns
        .flatMap((turn) => Object.entries(turn))
        .map(([name, value]) => `${name}(${/translate|perspective/.test(name) ? px(value) : value})`)
        .join(' ')
        .replace(/matrix\(/, 'matrix3d(')

const shadowOf = ({ boxShadow, elevation, shadowOpacity }: Props) =>
  Array.isArray(boxShadow)
    ? boxShadow
        .map(({ offsetX, offsetY, blurRadius, spreadDistance, color }) =>
          [...[offsetX, offsetY, blurRadius ?? 0, spreadDistance ?? 0].map(px), colorOf(color)].join(' '),
        )
        .join()
    : (elevation || shadowOpacity) && '0 2px 6px #0003'

/** What boxes of phones and of pages call the same. */
const SAME = [
  'opacity',
  'overflow',
  'zIndex',
  'borderRadius',
  'borderTopLeftRadius',
  'borderTopRightRadius',
  'borderBottomLeftRadius',
  'borderBottomRightRadius',
]
/** Texts have a padding of their own. */
const PADDINGS = ['padding', 'paddingTop', 'paddingRight', 'paddingBottom', 'paddingLeft']
const pick = (props: Props, names: string[]): Style => Object.fromEntries(names.map((name) => [name, props[name]]))

function borderOf(props: Props) {
  const borders = ['Top', 'Right', 'Bottom', 'Left'].map((side) => {
    const width = props[`border${side}Width`] ?? props.borderWidth
    const color = colorOf(props[`border${side}Color`] ?? props.borderColor) ?? 'black'
    return [`border${side}`, width && `${width}px ${props.borderStyle ?? 'solid'} ${color}`]
  })
  return Object.fromEntries(borders) as Style
}

const WHOLE: Style = { position: 'absolute', inset: 0, width: '100%', height: '100%', borderRadius: 'inherit' }

function Picture({ uri, resizeMode, tintColor }: Props) {
  const fit = { stretch: 'fill', center: 'scale-down', contain: 'contain' }[resizeMode as string] ?? 'cover'
  if (typeof tintColor !== 'number') return <img src={uri} style={{ ...WHOLE, objectFit: fit as 'cover' }} />
  const mask = `url("${uri}") center / ${fit === 'fill' ? '100% 100%' : fit} no-repeat`
  return <div style={{ ...WHOLE, background: colorOf(tintColor), mask }} />
}

function Gradient({ colors, startPoint = [0.5, 0], endPoint = [0.5, 1] }: Props, { width, height }: Frame) {
  const angle = Math.atan2((endPoint[0] - startPoint[0]) * width, (startPoint[1] - endPoint[1]) * height)
  return <div style={{ ...WHOLE, background: `linear-gradient(${angle}rad, ${colors.map(colorOf)})` }} />
}

/** What a view shows by itself, behind those within it. */
function contentOf({ name, props }: View, frame: Frame): ReactNode {
  const [source] = [props.src ?? props.source].flat() as Props[]
  if (/Image/.test(name)) return source?.uri && <Picture {...props} uri={source.uri} />
  if (/Gradient/.test(name)) return Gradient(props, frame)
  if (/WebView/.test(name)) {
    const { html, uri } = props.newSource as Props
    return <iframe srcDoc={html} src={uri} style={{ ...WHOLE, border: 0 }} />
  }
  if (/Progress|Indicator/.test(name))
    return <div style={{ ...WHOLE, border: '3px dotted #999', borderRadius: '50%' }} />
  if (/Camera|Video|Map/.test(name)) return <div style={{ ...WHOLE, background: '#444' }} />
}

function Words({ view, host, outer }: { view: View; host: Host; outer?: Props }) {
  const props: Props = { ...outer, ...view.props }
  const { size, line } = lettersOf(props, textOf(view) || props.placeholder, host)
  const isHint = isField(view) && !props.text
  const lines = isField(view) && !props.multiline ? 1 : (view.props.numberOfLines as number)
  const style: Style = {
    ...pick(props, ['fontWeight', 'fontStyle', 'letterSpacing', 'textDecorationLine']),
    fontSize: size,
    lineHeight: px(line),
    color: (isHint && colorOf(props.placeholderTextColor)) || (isHint ? '#999' : colorOf(props.color)),
    ...(outer
      ? { background: colorOf(view.props.backgroundColor) }
      : { textAlign: props.textAlign, WebkitLineClamp: lines, display: lines ? '-webkit-box' : 'block' }),
  }
  return (
    <span className={outer ? '' : 'words'} style={style}>
      {isField(view) && ((props.secureTextEntry && props.text?.replace(/./g, '•')) || props.text || props.placeholder)}
      {view.children.map((child, index) =>
        child.name === 'RCTRawText' ? (
          (child.props.text as string)
        ) : (
          <Words key={index} {...{ host }} view={child} outer={props} />
        ),
      )}
    </span>
  )
}

function Box({ view, frameOf, host }: { view: View; frameOf: (view: View) => Frame; host: Host }) {
  const { props, children } = view
  if (props.display === 'none') return
  const frame = frameOf(view)
  const { x: left, y: top, width, height } = frame
  const hasWords = isText(view) || isField(view)
  const isMiddle = props.textAlignVertical === 'center' || (isField(view) && !props.multiline)
  const style: Style = {
    ...{ left, top, width, height, alignContent: isMiddle ? 'center' : 'start' },
    ...pick(props, SAME),
    ...(hasWords && {
      ...pick(props, PADDINGS),
      paddingInline: props.paddingHorizontal as number,
      paddingBlock: props.paddingVertical as number,
    }),
    background: colorOf(props.backgroundColor),
    boxShadow: shadowOf(props),
    transform: Array.isArray(props.transform) ? transformOf(props.transform) : undefined,
  }
  return (
    <div style={style}>
      {contentOf(view, frame)}
      {hasWords ? (
        <Words view={view} host={host} />
      ) : (
        children.map((child, index) => <Box key={index} view={child} frameOf={frameOf} host={host} />)
      )}
      <div style={{ ...WHOLE, ...borderOf(props), pointerEvents: 'none' }} />
    </div>
  )
}

const STYLE = `
  * { box-sizing: border-box }
  body { margin: 0; font-family: Roboto, 'Noto Sans CJK SC', sans-serif; text-spacing-trim: space-all }
  div { position: absolute }
  .words { width: calc(100% + 1px); -webkit-box-orient: vertical; overflow: hidden; white-space: pre-wrap; overflow-wrap: anywhere }`

/** Rich texts tell how high they are, as to the app. */
const SCRIPT = 'told = []; onmessage = ({ source, data }) => told.push([Array.from(frames).indexOf(source), data])'

const pageOf = ({ shown, frameOf, host }: Phone) =>
  renderToStaticMarkup(
    <>
      <style>{STYLE}</style>
      <script dangerouslySetInnerHTML={{ __html: SCRIPT }} />
      {shown().map((view, index) => (
        <Box key={index} view={view} frameOf={frameOf} host={host} />
      ))}
    </>,
  )

/** Takes a picture of the phone's screen. */
export async function shootPhone(phone: Phone, server: Server, path: string) {
  const { width, height } = phone.host.window
  const page = await (await openBrowser()).newPage({ viewport: { width, height } })
  // At the server's address: it may colour no other's pictures.
  await page.route('**/drawing', (route) =>
    route.fulfill({
      contentType: 'text/html; charset=utf-8',
      body: pageOf(phone).replaceAll('http://localhost:3000', server.url),
    }),
  )
  for (let tries = 0; tries < 3; tries++) {
    await page.goto(`${server.url}/drawing`)
    const told = await page.evaluate<[number, string][]>('told')
    if (!told.length) break
    for (const [index, data] of told) phone.tellFromPage(index, data)
    await phone.rest()
  }
  await shoot(page, path)
  await page.close()
}
