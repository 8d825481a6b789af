import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { HouseItemCard, HousePlaceholder, type HouseListItem } from '../../../components/cards/HouseItemCard'
import { openHouse } from '../../../components/cards/openHouse'
import { PagedList } from '../../../components/lists/PagedList'
import { RowOrAdvert } from '../../../components/lists/RowOrAdvert'
import type { OrAdvert } from '../../../components/media/AdvertItem'
import { color } from '../../../styles'
import { SW } from '../../../utils/ScreenUtils'
import type { Id } from '../../../utils/values'

export type HouseRow = OrAdvert<HouseListItem>

interface Kind {
  /** The `HouseRouteKind` of all rows. */
  kind: Id
  open?(house: HouseListItem, kind: Id): void
}

interface Props extends Kind, Omit<ComponentProps<typeof PagedList<HouseRow>>, 'renderList'> {}

/** A list of houses, with adverts between them. */
export const HouseRows = ({ kind, open, ...list }: Props) => (
  <PagedList
    skeleton={<HouseRowPlaceholder />}
    maxToRenderPerBatch={4}
    {...list}
    renderList={({ item }) => <HouseOrAdvert row={item} kind={kind} open={open} />}
  />
)

/** One of its rows, for a page that has a few houses only. */
export const HouseOrAdvert = ({ row, kind, open = openHouse }: Kind & { row: HouseRow }) => (
  <RowOrAdvert row={row}>
    <View style={styles.row}>
      <HouseItemCard content={row} type={kind} hasBline handleClick={open} />
    </View>
  </RowOrAdvert>
)

export const HouseRowPlaceholder = () => (
  <View style={styles.row}>
    <HousePlaceholder />
  </View>
)

// With the card's own padding this is the page's margin.
const styles = StyleSheet.create({ row: { paddingHorizontal: SW(10), backgroundColor: color.white } })
