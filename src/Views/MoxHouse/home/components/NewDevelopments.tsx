import { View } from 'react-native'
import { SectionTitle } from '@/components/basics/SectionTitle'
import { Skeletons } from '@/components/lists/Skeletons'
import type { LoadState } from '@/hooks/useLoad'
import { HouseRouteKind } from '@/utils/numberings'
import { HouseOrAdvert, HouseRowPlaceholder, type HouseRow } from '../../components/HouseRows'

/** The next developments, with adverts between them. While they load they fill a page, so that nothing in sight moves later. */
export const NewDevelopments = ({ data, state }: { data: HouseRow[]; state: LoadState }) =>
  (state === 'loading' || data.length > 0) && (
    <View>
      <SectionTitle leftTitle="新楼盘" />
      {state === 'loading' && (
        <Skeletons>
          <HouseRowPlaceholder />
        </Skeletons>
      )}
      {data.map((row, index) => (
        <HouseOrAdvert key={index} row={row} kind={HouseRouteKind.newDevelopment} />
      ))}
    </View>
  )
