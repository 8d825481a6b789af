import { HomeApi } from '@/api/HomeApi'
import { PagedList } from '@/components/lists/PagedList'
import { usePagedList } from '@/hooks/usePagedList'
import { NavigationService } from '@/router/NavigationService'
import type { Id } from '@/utils/values'
import { ArticleRow, ArticleRowsPlaceholder } from './components/ArticleRow'

interface HelpArticleRecord {
  id: Id
  help_title: string
}

export default function HelpCenter() {
  const articles = usePagedList((size, limit) => HomeApi.getHelpCenterList<HelpArticleRecord[]>({ size, limit }), [], {
    id: 'id',
  })

  return (
    <PagedList
      {...articles}
      skeleton={<ArticleRowsPlaceholder />}
      renderList={({ item: { id, help_title } }) => (
        <ArticleRow
          title={help_title}
          onPress={() => NavigationService.navigate('AboutInfo', { id, title: help_title, type: 2 })}
        />
      )}
    />
  )
}
