import { useState } from 'react'
import { View } from 'react-native'
import { HouseApi } from '../../../api/HouseApi'
import { TopTabList } from '../../../components/bars/tabs'
import { DetailSkeleton } from '../../../components/basics/DetailPart'
import { positionNow } from '../../../components/place/position'
import { useRows } from '../../../hooks/useLoad'
import { usePagedList } from '../../../hooks/usePagedList'
import { useScreen } from '../../../hooks/useScreen'
import { t } from '../../../i18n'
import { CommonStyles } from '../../../styles'
import { HouseRouteKind } from '../../../utils/numberings'
import type { Id } from '../../../utils/values'
import { HouseFoot } from '../components/HouseFoot'
import { HouseRows } from '../components/HouseRows'
import { NewBuiltDetailsTab } from './NewBuiltDetailsTab'
import { NewBuiltHouseTypeTab } from './NewBuiltHouseTypeTab'
import { NewBuiltPictureTab } from './NewBuiltPictureTab'
import { NewBuiltProperty } from './NewBuiltProperty'
import type { DevelopmentAnswer, NewHouseTypeRecord } from './records'
import { shareOf } from './shareOf'

const Tab = { property: 1, details: 2, pictures: 3, houseTypes: 4 } as const
const TABS = [
  { type_id: Tab.property, type_name: t('properties') },
  { type_id: Tab.details, type_name: t('details') },
  { type_id: Tab.pictures, type_name: t('picture') },
  { type_id: Tab.houseTypes, type_name: t('HouseType') },
]

/** A development, above others like it. */
export default function HouseNewBuiltInfo({ id }: { id: Id }) {
  const development = usePagedList(
    async (page, limit) => {
      const answer = await HouseApi.newHouseInfo<DevelopmentAnswer>({ id, ...positionNow(), page, limit })
      const { data } = answer
      return { ...answer, ...data, list: [], ...data?.recommend_house, data: data?.new_house_info }
    },
    [id],
    { id: 'id', onReturn: true }, // who came back may have signed in
  )
  const isReady = development.beside.code === 200
  const houseTypes = useRows(() => HouseApi.newHouseTypeInfo<NewHouseTypeRecord[]>({ id }), [id])
  const [tab, setTab] = useState<number>(Tab.property)
  const { replace } = useScreen()

  return (
    <View style={CommonStyles.container}>
      <TopTabList TopTabList={TABS} activeIndex={tab} handleClick={setTab} />
      {tab === Tab.property && (
        <HouseRows
          {...development}
          kind={HouseRouteKind.newDevelopment}
          open={(other) => replace('HouseNewBuiltInfo', { id: other.id })}
          ListHeaderComponent={
            isReady ? (
              <NewBuiltProperty
                development={development}
                around={development.beside}
                houseTypes={houseTypes.data}
                hasOthers={development.groupList.length > 0}
                handleClickMore={() => setTab(Tab.houseTypes)}
              />
            ) : null
          }
          skeleton={isReady ? undefined : <DetailSkeleton />}
          hideEmptyCom
        />
      )}
      {tab === Tab.details && <NewBuiltDetailsTab id={id} />}
      {tab === Tab.pictures && <NewBuiltPictureTab id={id} />}
      {tab === Tab.houseTypes && <NewBuiltHouseTypeTab houseTypes={houseTypes} />}
      <HouseFoot
        id={id}
        kind={HouseRouteKind.newDevelopment}
        isReady={isReady}
        house={development}
        share={shareOf(development.data)}
        card={development.data}
      />
    </View>
  )
}
