import { Way } from '@/utils/numberings'
import type { Id } from '@/utils/values'
import { AddressBlock, type PickUpShop } from '../../addresses/AddressBlock'
import type { GoodsCheckoutState } from '../useGoodsCheckout'
import { goes, kindOf } from './ways'

interface Props {
  checkout: GoodsCheckoutState
  lines: (PickUpShop & { goods_type?: Id })[]
}

/** Where the order's lines go, and the buyer's say in it. */
export function Destination({ checkout: { preview = {}, way, choose }, lines }: Props) {
  return (
    <AddressBlock
      goods_type={kindOf(lines)}
      isMixed={lines.some((line) => goes(line, way) === Way.delivered)}
      preview={preview}
      shop={lines.find((line) => goes(line, way) === Way.atStore) ?? lines[0]}
      way={way}
      onWay={(son_goods_type) => choose({ son_goods_type })}
      onAddress={({ address_id }) => choose({ address_id })}
    />
  )
}
