/*
 * Lists jobs near the user, in two tabs with filters of their own. The position comes first: while
 * `isLocating` is true, `JobZone` holds its list back and shows it as loading. `positionNow` is
 * read at the time of each request and spread last, so a page of jobs is asked for with the
 * position of that moment. Setting `isLocating` is all it takes to look for the position again.
 */
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { areaById, option } from '@/components/bars/listFilters'
import { TopTabList } from '@/components/bars/tabs'
import { Text } from '@/components/basics/Text'
import { Icon } from '@/components/media/Picture'
import { positionNow, useFirstPosition, useHasPosition } from '@/components/place/position'
import { usePosition } from '@/components/place/usePosition'
import { useAppEvent } from '@/hooks/useAppEvent'
import { useFilter } from '@/hooks/useFilter'
import { Pressable } from '@/platform/Pressable'
import { useAppState } from '@/store/useAppState'
import { look } from '@/styles'
import { AppEvents } from '@/utils/AppEvents'
import { SH, SW } from '@/utils/ScreenUtils'
import { moreInDialog, workFunction } from '../components/jobFilters'
import { options } from '../components/options'
import { JobZone, ZONE_MORE } from './JobZone'

/**
 * Goes to the server as `work_type`, and to the function filter as `job_type`.
 */
type WorkType = 1 | 2
const TABS: { type_id: WorkType; type_name: string }[] = [
  { type_id: 1, type_name: '全职' },
  { type_id: 2, type_name: '零工市场' },
]

const filtersOf = (job_type: WorkType) => ({
  area: areaById,
  work_function: workFunction({ job_type, keepsTitle: true }),
  experience_id: option(options.experience, { keepsTitle: true }),
  more: { ...moreInDialog(ZONE_MORE), none: undefined },
})
/**
 * Made once for both tabs; opening a tab swaps the whole set.
 */
const FILTERS = { 1: filtersOf(1), 2: filtersOf(2) }

export default function AdvertiseNearbyJob() {
  const [tab, openTab] = useFilter({ work_type: 1 as WorkType })
  const { work_type } = tab.fields
  const locate = usePosition()
  const hasPosition = useHasPosition()
  // With a position already known the list starts at once; otherwise it waits for the first
  // search.
  const [isLocating, setIsLocating] = useState(!hasPosition)
  useEffect(() => {
    // The result isn't looked at: once the search has come to its end the list is let go, with or
    // without a position.
    if (isLocating) void locate().then(() => setIsLocating(false))
  }, [isLocating, locate])
  // `{}` names no new `work_type`, so the user stays on the tab that is open. `JobZone` lists
  // `tab` among the things its list depends on.
  useFirstPosition(() => openTab({}))
  // The position may have failed with the connection: it is looked for again, too.
  useAppEvent(AppEvents.TRIED_AGAIN, () => setIsLocating(!hasPosition))

  return (
    <JobZone
      filters={FILTERS[work_type]}
      ask={(asked) => RecruitmentApi.nearbyJobList({ ...asked, ...positionNow() })}
      tab={tab}
      when={!isLocating}
    >
      <TopTabList TopTabList={TABS} activeIndex={work_type} handleClick={(work_type) => openTab({ work_type })} />
      <LocationBar jumpLocation={() => setIsLocating(true)} />
    </JobZone>
  )
}

/**
 * Shows the address kept in the store, which is separate from the position sent with the requests.
 * The button only sets a flag in the parent, whose effect does the search; a tap during a search
 * leaves that flag as it is.
 */
function LocationBar({ jumpLocation }: { jumpLocation(): void }) {
  const { city, district, street } = useAppState(({ EventReducer }) => EventReducer.addressInfo)
  return (
    <View style={styles.bar}>
      <Icon picture="/common/addressIcon.png" width={24} height={28} />
      <Text numberOfLines={1} style={[look.secondary, styles.place]}>
        当前位置：{city}
        {district}
        {street}
      </Text>
      <Pressable role="button" hitSlop={SH(20)} onPress={jumpLocation}>
        <Text style={[look.secondary, styles.again]}>重新定位</Text>
      </Pressable>
    </View>
  )
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: SW(10), height: SH(72), paddingHorizontal: SW(30) },
  place: { flex: 1 },
  again: { textDecorationLine: 'underline' },
})
