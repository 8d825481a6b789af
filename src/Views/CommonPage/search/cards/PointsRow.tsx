/*
 * Draws a record only if its `is_ad` comes to 2; otherwise it gives false, which React renders as
 * nothing.
 */
import { PointsGoodsRow, type PointsGoods } from '@/components/cards/PointsGoodsRow'
import { int, type Id } from '@/utils/values'
import type { RowProps } from '../lines'

const GOODS = 2

/** The adverts between the goods aren't shown. */
const PointsRow = ({ record }: RowProps<PointsGoods & { is_ad: Id }>) =>
  int(record.is_ad) === GOODS && <PointsGoodsRow goodInfo={record} index={0} />
export default PointsRow
