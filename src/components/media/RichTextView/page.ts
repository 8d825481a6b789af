import { sha256 } from '@noble/hashes/sha2.js'
import { utf8ToBytes } from '@noble/hashes/utils.js'
import { AppConfig } from '@/config/AppConfig'
import { addLink, enlarged, ST } from '@/utils/ScreenUtils'

/** Begins each message of our script. A page that a link has opened in the view can post too, but doesn't know it. */
const mark = `${Math.random()}${Math.random()}`

/** What the page tells: the text's height, or the address of a link that was tapped and is no web page. */
export const toldBy = (message: string): { height?: number; address?: string } =>
  message.startsWith(mark) ? JSON.parse(message.slice(mark.length)) : {}

// The one script that may run: the text comes from merchants and users too. It takes itself out of the page, where the
// text's styles could spy on it.
// Pictures come late, so each one measures again when its size is known, long before a slow network has brought it all,
// and when it is there. So does another width. Another height must not: a text with heights in units of the screen would
// grow without end.
const script = `
  document.currentScript.remove()
  const post = (told) => {
    const text = '${mark}' + JSON.stringify(told)
    window.ReactNativeWebView ? ReactNativeWebView.postMessage(text) : parent.postMessage(text, '*')
  }
  let width, height
  const measure = () => {
    const { offsetWidth, offsetHeight } = document.body ?? {}
    if (offsetWidth && offsetHeight !== height) post({ height: (height = offsetHeight) })
  }
  for (const event of ['DOMContentLoaded', 'load', 'error']) document.addEventListener(event, measure, true)
  addEventListener('load', measure)
  let sized = 0
  const watch = setInterval(() => {
    const known = [...document.images].filter((picture) => picture.naturalWidth).length
    if (known !== sized) measure((sized = known))
    if (document.readyState === 'complete') clearInterval(watch)
  }, 200)
  new ResizeObserver(() => {
    if (innerWidth !== width) measure((width = innerWidth))
  }).observe(document.documentElement)
  addEventListener('click', (event) => {
    const address = event.target.closest('a, area')?.getAttribute('href')?.trim()
    if (address === undefined || /^https?:/i.test(address)) return
    event.preventDefault()
    post({ address })
  })`

const policy = [
  "default-src 'none'",
  // By its hash: a nonce stands in an attribute, which the text's styles can read.
  `script-src 'sha256-${btoa(String.fromCharCode(...sha256(utf8ToBytes(script))))}'`,
  "style-src 'unsafe-inline'", // the text's own, but none from elsewhere
  ...['img-src', 'media-src'].map((kind) => `${kind} https: http: data:`),
  ...['form-action', 'base-uri'].map((kind) => `${kind} 'none'`), // what the first line doesn't reach
  // A region on plain http, as the local server, has its pictures there too.
  ...(AppConfig.BASE_URL.startsWith('https') ? ['upgrade-insecure-requests'] : []),
].join('; ')

const style = `
  body { width: 90% !important; height: auto !important; min-height: 0 !important; margin: 0 auto; padding: 0;
    display: flow-root; overflow: hidden; overflow-wrap: anywhere;
    font: ${enlarged(ST(28))}px/1.7 sans-serif; color: #333 }
  body > :first-child, body > :first-child > :first-child { margin-top: 0 }
  a { color: #19D1E3; font-weight: bold; text-decoration: none }
  object, embed { display: none !important }
  pre { white-space: pre-wrap }
  table { border-collapse: collapse }
  video { width: 100% !important; height: 300px !important; object-fit: contain }`

/** Typed by somebody, in lines. */
const isPlain = (text: string) => !/<[a-z]/i.test(text)

/** No style of the text may make a part wider than the page. */
const limitWidths = (html: string) =>
  html.replace(/ style *= *(?:"([^"]+)"|'([^']+)')/gi, (_, double?: string, single?: string) => {
    const own = (double ?? single ?? '').replace(/["']/g, '').replace(/;?\s*$/, ';')
    return ` style="${own}max-width:100%;"`
  })

/** The page around a text of the server. */
export const richTextPage = (richText: string) => `<!DOCTYPE html>
<html>
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1, user-scalable=no">
<meta http-equiv="Content-Security-Policy" content="${policy}">
<script>${script}</script>
<style>${style}</style>
</head>
<body${isPlain(richText) ? ' style="white-space: pre-line"' : ''}>${
  limitWidths(addLink(richText))
    .replace(/^\s*(?=[^<\s][^<]*<)/, '<i></i>') /* words before the first paragraph keep their distance from it */
    .replace('preload="none"', 'preload')
    .replace(/<video\b/gi, '<video playsinline webkit-playsinline="true"')
    .replace(/<table\b/gi, '<table width="100%" border="1"')
    .replace(/<a\b/gi, '<a target="_self"')
    .replace(/<(\/?)iframe\b/gi, '<$1noframes') /* so that no web view even asks for a frame's address */
    .replace(/<meta\b/gi, '<i') /* which could lead the page elsewhere by itself */
}</body>
</html>`
