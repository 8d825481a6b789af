import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { FilterOptionPanel } from '@/components/bars/FilterOptionPanel'
import { SortHeader } from '@/components/bars/SortHeader'
import { TopTabList } from '@/components/bars/tabs'
import { Paragraph } from '@/components/basics/Placeholders'
import { GuardedButton } from '@/components/buttons/GuardedButton'
import { CardList } from '@/components/lists/CardList'
import { useFilter } from '@/hooks/useFilter'
import { usePagedList } from '@/hooks/usePagedList'
import { t } from '@/i18n'
import { NavigationService } from '@/router/NavigationService'
import type { Id } from '@/utils/values'
import { ActivityCard } from '../components/ActivityCard'
import type { ShopActivity } from '../components/ShopActivity'
import { shopKindOf } from '../components/shopKinds'

const Type = { platform: 1, own: 2 } as const

const TABS = [
  { type_id: Type.platform, type_name: t('platformActivities') },
  { type_id: Type.own, type_name: t('myActivities') },
]

/** By their place each is the `activity_status` that is asked for. */
const STATES = [t('all'), t('NotStarted'), t('haveInHand'), t('finished')]
const KIND = STATES.length

interface Asked {
  type: number
  activity_status?: number
  activity_type?: number
}

interface Params {
  comeType?: Id
  /** It begins where an activity stands that the shop has just added. */
  isNew?: boolean
}

/** The activities that a shop can join, and its own. */
export default function LocalECommerceActivityManagement({ comeType, isNew }: Params) {
  const { marketing, activityKinds, allActivities, userStatus, pages } = shopKindOf(comeType)
  const [filter, change] = useFilter<Asked>({ type: isNew ? Type.own : Type.platform })
  const { type, activity_type } = filter.fields
  /** The place of the heading that was pressed last. */
  const [marked, setMarked] = useState<number | undefined>(0)
  const [isChoosing, setChoosing] = useState(false)
  const activities = usePagedList(
    (page, limit) => marketing.getActivityList<ShopActivity[]>({ page, limit, ...allActivities, ...filter.fields }),
    [marketing, allActivities, filter],
    { id: 'id' },
  )

  function narrow(changes: Partial<Asked>) {
    setChoosing(false)
    change(changes)
  }
  function press(place: number) {
    if (isChoosing && place === KIND) return close()
    setMarked(place)
    if (place === KIND) setChoosing(true)
    else narrow({ activity_status: place })
  }
  function close() {
    setChoosing(false)
    setMarked(undefined)
  }

  const headings = [
    ...STATES.map((name) => ({ name })),
    {
      name: activity_type === undefined ? t('category') : activityKinds[activity_type],
      hasChild: true,
      isOpen: isChoosing,
    },
  ]
  return (
    <>
      <TopTabList TopTabList={TABS} activeIndex={type} handleClick={(type) => narrow({ type })} />
      <SortHeader
        list={headings.map((heading, place) => ({ ...heading, isSelect: place === marked }))}
        handleClickTab={press}
      />
      <View style={styles.list}>
        <CardList
          {...activities}
          skeleton={<Paragraph widths={[60, 90, 80, 40, 50]} />}
          draw={(activity) => <ActivityCard content={{ ...activity, user_auth: 1 }} type={userStatus} />}
        >
          {type === Type.own && (
            <GuardedButton title="添加活动" uploadTo={() => NavigationService.push(pages.activity)} />
          )}
        </CardList>
        {isChoosing && (
          <FilterOptionPanel
            list={activityKinds.map((name, kind) => ({ name, isSelect: kind === activity_type }))}
            handleClickPanel={(_, activity_type) => narrow({ activity_type })}
            closeModal={close}
          />
        )}
      </View>
    </>
  )
}

const styles = StyleSheet.create({ list: { flex: 1 } })
