/*
 * Lists the services of one type under a search bar and a row of headings that sort or narrow
 * them. All conditions live in one filter: a heading, a picker or the search changes it, and the
 * pager, which depends on it, asks again. The type decides the title, the source of the groups,
 * the endpoint and the headings. Only consulting can be narrowed by area, so the region picker is
 * drawn for it alone.
 */
import { useState } from 'react'
import { ProfessionalServicesApi } from '@/api/ProfessionalServicesApi'
import { ProServiceApi } from '@/api/ProServiceApi'
import { smallestOf } from '@/components/bars/listFilters'
import { SearchBar } from '@/components/bars/SearchBar'
import { SortHeader } from '@/components/bars/SortHeader'
import type { ProServiceItem } from '@/components/cards/ServiceItemCard'
import { useChoice } from '@/components/pickers/ChoiceChip'
import { RegionPicker, type Region } from '@/components/pickers/RegionPicker'
import { useFilter } from '@/hooks/useFilter'
import { usePagedList } from '@/hooks/usePagedList'
import { useShellTitle } from '@/hooks/useShellTitle'
import { ProServiceType } from '@/utils/numberings'
import { int, type Id } from '@/utils/values'
import { ServiceRows } from '../components/CardRows'

/** What narrows or sorts a list. */
interface Conditions {
  /** 1 from the lowest, 2 from the highest. */
  price: Id
  /** The same, by how many have asked. */
  seek_num: Id
  area?: Region
  group?: { id: Id; name: string }
}
/**
 * Names each condition, the undefined ones too, so that the default heading overwrites an area or
 * group that was set. It has no `keywords`, so that heading does not ask for the search text to be
 * cleared.
 */
const NONE: Conditions = { price: '', seek_num: '', area: undefined, group: undefined }

const { consulting, development, innovation } = ProServiceType
/**
 * Keyed by the values of the types, so a type added to the lookup in `Lists` needs an entry here
 * as well.
 */
const KINDS = {
  [consulting]: { title: '咨询服务列表', loadGroups: ProServiceApi.getClassifyList },
  [development]: { title: '开发服务列表', loadGroups: ProServiceApi.getDevelopmentClassifyList },
  [innovation]: { title: '科创服务列表', loadGroups: ProServiceApi.getInnovationClassifyList },
}

/** All services of one `ProServiceType`. */
export default function Lists(params: { service_type: Id }) {
  // The route's value goes through `int` before it is compared. Whatever matches neither
  // development nor innovation counts as consulting, so the lookup in `KINDS` finds an entry.
  const service_type = [development, innovation].find((kind) => kind === int(params.service_type)) ?? consulting
  const isAdvice = service_type === consulting
  const { title, loadGroups } = KINDS[service_type]
  useShellTitle(title)

  // The first list is asked for with price 0, which sorts no more than an empty text.
  const [filter, change] = useFilter({ ...NONE, price: 0 as Id, keywords: '' })
  const { price, area, group } = filter.fields
  const services = usePagedList(
    (page, limit) => {
      const { price, seek_num, area, group, keywords } = filter.fields
      // With no area all four ids go out as empty texts. With one that has just a province, the
      // three missing ids do.
      const { province_id = '', city_id = '', region_id = '', street_id = '' } = area ?? {}
      const asked = { page, limit, price, province_id, city_id, region_id, classify_id: group?.id ?? '', keywords }
      // The endpoints differ in what they are sent: consulting gets the street, the other gets the
      // type and the sort by number of requests.
      return isAdvice
        ? ProfessionalServicesApi.getServiceList<ProServiceItem[]>({ ...asked, street_id })
        : ProfessionalServicesApi.getDevScienceList<ProServiceItem[]>({ ...asked, service_type, seek_num })
    },
    [filter, isAdvice, service_type],
    { id: 'id' },
  )

  const [isPicking, setIsPicking] = useState(false)
  // A choice whose id comes out of `int` as zero means no group, so the condition is removed.
  const askGroup = useChoice(
    { label: '分类', title: '分类', load: () => loadGroups({ type: 1 }), idKey: 'id', nameKey: 'classify_name' },
    (id, name) => change({ group: int(id) ? { id, name } : undefined }),
  )
  // A region without a province also means no area. Keeping the object would leave the heading
  // marked as selected.
  function chooseArea(region: Region) {
    setIsPicking(false)
    change({ area: region.province_id ? region : undefined })
  }
  // Builds a heading for one of the two sorts. An empty condition becomes 0, which is unselected.
  const sorting = (name: string, by: 'price' | 'seek_num') => {
    const sort = int(filter.fields[by]) || 0
    return {
      name,
      sort,
      isSelect: sort > 0,
      // Both sorts are emptied first and the computed key comes last, so just the pressed one
      // stays in force. From 0 a press gives 1, from 1 it gives 2, and from 2 it gives 1 again.
      press: () => change({ price: '', seek_num: '', [by]: sort === 1 ? 2 : 1 }),
    }
  }

  const byPrice = sorting('价格', 'price')
  const byGroup = { name: group?.name ?? '分类', hasChild: true, isSelect: !!group, press: () => askGroup(group?.name) }
  const byArea = {
    name: area ? smallestOf(area) : '地区',
    hasChild: true,
    isSelect: !!area,
    press: () => setIsPicking(true),
  }
  // `seek_num` is not looked at, since this heading appears only for consulting, which has no
  // heading for that sort.
  const all = { name: '默认', isSelect: !int(price) && !area && !group, press: () => change(NONE) }
  // The pressed heading comes back as a position in this same array, so reordering it needs no
  // other change.
  const headings = isAdvice ? [all, byPrice, byArea, byGroup] : [sorting('咨询次数', 'seek_num'), byPrice, byGroup]

  return (
    <>
      <SearchBar searchTo={(keywords) => change({ keywords })} removeShadow />
      <SortHeader list={headings} handleClickTab={(at) => headings[at].press()} />
      <ServiceRows {...services} kind={service_type} />
      {isAdvice && (
        <RegionPicker
          isAll={1}
          modalVisible={isPicking}
          closePicker={() => setIsPicking(false)}
          handleSure={chooseArea}
        />
      )}
    </>
  )
}
