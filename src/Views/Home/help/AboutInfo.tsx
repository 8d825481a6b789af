import { HomeApi } from '@/api/HomeApi'
import { Page } from '@/components/basics/Page'
import { NewsInfoPlaceholder } from '@/components/basics/Placeholders'
import { RichTextView } from '@/components/media/RichTextView'
import { useLoad } from '@/hooks/useLoad'
import { useShellTitle } from '@/hooks/useShellTitle'
import { int, type Id } from '@/utils/values'

interface Article {
  title: string
  /** That of a help article. */
  help_title: string
  content: string
}

interface Params {
  id: Id
  /** 2: an article of the help centre; else one about the platform. */
  type?: Id
  title?: string
}

export default function AboutInfo({ id, type }: Params) {
  const article = useLoad(() => {
    const getArticle = int(type) === 2 ? HomeApi.getHelpContentInfo : HomeApi.getAboutUsInfo
    return getArticle<Article>({ id })
  }, [id, type])
  const { title, help_title, content } = article.data
  useShellTitle(title || help_title)

  return (
    <Page {...article} skeleton={<NewsInfoPlaceholder />}>
      <RichTextView richText={content} />
    </Page>
  )
}
