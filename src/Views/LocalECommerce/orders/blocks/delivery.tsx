// How far an order has come.
import { StyleSheet, View } from 'react-native'
import { Text } from '../../../../components/basics/Text'
import { DeliveryInfoBlock } from '../../../../components/orders/DeliveryInfoBlock'
import { Pressable } from '../../../../platform/Pressable'
import { color, look } from '../../../../styles'
import { copyText } from '../../../../utils/contact'
import { SW } from '../../../../utils/ScreenUtils'
import { int, listOf } from '../../../../utils/values'
import { Distribution, errandStepOf, OrderStatus, type GoodsOrderRecord } from '../GoodsOrderRecord'
import { BlockRow, OrderBlock } from './OrderBlock'

interface Props {
  content: Partial<GoodsOrderRecord>
}

/** The tracking that fits the order's way; nothing where there is none. */
export function OrderTracking({ content }: Props) {
  const { courier_number, logistics, delivery_list } = content
  const isTraced = int(content.order_status) !== OrderStatus.toUse
  switch (int(content.distribution_type)) {
    case Distribution.express: {
      const hasTrace = listOf(logistics).length > 0
      if (!hasTrace && courier_number)
        return (
          <OrderBlock title="配送信息">
            <Pressable role="button" onPress={() => copyText(courier_number)}>
              <BlockRow label="快递单号：" value={courier_number} />
            </Pressable>
          </OrderBlock>
        )
      return isTraced && hasTrace && <Trace info={content} logistics={logistics} />
    }
    case Distribution.errand:
      return <OrderDeliveryBlock status={errandStepOf(content)} />
    case Distribution.byShop:
      return isTraced && listOf(delivery_list).length > 0 && <Trace logistics={delivery_list} />
  }
}

const Trace: typeof DeliveryInfoBlock = (props) => (
  <OrderBlock>
    <DeliveryInfoBlock {...props} />
  </OrderBlock>
)

const ERRAND_STEPS = ['待接单', '待取货', '待送达', '已送达']

const OrderDeliveryBlock = ({ status = -1 }) => (
  <OrderBlock title="配送信息">
    <View role="list" style={styles.steps}>
      {ERRAND_STEPS.map((name, place) => {
        const isReached = place <= status
        const tint = isReached ? color.themeColor : '#CACACA'
        return (
          <View key={name} role="listitem" style={styles.step}>
            <View style={[styles.ring, { borderColor: tint }]}>
              <View style={[styles.dot, { backgroundColor: tint }]} />
            </View>
            <Text style={isReached ? look.secondary : look.hint}>{name}</Text>
            {place < ERRAND_STEPS.length - 1 && (
              <Text aria-hidden style={[look.hint, styles.dashes, { color: tint }]}>
                {' - - - - '}
              </Text>
            )}
          </View>
        )
      })}
    </View>
  </OrderBlock>
)

const RING = SW(36)

const styles = StyleSheet.create({
  steps: { flexDirection: 'row', paddingVertical: SW(16) },
  step: { flex: 1, alignItems: 'center', gap: SW(14) },
  ring: {
    alignItems: 'center',
    justifyContent: 'center',
    width: RING,
    height: RING,
    borderRadius: RING,
    borderWidth: 1,
  },
  dot: { width: RING / 2, height: RING / 2, borderRadius: RING },
  dashes: { position: 'absolute', left: '50%', width: '100%', textAlign: 'center', lineHeight: RING },
})
