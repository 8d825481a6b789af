import type { ComponentProps, ReactElement, ReactNode } from 'react'
import type { ViewStyle } from 'react-native'
import type { RowSelection } from '@/hooks/useRowSelection'
import type { Id } from '@/utils/values'
import { ShopPlaceholder } from '../cards/ShopCard'
import { PagedList } from '../lists/PagedList'
import { EditBar, SelectableRow } from '../lists/selection'

/** Something that was collected or viewed, with the id of that entry. */
export interface Kept {
  log_id: Id
}

export interface KeptRows<Row> {
  nameOf(row: Row): string | undefined
  card(row: Row): ReactNode
  /** Of what lies around the card and its tick. */
  rowStyle?: ViewStyle
  skeleton?: ReactElement
}

interface Props<Row> extends Omit<ComponentProps<typeof PagedList<Row>>, 'renderList'>, KeptRows<Row> {
  selection: RowSelection<Row>
  /** Gets the ids of the chosen entries, as the server takes them. */
  onDelete(log_id: string): void
}

export const KeptList = <Row extends Kept>({ selection, nameOf, card, rowStyle, onDelete, ...list }: Props<Row>) => (
  <>
    <PagedList
      skeleton={<ShopPlaceholder />}
      {...list}
      renderList={({ item }) => (
        <SelectableRow selection={selection} row={item} label={nameOf(item)} style={rowStyle}>
          {card(item)}
        </SelectableRow>
      )}
    />
    <EditBar
      selection={selection}
      hint="请选择商品"
      onDelete={(rows) => onDelete(rows.map((row) => row.log_id).join())}
    />
  </>
)
