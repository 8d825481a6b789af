// Draws what a played phone shows. What only the system draws, as maps, films and the keyboard, stays dark.
import type { CSSProperties, ReactNode } from 'react'
import { renderToStaticMarkup } from 'react-dom/server'
import { openBrowser, shoot, type Server } from '../app'
import { lettersOf } from './letters'
import type { Phone } from './phone'
import { isField, isText, textOf, type View } from './tree'

/** What the system is told of a view, as far as its name doesn't say what it is. */
interface Props {
  [name: string]: unknown
  transform?: (number | Record<string, unknown>)[]
  boxShadow?: { offsetX: number; offsetY: number; blurRadius?: number; spreadDistance?: number; color?: number }[]
  /** Of gradients. */
  colors?: number[]
  startPoint?: [number, number]
  endPoint?: [number, number]
  /** Of web pages. */
  newSource?: { html?: string; uri?: string }
  /** Of fields. */
  text?: string
  placeholder?: string
}

const WHOLE: CSSProperties = { position: 'absolute', inset: 0, width: '100%', height: '100%', borderRadius: 'inherit' }

const colorOf = (color: unknown) => {
  if (typeof color !== 'number') return
  const [alpha, ...rgb] = [24, 16, 8, 0].map((bits) => (color >>> bits) & 255)
  return `rgb(${rgb.join(' ')} / ${alpha / 255})`
}
const px = (length: unknown) => (typeof length === 'number' ? `${length}px` : String(length))

const turnOf = (turn: number | Record<string, unknown>) =>
  Object.entries(turn).map(([name, value]) =>
    name === 'matrix' ? `matrix3d(${value})` : `${name}(${/translate|perspective/.test(name) ? px(value) : value})`,
  )

const shadowOf = ({ boxShadow, elevation, shadowOpacity }: Props) =>
  boxShadow
    ?.map(
      ({ offsetX, offsetY, blurRadius = 0, spreadDistance = 0, color }) =>
        `${[offsetX, offsetY, blurRadius, spreadDistance].map(px).join(' ')} ${colorOf(color)}`,
    )
    .join() ?? (elevation || shadowOpacity ? '0 2px 6px #0003' : undefined)

/** Of these names, as they are: pages call it the same. */
const pick = (props: Props, ...names: string[]): CSSProperties =>
  Object.fromEntries(names.map((name) => [name, props[name]]))

const cornersOf = (props: Props) =>
  pick(props, 'borderRadius', ...['TopLeft', 'TopRight', 'BottomLeft', 'BottomRight'].map((at) => `border${at}Radius`))

const bordersOf = (props: Props): CSSProperties =>
  Object.fromEntries(
    ['Top', 'Right', 'Bottom', 'Left'].map((side) => {
      const width = props[`border${side}Width`] ?? props.borderWidth
      const color = colorOf(props[`border${side}Color`] ?? props.borderColor) ?? 'black'
      return [`border${side}`, width && `${width}px ${props.borderStyle ?? 'solid'} ${color}`]
    }),
  )

function Picture({ resizeMode, tintColor, src, source = src }: Props) {
  const { uri } = ([source].flat()[0] ?? {}) as { uri?: string }
  const fit = { stretch: 'fill', center: 'scale-down', contain: 'contain' }[String(resizeMode)] ?? 'cover'
  if (typeof tintColor !== 'number') return uri && <img src={uri} style={{ ...WHOLE, objectFit: fit as 'cover' }} />
  const mask = `url("${uri}") center / ${fit === 'fill' ? '100% 100%' : fit} no-repeat`
  return <div style={{ ...WHOLE, background: colorOf(tintColor), mask }} />
}

function Gradient({ colors = [], startPoint = [0.5, 0], endPoint = [0.5, 1], width, height }: Props) {
  const [right, up] = [endPoint[0] - startPoint[0], startPoint[1] - endPoint[1]]
  const angle = Math.atan2(right * Number(width), up * Number(height))
  return <div style={{ ...WHOLE, background: `linear-gradient(${angle}rad, ${colors.map(colorOf)})` }} />
}

const Web = ({ newSource }: Props) => (
  <iframe srcDoc={newSource?.html} src={newSource?.uri} style={{ ...WHOLE, border: 0 }} />
)
const Wait = () => <div style={{ ...WHOLE, border: '3px dotted #999', borderRadius: '50%' }} />
const Dark = () => <div style={{ ...WHOLE, background: '#444' }} />

/** What some views show by themselves, behind those within them. */
const CONTENTS: [RegExp, (props: Props) => ReactNode][] = [
  [/Image/, Picture],
  [/Gradient/, Gradient],
  [/WebView/, Web],
  [/Progress|Indicator/, Wait],
  [/Camera|Video|Map/, Dark],
]

interface Drawn {
  view: View
  phone: Phone
}

/** What lies within a text has its letters, unless it says otherwise. */
function Words({ view, phone, outer }: Drawn & { outer?: Props }) {
  const props: Props = { ...outer, ...view.props }
  const { text, placeholder = '', secureTextEntry } = props
  const { size, line } = lettersOf(props, textOf(view) || placeholder, phone.host)
  const isHint = isField(view) && !text
  const style: CSSProperties = {
    ...pick(props, 'fontWeight', 'fontStyle', 'letterSpacing', 'textDecorationLine'),
    fontSize: size,
    lineHeight: px(line),
    color: isHint ? (colorOf(props.placeholderTextColor) ?? '#999') : colorOf(props.color),
  }
  const lines = isField(view) && !props.multiline ? 1 : Number(view.props.numberOfLines)
  const block: CSSProperties = {
    ...pick(props, 'textAlign'),
    // Letters may be a little wider than they were taken for.
    marginInline: { center: '-2px', right: '-4px 0' }[String(props.textAlign)] ?? '0 -4px',
    ...(lines && { display: '-webkit-box', WebkitLineClamp: lines }),
  }
  return (
    <span className={outer ? '' : 'words'} style={{ ...style, ...(!outer && block) }}>
      {isField(view) && (isHint ? placeholder : secureTextEntry ? text?.replace(/./g, '•') : text)}
      {view.children.map((child, index) =>
        child.name === 'RCTRawText' ? (
          String(child.props.text)
        ) : (
          <Words key={index} view={child} phone={phone} outer={props} />
        ),
      )}
    </span>
  )
}

function Box({ view, phone }: Drawn) {
  const { name, children } = view
  const props: Props = view.props
  if (props.display === 'none') return
  const { x: left, y: top, width, height } = phone.frameOf(view)
  const hasWords = isText(view) || isField(view)
  const isLine = isField(view) && !props.multiline
  const style: CSSProperties = {
    left,
    top,
    width,
    height,
    ...pick(props, 'opacity', 'overflow', 'zIndex'),
    ...cornersOf(props),
    background: colorOf(props.backgroundColor),
    boxShadow: shadowOf(props),
    transform: Array.isArray(props.transform) ? props.transform.flatMap(turnOf).join(' ') : undefined,
  }
  const text: CSSProperties = {
    overflow: 'visible',
    ...pick(props, 'padding', 'paddingTop', 'paddingRight', 'paddingBottom', 'paddingLeft'),
    paddingInline: props.paddingHorizontal as number,
    paddingBlock: props.paddingVertical as number,
    alignContent: isLine ? 'center' : String(props.textAlignVertical),
  }
  const { x, y } = (props.contentOffset ?? { x: 0, y: 0 }) as { x: number; y: number }
  const Content = CONTENTS.find(([names]) => names.test(name))?.[1]
  return (
    <div style={{ ...style, ...(hasWords && text) }}>
      {Content && <Content {...props} width={width} height={height} />}
      <div style={{ ...WHOLE, ...bordersOf(props) }} />
      {hasWords ? (
        <Words view={view} phone={phone} />
      ) : (
        <div style={{ translate: `${-x}px ${-y}px` }}>
          {children.map((child, index) => (
            <Box key={index} view={child} phone={phone} />
          ))}
        </div>
      )}
    </div>
  )
}

const STYLE = `
  * { box-sizing: border-box }
  body { margin: 0 }
  div { position: absolute }
  .words {
    display: block; overflow: hidden; -webkit-box-orient: vertical;
    white-space: pre-wrap; overflow-wrap: anywhere; text-spacing-trim: space-all }`

/** Rich texts tell how high they are, as to the app. */
const SCRIPT = 'told = []; onmessage = ({ source, data }) => told.push([Array.from(frames).indexOf(source), data])'

const pageOf = (phone: Phone) =>
  renderToStaticMarkup(
    <>
      <style>{STYLE}</style>
      <script dangerouslySetInnerHTML={{ __html: SCRIPT }} />
      {phone.shown().map((view, index) => (
        <Box key={index} view={view} phone={phone} />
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
