/*
 * Shows either a piece of HTML or a web page, depending on `type`, under the title it is given. An
 * empty `url`, or one that `isWebAddress` turns down, ends in the empty view.
 */
import { EmptyView } from '@/components/basics/EmptyView'
import { Page } from '@/components/basics/Page'
import { RichTextView } from '@/components/media/RichTextView'
import { useShellTitle } from '@/hooks/useShellTitle'
import { WebPage } from '@/platform/WebPage'
import { isWebAddress } from '@/platform/WebPage/types'
import { SH } from '@/utils/ScreenUtils'
import { int, type Id } from '@/utils/values'

interface Params {
  url?: string
  title?: string
  /** 2: `url` is HTML text; else an address. */
  type?: Id
  /** The server has no operation that gives its text. */
  html_id?: Id
}

export default function Webview({ url, title, type }: Params) {
  // Stands above the early return, as hooks have to run in the same order on each render.
  useShellTitle(title)
  if (url && int(type) === 2)
    return (
      <Page>
        <RichTextView richText={url} />
      </Page>
    )
  return url && isWebAddress(url) ? <WebPage url={url} /> : <EmptyView style={{ marginTop: SH(160) }} />
}
