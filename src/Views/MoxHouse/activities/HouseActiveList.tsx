/*
 * Lists the activities of one kind, narrowed by a tab for their status, and opens the one pressed.
 * A tab writes its number into the filter, which is both a dependency of the list and part of its
 * request, so the server does the narrowing. The same number marks the active tab, which leaves no
 * second state to keep in step.
 */
import { StyleSheet, View } from 'react-native'
import { HouseApi } from '@/api/HouseApi'
import { TopTabList } from '@/components/bars/tabs'
import { EventCard, eventRows } from '@/components/cards/EventCard'
import { PagedList } from '@/components/lists/PagedList'
import { useFilter } from '@/hooks/useFilter'
import { usePagedList } from '@/hooks/usePagedList'
import { toast } from '@/platform/overlays'
import { NavigationService } from '@/router/NavigationService'
import { color } from '@/styles'
import { EventStatus } from '@/utils/numberings'
import { SW } from '@/utils/ScreenUtils'
import { int, type Id } from '@/utils/values'

interface Activity {
  id: Id
  activity_name?: string
  cover_pic?: string
  start_time?: string
  end_time?: string
  /** An `EventStatus`. */
  activity_status: Id
}

/**
 * Stands in the request like the values of the other tabs, so a status of 0 is sent rather than
 * left out.
 */
const ALL = 0
const TABS = [
  { type_id: ALL, type_name: '全部' },
  { type_id: EventStatus.toCome, type_name: '预订中' },
  { type_id: EventStatus.running, type_name: '已开始' },
  { type_id: EventStatus.over, type_name: '已结束' },
]

/** `type` is an `ActivityKind`. */
export default function HouseActiveList({ type }: { type: Id }) {
  const [filter, change] = useFilter<{ activity_status: number }>({ activity_status: ALL })
  const activities = usePagedList(
    (page, limit) => HouseApi.activityList<Activity[]>({ page, limit, activity_type: type, ...filter.fields }),
    [type, filter],
    { id: 'id' },
  )
  // An activity that is over gives a toast and opens nothing. Mind the names otherwise: the next
  // screen's type is the status, while this screen's type, the kind, goes on as activeType.
  const open = ({ id, activity_status }: Activity) =>
    int(activity_status) === EventStatus.over
      ? toast('活动已结束')
      : NavigationService.navigate('HouseActiveInfo', { id, type: activity_status, activeType: type })

  // The card gets the times from the spread; picture, name and status are passed apart because the
  // fields are named differently.
  return (
    <>
      <View style={styles.tabs}>
        <TopTabList
          TopTabList={TABS}
          activeIndex={filter.fields.activity_status}
          handleClick={(activity_status) => change({ activity_status })}
        />
      </View>
      <PagedList
        {...activities}
        {...eventRows}
        renderList={({ item }) => (
          <EventCard
            {...item}
            picture={item.cover_pic}
            name={item.activity_name}
            status={item.activity_status}
            onPress={() => open(item)}
          />
        )}
      />
    </>
  )
}

const styles = StyleSheet.create({ tabs: { paddingHorizontal: SW(70), backgroundColor: color.white } })
