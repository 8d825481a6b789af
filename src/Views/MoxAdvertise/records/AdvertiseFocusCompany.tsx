import { RecruitmentApi } from '@/api/RecruitmentApi'
import { PagedList } from '@/components/lists/PagedList'
import { usePagedList } from '@/hooks/usePagedList'
import { CompanyCard, type CompanyListItem } from '../components/CompanyCard'
import { recruitRows } from '../components/RecruitList'

/** The companies that the seeker follows. */
export default function AdvertiseFocusCompany() {
  const companies = usePagedList(
    (page, limit) => RecruitmentApi.getFocusCompanyList<CompanyListItem[]>({ page, limit }),
    [],
    { id: 'company_id' },
  )
  return <PagedList {...recruitRows} {...companies} renderList={({ item }) => <CompanyCard companyInfo={item} />} />
}
