import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { ImageContentLeft } from '../../../components/basics/Placeholders'
import { HouseItemCard, type HouseListItem } from '../../../components/cards/HouseItemCard'
import { openHouse } from '../../../components/cards/openHouse'
import { PagedList } from '../../../components/lists/PagedList'
import { RowOrAdvert } from '../../../components/lists/RowOrAdvert'
import type { OrAdvert } from '../../../components/media/AdvertItem'
import { color } from '../../../styles'
import { SW } from '../../../utils/ScreenUtils'
import type { Id } from '../../../utils/values'

export type HouseRow = OrAdvert<HouseListItem>

interface Props extends Omit<ComponentProps<typeof PagedList<HouseRow>>, 'renderList'> {
  /** The `HouseRouteKind` of all its rows. */
  kind: Id
  open?(house: HouseListItem, kind: Id): void
}

/** A list of houses, with adverts between them. */
export const HouseRows = ({ kind, open = openHouse, ...list }: Props) => (
  <PagedList
    skeleton={<ImageContentLeft />}
    maxToRenderPerBatch={4}
    {...list}
    renderList={({ item }) => (
      <RowOrAdvert row={item}>
        <View style={styles.row}>
          <HouseItemCard content={item} type={kind} hasBline handleClick={open} />
        </View>
      </RowOrAdvert>
    )}
  />
)

// With the card's own padding this is the page's margin.
const styles = StyleSheet.create({ row: { paddingHorizontal: SW(10), backgroundColor: color.white } })
