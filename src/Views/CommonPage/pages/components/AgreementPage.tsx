import type { useAgreement } from '../../../../components/agreement/agreements'
import { Page } from '../../../../components/basics/Page'
import { NewsInfoPlaceholder } from '../../../../components/basics/Placeholders'
import { RichTextView } from '../../../../components/media/RichTextView'
import { useShellTitle } from '../../../../hooks/useShellTitle'

export function AgreementPage(agreement: ReturnType<typeof useAgreement>) {
  useShellTitle(agreement.data.title)
  return (
    <Page {...agreement} skeleton={<NewsInfoPlaceholder />}>
      <RichTextView richText={agreement.data.content} />
    </Page>
  )
}
