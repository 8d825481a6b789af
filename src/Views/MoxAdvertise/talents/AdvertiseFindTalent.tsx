import { useEffect, useEffectEvent } from 'react'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { areaByName, option } from '@/components/bars/listFilters'
import { SearchBar } from '@/components/bars/SearchBar'
import { TopTabList } from '@/components/bars/tabs'
import { useListFilters } from '@/components/bars/useListFilters'
import { confirm } from '@/components/dialogs/confirm'
import type { OrAdvert } from '@/components/media/AdvertItem'
import { useAction } from '@/hooks/useAction'
import { useFilter } from '@/hooks/useFilter'
import { usePagedList } from '@/hooks/usePagedList'
import { useScreen } from '@/hooks/useScreen'
import { visit } from '@/hooks/visit'
import { NavigationService } from '@/router/NavigationService'
import { AppActions } from '@/store/AppActions'
import { AppStore } from '@/store/AppStore'
import { ResumeKind, Review } from '@/utils/numberings'
import { int, isOne } from '@/utils/values'
import { moreInDialog, workFunction } from '../components/jobFilters'
import { FIRST_PLACES } from '../components/MoreFilterDialog'
import { more } from '../components/moreOptions'
import { options } from '../components/options'
import { RecruitBottomBar } from '../components/RecruitBottomBar'
import { RecruitList } from '../components/RecruitList'
import { TalentCard, type Talent } from '../components/TalentCard'
import { useRecruitIdentity } from '../components/useRecruitIdentity'

const { fullTime, partTime } = ResumeKind

const TABS = [
  { type_id: fullTime, type_name: '全职' },
  { type_id: partTime, type_name: '兼职' },
]

const PART_TIME_MORE = [more.reportDuty, more.sex, more.updateTime]
const MORE = [more.education, ...PART_TIME_MORE]
const FILTERS = {
  [fullTime]: {
    area: areaByName,
    work_function: workFunction(),
    experience_id: option(options.experience),
    more: moreInDialog(MORE),
  },
  [partTime]: {
    area: areaByName,
    part_time_type_id: option(options.partTimeType),
    more: moreInDialog(PART_TIME_MORE, MORE),
  },
}

/** Goes out also where the open tab has no such filter. */
const NONE = { work_function: '', experience_id: '', part_time_type_id: '' }

/** Employers look for people here. */
export default function AdvertiseFindTalent() {
  const { identity, menu, reload } = useRecruitIdentity({ needsLogin: true })
  const isApproved = isOne(identity.data.is_entry) && int(identity.data.examine_status) === Review.approved
  useGate(identity.state === 'ready' && !identity.isReloading && !isApproved, reload)

  const [tab, openTab] = useFilter({ resume_type: fullTime as typeof fullTime | typeof partTime })
  const { resume_type } = tab.fields
  const { filter, searchTo, bar } = useListFilters(FILTERS[resume_type])
  const talents = usePagedList(
    (page, limit) =>
      RecruitmentApi.findTalentLists<OrAdvert<Talent>[]>({ page, limit, ...NONE, ...tab.fields, ...filter.fields }),
    [tab, filter],
    { id: 'resume_id', when: isApproved },
  )
  useEffect(() => () => void AppStore.dispatch(AppActions.moreDalogSave(FIRST_PLACES)), [])

  return (
    <>
      <SearchBar searchTo={searchTo} removeShadow />
      <TopTabList TopTabList={TABS} activeIndex={resume_type} handleClick={(resume_type) => openTab({ resume_type })} />
      {bar}
      <RecruitList
        {...talents}
        {...(!isApproved && { ...identity.page, _onRefresh: reload })}
        draw={(talent) => (
          <TalentCard userItem={talent} type={resume_type} btnType={resume_type === partTime ? 2 : 1} />
        )}
      />
      <RecruitBottomBar bottomData={menu} route="AdvertiseFindTalent" />
    </>
  )
}

/** Leads whoever is no approved employer to the registration, or out. It asks anew whenever it `isShut` again. */
function useGate(isShut: boolean, reload: () => void) {
  const { close } = useScreen()
  const act = useAction()
  const ask = useEffectEvent(() =>
    act(async () => {
      if (!(await confirm('请先入驻完善企业或店铺信息， 方可查看人才详情！'))) return close()
      await visit(() => NavigationService.navigate('AdvertiseEntryOptions'))
      reload()
    }),
  )
  useEffect(() => {
    if (isShut) ask()
  }, [isShut])
}
