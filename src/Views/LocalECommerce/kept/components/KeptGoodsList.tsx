import type { ComponentProps } from 'react'
import { GoodsCard, type Goods } from '../../../../components/cards/GoodsCard'
import { ShopPlaceholder } from '../../../../components/cards/ShopCard'
import { PagedList } from '../../../../components/lists/PagedList'
import { EditBar, SelectableRow } from '../../../../components/lists/selection'
import type { RowSelection } from '../../../../hooks/useRowSelection'
import type { Id } from '../../../../utils/values'

/** Goods that were collected or viewed, with the id of that entry. */
export type KeptGoods = Goods & { log_id: Id }

interface Props extends Omit<ComponentProps<typeof PagedList<KeptGoods>>, 'renderList'> {
  title: string
  selection: RowSelection<KeptGoods>
  /** Gets the ids of the chosen entries, as the server takes them. */
  onDelete(log_id: string): void
}

export const KeptGoodsList = ({ title, selection, onDelete, ...list }: Props) => (
  <>
    <PagedList
      {...list}
      skeleton={<ShopPlaceholder />}
      renderList={({ item }) => (
        <SelectableRow selection={selection} row={item} label={item.goods_name}>
          <GoodsCard goodInfo={item} type={item.activity_type} title={title} />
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
