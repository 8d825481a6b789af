import { Page } from '@/components/basics/Page'
import { RichTextView } from '@/components/media/RichTextView'
import { useShellTitle } from '@/hooks/useShellTitle'

/** Any text that the opener hands over whole; opened by an address it has none. */
export default function DefaultRichText({ info = {} }: { info: { title?: string; content?: string } }) {
  useShellTitle(info.title)
  return (
    <Page>
      <RichTextView richText={info.content} />
    </Page>
  )
}
