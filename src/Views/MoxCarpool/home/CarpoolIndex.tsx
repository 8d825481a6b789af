/*
 * Shows the carpool posts of one kind, narrowed by at most one condition. Tabs, headings and the
 * lorry panel all end in `narrow`, which shuts the panel and changes the filter; the paged list
 * depends on that filter and asks the server anew. Parameters that the page is called with take
 * the same path through `showKind`, or begin a new post through `publish`. The panel's options are
 * kept apart from the filter, so opening it alone reloads nothing.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { CarApi } from '@/api/CarApi'
import { CarpoolApi } from '@/api/CarpoolApi'
import { FilterOptionPanel } from '@/components/bars/FilterOptionPanel'
import { LineHome } from '@/components/bars/LineHome'
import { SortHeader } from '@/components/bars/SortHeader'
import { TopTabList } from '@/components/bars/tabs'
import { CarpoolItemCard, carpoolKinds, type CarpoolPost } from '@/components/cards/CarpoolItemCard'
import { openCarpool } from '@/components/cards/openCarpool'
import { PagedList } from '@/components/lists/PagedList'
import { RowOrAdvert } from '@/components/lists/RowOrAdvert'
import type { OrAdvert } from '@/components/media/AdvertItem'
import { askDay } from '@/components/pickers/ask'
import { useOptions } from '@/components/pickers/useOptions'
import { positionNow } from '@/components/place/position'
import { usePosition } from '@/components/place/usePosition'
import { useAction } from '@/hooks/useAction'
import { useAppEvent } from '@/hooks/useAppEvent'
import { useFilter } from '@/hooks/useFilter'
import { usePagedList } from '@/hooks/usePagedList'
import { useWish } from '@/hooks/useWish'
import { t } from '@/i18n'
import { toast } from '@/platform/overlays'
import { NavigationService } from '@/router/NavigationService'
import { AppEvents } from '@/utils/AppEvents'
import { CarpoolKind } from '@/utils/numberings'
import { int, isOne, isSame, type Id } from '@/utils/values'
import { kindTabs } from '../codes'
import { PostPlaceholder, PostRow } from '../components/PostRow'
import { usePublishRide } from '../components/usePublishRide'

/** What the list is asked with while nothing narrows it. */
const ALL = { order_sort: 1, start_time: '', classify_id: '' as Id, lng: '' as Id, lat: '' as Id }

/**
 * These texts also serve as identities: the chosen heading is found by comparing them, so no two
 * may be translated alike.
 */
const Heading = {
  newest: t('new'),
  nearest: t('closestToMe'),
  all: '全部',
  day: t('startingTime'),
  vehicle: t('motorcycleType'),
}

/** What narrows or sorts the list: one thing at a time, from the moment that it is chosen. */
interface Condition {
  heading: string
  /** The heading's text while this is in force. */
  name: string
  fields: Partial<typeof ALL>
}

/** Rides leave at any hour, so the days begin with today. */
const ANY_HOUR = { opens: 0, closes: 24, notice: 0 }

interface Model {
  id: Id
  classify_name: string
}
const loadLorryTypes = () => CarApi.getTrunkClassifyList<Model[]>()

/**
 * A missing or unknown type falls back to seats, so a tab is active in any case.
 */
const kindOf = (type?: Id) => (carpoolKinds.has(int(type)) ? int(type) : CarpoolKind.seats)

interface Props {
  /** The `CarpoolKind` to show. */
  type?: Id
  /** 1 asks at once what is to be posted. */
  isPublish?: Id
}

/** The home of the line, and all its posts. */
export default function CarpoolIndex(called: Props) {
  const publish = usePublishRide()
  const [filter, change] = useFilter<{ type: number; condition?: Condition }>({ type: kindOf(called.type) })
  const { type, condition } = filter.fields
  const posts = usePagedList(
    (page, limit) => {
      const { type, condition } = filter.fields
      // The order of the spreads matters: `ALL` sends a neutral value for each field, and the
      // condition then replaces its own. With a day chosen, `start_time` is filled while
      // `classify_id`, `lng` and `lat` stay empty.
      return CarpoolApi.index<OrAdvert<CarpoolPost>[]>({ page, limit, type, ...ALL, ...condition?.fields })
    },
    [filter],
    { id: 'id' },
  )
  useAppEvent(AppEvents.UPDATE_PAGE, posts.restart)

  const act = useAction()
  const locate = usePosition()
  const [opened, openLorryTypes] = useState<Model[]>()
  /** Those to choose from, while they are open over the list. */
  const lorryTypes = type === CarpoolKind.lorry ? opened : undefined
  // Wanted for lorries alone; for cars the model is chosen on the page `SelectVehicle`.
  const withLorryTypes = useOptions(loadLorryTypes, Heading.vehicle, { when: type === CarpoolKind.lorry })

  function narrow(changes: Partial<typeof filter.fields>) {
    openLorryTypes(undefined)
    change(changes)
  }
  // A vehicle type belongs to the kind it was chosen for, so it is dropped here, while a day or
  // the nearness stays in force on the new tab.
  const showKind = (kind: number) =>
    narrow({ type: kind, condition: condition?.heading === Heading.vehicle ? undefined : condition })
  // Replaces the condition as a whole, which is why two never add up. Without `fields` the list is
  // asked with `ALL` alone; without a `name` the heading keeps its own text.
  const narrowBy = (heading: string, fields: Condition['fields'] = {}, name = heading) =>
    narrow({ condition: { heading, fields, name } })
  const showModel = ({ id, classify_name }: Model) => narrowBy(Heading.vehicle, { classify_id: id }, classify_name)

  const headings = [
    { name: Heading.newest, press: () => narrowBy(Heading.newest) },
    {
      name: Heading.nearest,
      press: () =>
        act(async () => {
          // An empty `lat` means that no position is known yet. If locating fails, the condition
          // in force stays; if it succeeds, the position is read again below, as the first reading
          // was empty.
          if (positionNow().lat === '' && !(await locate())) return toast('未获取到定位信息')
          narrowBy(Heading.nearest, positionNow())
        }),
    },
    { name: Heading.all, press: () => narrowBy(Heading.all) },
    {
      name: Heading.day,
      hasChild: true,
      press: () =>
        act(async () => {
          // Without a day chosen, the list stays as it is.
          const start_time = await askDay(ANY_HOUR)
          // The heading drops the first five characters, so a day in the form YYYY-MM-DD shows as
          // MM-DD, while the request gets the whole value.
          if (start_time) narrowBy(Heading.day, { start_time }, start_time.slice(5))
        }),
    },
    {
      name: Heading.vehicle,
      hasChild: true,
      isOpen: !!lorryTypes,
      press() {
        // `showModel` travels along as a callback, so the choice made on the other page narrows
        // this list.
        if (type === CarpoolKind.seats) NavigationService.navigate('SelectVehicle', { refreshData: showModel })
        else if (!lorryTypes) withLorryTypes(async (types) => openLorryTypes(types))
      },
    },
  ].filter(({ name }) => name !== Heading.vehicle || carpoolKinds.get(type)?.hasVehicle)

  useWish(called, ({ type: wanted, isPublish }) => {
    // A call without a type must leave the tab alone: `kindOf(undefined)` is seats and would throw
    // the user back to that tab. The comparison saves a needless reload, as on the first call,
    // whose type the filter has already started with.
    if (wanted !== undefined && kindOf(wanted) !== type) showKind(kindOf(wanted))
    if (isOne(isPublish)) publish()
  })

  return (
    <LineHome line="carpool">
      <TopTabList TopTabList={kindTabs} activeIndex={type} handleClick={showKind} />
      <SortHeader
        list={headings.map((heading) =>
          heading.name === condition?.heading ? { ...heading, name: condition.name, isSelect: true } : heading,
        )}
        handleClickTab={(at) => {
          // Shutting the panel takes effect with the next render, so `press` still sees the
          // present `lorryTypes`. That makes the vehicle heading a toggle: a second press finds
          // the panel open and does not open it again.
          openLorryTypes(undefined)
          // The header's list is mapped one to one from `headings`, so its index fits here even
          // when the vehicle heading has been filtered out.
          headings[at].press()
        }}
      />
      <View style={[styles.below, lorryTypes && styles.covering]}>
        <PagedList
          {...posts}
          skeleton={<PostPlaceholder />}
          renderList={({ item }) => (
            <PostRow>
              <RowOrAdvert row={item} style={styles.advert}>
                <CarpoolItemCard item={item} showType={1} jumpDetail={openCarpool} />
              </RowOrAdvert>
            </PostRow>
          )}
        />
        {lorryTypes && (
          <FilterOptionPanel
            list={lorryTypes.map((model) => ({
              ...model,
              name: model.classify_name,
              isSelect: isSame(model.id, condition?.fields.classify_id),
            }))}
            closeModal={() => openLorryTypes(undefined)}
            handleClickPanel={({ isSelect, ...model }) => (isSelect ? openLorryTypes(undefined) : showModel(model))}
          />
        )}
      </View>
    </LineHome>
  )
}

/**
 * `PostRow` already sets the space above, so an advert inside it adds none.
 */
const styles = StyleSheet.create({
  below: { flex: 1 },
  covering: { zIndex: 1 }, // the open panel lies over the rewards entrance, too
  advert: { marginTop: 0 },
})
