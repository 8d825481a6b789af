import { RecruitmentApi } from '@/api/RecruitmentApi'
import { PagedList } from '@/components/lists/PagedList'
import { usePagedList } from '@/hooks/usePagedList'
import { useShellTitle } from '@/hooks/useShellTitle'
import { t } from '@/i18n'
import { int, type Id } from '@/utils/values'
import { CompanyCard, type CompanyListItem } from '../components/CompanyCard'
import { recruitRows } from '../components/RecruitList'

/** The companies that follow the seeker, or with `type` 2 those that have looked at their résumé. */
export default function AdvertiseAttend({ type }: { type: Id }) {
  const isAboutViews = int(type) === 2
  useShellTitle(t(isAboutViews ? 'whoSee' : 'focusOnMy'))
  const companies = usePagedList(
    (page, limit) => RecruitmentApi[isAboutViews ? 'seeMeList' : 'followMe']<CompanyListItem[]>({ page, limit }),
    [isAboutViews],
    { id: 'company_id' },
  )
  return <PagedList {...recruitRows} {...companies} renderList={({ item }) => <CompanyCard companyInfo={item} />} />
}
