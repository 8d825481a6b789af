import { AppConfig } from '../../config/AppConfig'
import { addLink } from '../../utils/ScreenUtils'

// The one script that may run: the text comes from merchants and users too.
const nonce = Math.random().toString(36).slice(2)

// Pictures come late, so each one measures again when it is there. A mere change of size must not: a text with heights
// in units of the screen would grow without end.
const measure = `
  let last
  const post = (text) => (window.ReactNativeWebView ? ReactNativeWebView.postMessage(text) : parent.postMessage(text, '*'))
  const measure = () => {
    const height = document.body.offsetHeight
    if (height !== last) post(String((last = height)))
  }
  for (const event of ['DOMContentLoaded', 'load', 'error']) addEventListener(event, measure, true)`

const policy = [
  `script-src 'nonce-${nonce}'`,
  // A region on plain http, as the local server, has its pictures there too.
  ...(AppConfig.BASE_URL.startsWith('https') ? ['upgrade-insecure-requests'] : []),
].join('; ')

const style = `
  body { width: 90%; margin: 0 auto; padding: 0; display: flow-root; overflow: hidden;
    font-size: small; line-height: 1.6; color: #333; overflow-wrap: anywhere }
  video { width: 100% !important; height: 300px !important; object-fit: contain }
  table { border-collapse: collapse }`

/** No style of the text may make a part wider than the page. */
const limitWidths = (html: string) =>
  html.replace(/ +style *= *(?:"([^"]+)"|'([^']+)')/gi, (_, double?: string, single?: string) => {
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
<script nonce="${nonce}">${measure}</script>
<style>${style}</style>
</head>
<body>${limitWidths(addLink(richText))
  .replace('preload="none"', 'preload')
  .replace(/<video\b/gi, '<video playsinline webkit-playsinline="true"')
  .replace(/<table\b/gi, '<table width="100%" border="1"')}</body>
</html>`
