/*
 * Lists companies page by page below a search bar and four filters. The search and the filters
 * meet in one `filter`, whose fields go with every page that is asked for, and each company is
 * drawn as a `CompanyCard`.
 */
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { areaById, option } from '@/components/bars/listFilters'
import { SearchBar } from '@/components/bars/SearchBar'
import { useListFilters } from '@/components/bars/useListFilters'
import type { OrAdvert } from '@/components/media/AdvertItem'
import { usePagedList } from '@/hooks/usePagedList'
import { CompanyCard, type CompanyListItem } from '../components/CompanyCard'
import { options } from '../components/options'
import { RecruitList } from '../components/RecruitList'

/**
 * Lives outside the component, so each render hands the hook the same object.
 */
const FILTERS = {
  area: areaById,
  industry_classify_id: option(options.industry),
  company_type_id: option(options.nature),
  scale_id: option(options.scale),
}

export default function AdvertiseCompanyZone() {
  const { filter, searchTo, bar } = useListFilters(FILTERS)
  // The list depends on `filter`, since pages fetched under different filters must not be mixed.
  // Entries are told apart by their `company_id`.
  const companies = usePagedList(
    (page, limit) => RecruitmentApi.companyZoneList<OrAdvert<CompanyListItem>[]>({ page, limit, ...filter.fields }),
    [filter],
    { id: 'company_id' },
  )
  return (
    <>
      <SearchBar searchTo={searchTo} removeShadow />
      {bar}
      <RecruitList {...companies} draw={(company) => <CompanyCard companyInfo={company} />} />
    </>
  )
}
