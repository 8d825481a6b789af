/*
 * Shows the certificate for one line of an order: its code, the goods it covers, and the shop's
 * hours and address. The code is loaded by order_goods_id; a fitting socket notice adds the name
 * of the shop that took it, and an order change reloads it. On leaving, the page announces the
 * order itself unless such a notice has come in.
 */
import { useEffect, useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import { GoodsOrderApi } from '@/api/GoodsOrderApi'
import { Text } from '@/components/basics/Text'
import { CertificatePage } from '@/components/orders/CertificatePage'
import { announceOrder, useOrderChanges } from '@/components/orders/orderChanges'
import { OrderGoodsRow } from '@/components/orders/OrderGoodsRow'
import { useWriteOffSocket } from '@/components/orders/WriteOffSocket'
import { useLoad } from '@/hooks/useLoad'
import { look } from '@/styles'
import { CartType } from '@/utils/numberings'
import { ST } from '@/utils/ScreenUtils'
import { int, listOf, type Id } from '@/utils/values'
import { LotteryHint } from './components/LotteryHint'
import type { WriteOffCodeInfo } from './WriteOffCodeInfo'

interface Props {
  order_goods_id: Id
  goods_id?: Id
  order_id?: Id
}

/**
 * Compared with code_is_use: any other value, a missing one included, passes isUsed as true.
 */
const UNUSED = 2

/** Whether a notice is about this page. An id that the page was opened without fits any. */
const fits = (own: Id | undefined, told: Id) => !int(own) || int(own) === int(told)

export default function LocalECommerceVerificationCertificate({ order_goods_id, goods_id, order_id = '' }: Props) {
  const loaded = useLoad(
    () => GoodsOrderApi.getWriteOffGoodsInfo<WriteOffCodeInfo>({ order_goods_id }),
    [order_goods_id],
    { onReturn: true },
  )
  const [takenBy, setTakenBy] = useState<string>()
  // A ref, because the cleanup below reads it on leaving and has to see the latest value without
  // the effect running anew.
  const isAnnounced = useRef(false)
  useWriteOffSocket((notice) => {
    // Both ids have to fit. A page opened for order 5 without a goods_id takes a notice on any
    // goods of order 5, but none on order 6.
    if (!fits(order_id, notice.order_id) || !fits(goods_id, notice.goods_id)) return
    isAnnounced.current = true
    setTakenBy(notice.shop_name)
  })
  useOrderChanges(loaded.reload)
  // The code may have been taken while the connection was lost: the screens below ask for their orders anew.
  useEffect(() => () => void (isAnnounced.current || announceOrder(order_id)), [order_id])
  const code = loaded.data

  // The code of a suit covers all the goods in its goods_list. For anything else the loaded record
  // is itself the one row to show.
  const goods = int(code.cart_type) === CartType.suit ? listOf(code.goods_list) : [code]

  return (
    <CertificatePage
      {...loaded}
      code={code}
      isUsed={int(code.code_is_use) !== UNUSED}
      goods={goods.map((one, place) => (
        <OrderGoodsRow key={place} goodInfo={one} type={1} />
      ))}
      facts={
        <>
          {!!takenBy && <Text style={[look.secondary, styles.fact]}>核销商家：{takenBy}</Text>}
          <Text style={[look.secondary, styles.fact]}>营业时间：{code.business_time}</Text>
          <Text style={[look.secondary, styles.fact]}>地址：{code.shop_address_info}</Text>
        </>
      }
    >
      <LotteryHint activity_id={code.activity_id} />
    </CertificatePage>
  )
}

const styles = StyleSheet.create({ fact: { lineHeight: ST(36) } })
