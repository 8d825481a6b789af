import type { Album } from './types'

/** Pixels a point, whatever the screen has: a long link makes a fine QR code. */
const SCALE = 4

/** The browser's album is its downloads. */
export const album: Album = {
  async saveView(view) {
    const link = document.createElement('a')
    link.href = await pngOf(view as unknown as HTMLElement)
    link.download = `ovani-${Date.now()}.png`
    link.click()
  },
}

/** The browser itself draws a copy of the element within an SVG picture, so it looks just as on the page. */
async function pngOf(element: HTMLElement) {
  const { width, height } = element.getBoundingClientRect()
  const copy = element.cloneNode(true) as HTMLElement
  copy.lang = document.documentElement.lang
  Object.assign(copy.style, { width: `${width}px`, height: `${height}px`, margin: 0 })

  // Such a picture loads nothing: it must hold the styles and the pictures.
  const style = copy.appendChild(document.createElement('style'))
  style.textContent = [...document.styleSheets].flatMap((sheet) => [...sheet.cssRules].map((r) => r.cssText)).join('')
  await Promise.all([...copy.querySelectorAll('img')].map(embed))

  const picture = new Image()
  picture.src = `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width * SCALE}" height="${height * SCALE}" viewBox="0 0 ${width} ${height}">
      <foreignObject width="${width}" height="${height}">${new XMLSerializer().serializeToString(copy)}</foreignObject>
    </svg>`,
  )}`
  await picture.decode()

  const canvas = Object.assign(document.createElement('canvas'), { width: picture.width, height: picture.height })
  canvas.getContext('2d')?.drawImage(picture, 0, 0)
  return canvas.toDataURL('image/png')
}

async function embed(picture: HTMLImageElement) {
  const blob = await (await fetch(picture.src)).blob()
  const reader = new FileReader()
  await new Promise((onload, onerror) => Object.assign(reader, { onload, onerror }).readAsDataURL(blob))
  picture.src = String(reader.result)
}
