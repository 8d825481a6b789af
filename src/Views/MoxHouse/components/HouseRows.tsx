import type { ComponentProps, ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { HouseItemCard, HousePlaceholder, type HouseListItem } from '@/components/cards/HouseItemCard'
import { openHouse } from '@/components/cards/openHouse'
import { PagedList } from '@/components/lists/PagedList'
import { RowOrAdvert } from '@/components/lists/RowOrAdvert'
import type { OrAdvert } from '@/components/media/AdvertItem'
import { color } from '@/styles'
import { convert, HouseListKind, HouseRouteKind } from '@/utils/numberings'
import { SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'

export type HouseRow = OrAdvert<HouseListItem>

interface Kind {
  /** The `HouseRouteKind` of all rows. Without it each row says by its `type`, a `HouseListKind`, what it is. */
  kind?: Id
  open?(house: HouseListItem, kind: Id): void
}

interface Props<Row extends HouseRow> extends Kind, Omit<ComponentProps<typeof PagedList<Row>>, 'renderList'> {
  /** What can be done with a house, below its card. */
  foot?(house: Row): ReactNode
}

/** A list of houses, with adverts between them. */
export const HouseRows = <Row extends HouseRow>({ kind, open, foot, ...list }: Props<Row>) => (
  <PagedList
    skeleton={<HouseRowPlaceholder />}
    maxToRenderPerBatch={4}
    {...list}
    renderList={({ item }) => (
      <HouseOrAdvert row={item} kind={kind} open={open}>
        {foot?.(item)}
      </HouseOrAdvert>
    )}
  />
)

/** One of its rows, for a page that has a few houses only. */
export const HouseOrAdvert = ({
  row,
  kind = kindOf(row),
  open = openHouse,
  children,
}: Kind & { row: HouseRow; children?: ReactNode }) => (
  <RowOrAdvert row={row}>
    <View style={[styles.row, !!children && styles.apart]}>
      <HouseItemCard content={row} type={kind} hasBline={!children} handleClick={open} />
      {children}
    </View>
  </RowOrAdvert>
)

const kindOf = ({ type }: HouseRow) => convert(type, HouseListKind, HouseRouteKind)!

export const HouseRowPlaceholder = () => (
  <View style={styles.row}>
    <HousePlaceholder />
  </View>
)

const styles = StyleSheet.create({
  // With the card's own padding this is the page's margin.
  row: { paddingHorizontal: SW(10), backgroundColor: color.white },
  apart: { borderBottomWidth: SW(20), borderColor: color.inputBackground },
})
