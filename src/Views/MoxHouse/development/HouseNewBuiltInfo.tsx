/*
 * Shows a development under four tabs, above a foot that stays whichever tab is open. One paged
 * request brings the development, what belongs around it and the recommended ones; the house types
 * are loaded by a request of their own. Both are held by the page and not by a tab, because only
 * the open tab is mounted. The property tab can also switch to the house types by setting the same
 * state as the bar.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { HouseApi } from '@/api/HouseApi'
import { TopTabList } from '@/components/bars/tabs'
import { negotiable } from '@/components/cards/houseTexts'
import { joined } from '@/components/cards/listing'
import { positionNow } from '@/components/place/position'
import { useRows } from '@/hooks/useLoad'
import { usePagedList } from '@/hooks/usePagedList'
import { useScreen } from '@/hooks/useScreen'
import { t } from '@/i18n'
import { CommonStyles } from '@/styles'
import { HouseRouteKind } from '@/utils/numberings'
import { SharePaths } from '@/utils/SharePaths'
import type { Id } from '@/utils/values'
import { HouseFoot } from '../components/HouseFoot'
import { HousePage } from '../components/HousePage'
import { NewBuiltDetailsTab } from './NewBuiltDetailsTab'
import { NewBuiltHouseTypeTab } from './NewBuiltHouseTypeTab'
import { NewBuiltPictureTab } from './NewBuiltPictureTab'
import { NewBuiltProperty } from './NewBuiltProperty'
import type { DevelopmentAnswer, NewHouseTypeRecord } from './records'

/**
 * The bar marks and reports tabs by these numbers, not by their positions in `TABS`, which start
 * at 0.
 */
const Tab = { property: 1, details: 2, pictures: 3, houseTypes: 4 } as const
const TABS = [
  { type_id: Tab.property, type_name: t('properties') },
  { type_id: Tab.details, type_name: t('details') },
  { type_id: Tab.pictures, type_name: t('picture') },
  { type_id: Tab.houseTypes, type_name: t('HouseType') },
]

/** As many letters as a share tells of it. */
const DESCRIPTION = 33

/** A development, above others like it. */
export default function HouseNewBuiltInfo({ id }: { id: Id }) {
  // Each page asks for the development again along with the next recommended ones, using the
  // position known at that moment.
  const development = usePagedList(
    async (page, limit) => {
      const answer = await HouseApi.newHouseInfo<DevelopmentAnswer>({ id, ...positionNow(), page, limit })
      const { data } = answer
      // The order matters: the fields of the answer's `data` are lifted beside it, `list` starts
      // empty and gives way to `recommend_house` if that came, and `data` is set last to be the
      // development alone. What was lifted, such as `recommend_agent`, is then read from `beside`.
      return { ...answer, ...data, list: [], ...data?.recommend_house, data: data?.new_house_info }
    },
    [id],
    { id: 'id' },
  )
  const { data, beside } = development
  const isReady = beside.code === 200
  // Two tabs use these rows, so they are loaded here and outlive a change of tabs.
  const houseTypes = useRows(() => HouseApi.newHouseTypeInfo<NewHouseTypeRecord[]>({ id }), [id])
  // Told alike in the share and on the poster. In the share it comes before the region, so a long
  // region name is what gets cut off.
  const price = negotiable(data.average_price)
  const [tab, setTab] = useState<number>(Tab.property)
  const { replace } = useScreen()

  return (
    <View style={CommonStyles.container}>
      <TopTabList TopTabList={TABS} activeIndex={tab} handleClick={setTab} />
      {tab === Tab.property && (
        <HousePage
          {...development}
          kind={HouseRouteKind.newDevelopment}
          open={(other) => replace('HouseNewBuiltInfo', { id: other.id })}
          lng={data.lng}
          lat={data.lat}
          agents={beside.recommend_agent}
        >
          {isReady && (
            <NewBuiltProperty
              development={development}
              around={beside}
              houseTypes={houseTypes.data}
              handleClickMore={() => setTab(Tab.houseTypes)}
            />
          )}
        </HousePage>
      )}
      {tab === Tab.details && <NewBuiltDetailsTab id={id} />}
      {tab === Tab.pictures && <NewBuiltPictureTab id={id} />}
      {tab === Tab.houseTypes && <NewBuiltHouseTypeTab houseTypes={houseTypes} />}
      <HouseFoot
        id={id}
        kind={HouseRouteKind.newDevelopment}
        isReady={isReady}
        house={development}
        share={{
          des: joined('·', price, data.region_name).slice(0, DESCRIPTION),
          linkUrl: SharePaths.getPath(9, { id }),
        }}
        poster={{ price, residential_quarters: data.detail, house_type_name: data.title }}
        card={data}
      />
    </View>
  )
}
