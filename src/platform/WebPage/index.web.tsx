import type { WebPageProps } from './types'

// A page may keep its own storage, unless that is the app's, where the login lies.
const isForeign = (url: string) => URL.canParse(url) && new URL(url).origin !== location.origin

export const WebPage = ({ url }: WebPageProps) => (
  <iframe
    key={url} // changed in place, it would add to the browser's history
    src={url}
    sandbox={`allow-scripts allow-forms${isForeign(url) ? ' allow-same-origin' : ''}`}
    referrerPolicy="no-referrer"
    title="网页"
    style={{ flex: 1, width: '100%', border: 0 }}
  />
)
