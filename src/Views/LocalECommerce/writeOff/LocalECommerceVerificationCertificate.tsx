import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { GoodsOrderApi } from '../../../api/GoodsOrderApi'
import { Page } from '../../../components/basics/Page'
import { NewsItemPlaceholder } from '../../../components/basics/Placeholders'
import { Text } from '../../../components/basics/Text'
import { GuardedButton } from '../../../components/buttons/GuardedButton'
import { card } from '../../../components/cards/listing'
import { announceOrder, useOrderChanges } from '../../../components/orders/orderChanges'
import { OrderGoodsRow } from '../../../components/orders/OrderGoodsRow'
import { useLoad } from '../../../hooks/useLoad'
import { useScreen } from '../../../hooks/useScreen'
import { color, CommonStyles, look } from '../../../styles'
import { CartType } from '../../../utils/numberings'
import { ST, SW } from '../../../utils/ScreenUtils'
import { int, listOf, type Id } from '../../../utils/values'
import { CodeBlock, LotteryHint } from './components/CodeBlock'
import type { WriteOffCodeInfo } from './WriteOffCodeInfo'
import { useWriteOffSocket } from './WriteOffSocket'

interface Props {
  order_goods_id: Id
  goods_id?: Id
  order_id?: Id
}

/** An id that the opener has left out rules nothing out. */
const fits = (own: Id | undefined, told: Id) => !int(own) || int(own) === int(told)

export default function LocalECommerceVerificationCertificate({ order_goods_id, goods_id, order_id = '' }: Props) {
  const loaded = useLoad(
    () => GoodsOrderApi.getWriteOffGoodsInfo<WriteOffCodeInfo>({ order_goods_id }),
    [order_goods_id],
    { onReturn: true },
  )
  const { close } = useScreen()
  const [takenBy, setTakenBy] = useState<string>()
  const isAnnounced = useRef(false)
  useWriteOffSocket((notice) => {
    if (!fits(order_id, notice.order_id) || !fits(goods_id, notice.goods_id)) return
    isAnnounced.current = true
    setTakenBy(notice.shop_name)
  })
  useOrderChanges(loaded.reload)
  // The code may have been taken while the connection was lost: the screens below ask for their orders anew.
  useEffect(() => () => void (isAnnounced.current || announceOrder(order_id)), [order_id])
  const code = loaded.data

  return (
    <View style={CommonStyles.container}>
      <Page {...loaded} skeleton={<NewsItemPlaceholder />}>
        <View style={styles.goods}>
          {(int(code.cart_type) === CartType.suit ? listOf(code.goods_list) : [code]).map((goods, place) => (
            <OrderGoodsRow key={place} goodInfo={goods} type={1} />
          ))}
        </View>
        <View style={styles.certificate}>
          <Text role="heading" style={look.heading}>
            核销凭证{!!code.goods_code && (int(code.code_is_use) === 2 ? '（未使用）' : '（已使用）')}
          </Text>
          <View style={[card.hairline, styles.code]}>
            <CodeBlock code={code} />
          </View>
          {!!takenBy && <Text style={[look.secondary, styles.fact]}>核销商家：{takenBy}</Text>}
          <Text style={[look.secondary, styles.fact]}>营业时间：{code.business_time}</Text>
          <Text style={[look.secondary, styles.fact]}>地址：{code.shop_address_info}</Text>
        </View>
        <LotteryHint activity_id={code.activity_id} />
      </Page>
      <View style={CommonStyles.btnStyle}>
        <GuardedButton title="点击返回列表页" uploadTo={close} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  goods: { paddingHorizontal: SW(30), paddingVertical: SW(10) },
  certificate: { gap: SW(12), padding: SW(30), borderTopWidth: SW(16), borderColor: color.inputBackground },
  code: { marginBottom: SW(12) },
  fact: { lineHeight: ST(36) },
})
