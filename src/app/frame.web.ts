const PHONE = { width: 390, height: 844 }

const style = `
  body { display: flex; align-items: center; justify-content: center; background: #E4EEF1 }
  iframe { width: ${PHONE.width}px; height: min(${PHONE.height}px, 100vh - 60px); border: 10px solid #262626;
    border-radius: 48px; background: #FFF; box-shadow: 0 24px 60px #0A97B433 }
`

// The window's width comes last: to tell it, the browser lays out the page.
const isPhone = () => Math.min(window.screen.width, window.screen.height) <= 600 || innerWidth <= 600

/**
 * In a wide window the app runs inside a page of a phone's size, since its sizes follow the window's width.
 * True when this page is only the frame around it.
 */
export function showFrame() {
  if (window.top !== window || isPhone()) return false
  const phone = document.createElement('iframe')
  phone.src = location.href
  phone.title = document.title
  phone.allow = 'camera; clipboard-read; clipboard-write; geolocation; microphone'
  document.head.append(Object.assign(document.createElement('style'), { textContent: style }))
  document.body.replaceChildren(phone)
  return true
}
