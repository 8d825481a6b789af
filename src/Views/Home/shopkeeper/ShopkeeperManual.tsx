/*
 * Loads the manual once for each mount and shows its `content` as rich text, leaving the request's
 * state and the skeleton to `Page`.
 */
import { HomeApi } from '@/api/HomeApi'
import { Page } from '@/components/basics/Page'
import { NewsInfoPlaceholder } from '@/components/basics/Placeholders'
import { RichTextView } from '@/components/media/RichTextView'
import { useLoad } from '@/hooks/useLoad'

export default function ShopkeeperManual() {
  const manual = useLoad(() => HomeApi.getShopkeeperManualInfo<{ content: string }>(), [])
  return (
    <Page {...manual} skeleton={<NewsInfoPlaceholder />}>
      <RichTextView richText={manual.data.content} />
    </Page>
  )
}
