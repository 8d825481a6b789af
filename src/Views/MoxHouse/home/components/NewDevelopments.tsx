import { View } from 'react-native'
import { SectionTitle } from '../../../../components/basics/SectionTitle'
import { HouseItemCard, type HouseListItem } from '../../../../components/cards/HouseItemCard'
import { openHouse } from '../../../../components/cards/openHouse'
import { RowOrAdvert } from '../../../../components/lists/RowOrAdvert'
import type { OrAdvert } from '../../../../components/media/AdvertItem'
import { HouseRouteKind } from '../../../../utils/numberings'

/** The developments next to the user, with adverts between them. */
export const NewDevelopments = ({ rows }: { rows: OrAdvert<HouseListItem>[] }) =>
  rows.length > 0 && (
    <View>
      <SectionTitle leftTitle="新楼盘" hideRight />
      {rows.map((row, index) => (
        <RowOrAdvert key={index} row={row}>
          <HouseItemCard
            content={row}
            type={HouseRouteKind.newDevelopment}
            hasBline={index < rows.length - 1}
            handleClick={openHouse}
          />
        </RowOrAdvert>
      ))}
    </View>
  )
