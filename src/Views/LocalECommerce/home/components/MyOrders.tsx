import { StyleSheet, View } from 'react-native'
import { GoodsApi } from '../../../../api/GoodsApi'
import { Text } from '../../../../components/basics/Text'
import { Icon } from '../../../../components/media/Picture'
import { useLoad } from '../../../../hooks/useLoad'
import { t } from '../../../../i18n'
import { Pressable } from '../../../../platform/Pressable'
import { NavigationService } from '../../../../router/NavigationService'
import { color, CommonStyles, look } from '../../../../styles'
import { SW } from '../../../../utils/ScreenUtils'
import type { Id } from '../../../../utils/values'

const { navigate } = NavigationService
const BUYER = 1
const orders = (type: number) => () => navigate('LocalECommerceMyOrder', { type })

/** A state's `name` is that of its text and of its picture, its `id` that of its count. */
const STATES = [
  { id: 1, name: 'toBePaid', open: orders(1) },
  { id: 2, name: 'toBeDelivered', open: orders(2) },
  { id: 3, name: 'delivered', open: orders(3) },
  { id: 5, name: 'toBeEvaluated', open: orders(5) },
  { id: 7, name: 'services', open: () => navigate('LocalECommerceAfterSale', { type: 0, userStatus: BUYER }) },
] as const

type Counts = Record<number, { total_num?: Id } | undefined>

/** The buyer's orders by state, with how many wait in each. */
export function MyOrders() {
  // The whole answer's data, since counts by number may come as a list too.
  const counts = useLoad(() => GoodsApi.getOrderNumInfo<Counts>({ type: BUYER }), [], { onReturn: true }).beside.data
  return (
    <>
      <Pressable role="link" style={styles.heading} onPress={orders(0)}>
        <Text style={[look.cardTitle, styles.title]}>我的订单</Text>
        <Text style={look.hint}>全部订单</Text>
        <Icon picture="/moxBenefits/more.png" width={15} height={25} />
      </Pressable>
      <View style={styles.states}>
        {STATES.map(({ id, name, open }) => {
          const count = Number(counts?.[id]?.total_num)
          return (
            <Pressable key={id} role="link" style={styles.state} onPress={open}>
              <Icon picture={`/LocalECommerce/user/${name}.png`} width={52} height={46} />
              <Text style={look.secondary}>{t(name)}</Text>
              {count > 0 && <Text style={[CommonStyles.TextTenFontI, styles.count]}>{count}</Text>}
            </Pressable>
          )
        })}
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', gap: SW(8), height: SW(88), paddingHorizontal: SW(30) },
  title: { flex: 1 },
  states: { flexDirection: 'row' },
  state: { flex: 1, alignItems: 'center', gap: SW(14), paddingTop: SW(20), paddingBottom: SW(30) },
  count: {
    position: 'absolute',
    top: SW(4),
    right: '18%', // a long count grows inwards, or the card would cut the last one off
    minWidth: SW(30),
    paddingHorizontal: SW(8),
    borderRadius: SW(15),
    overflow: 'hidden',
    backgroundColor: color.littleRed,
    lineHeight: SW(30),
    textAlign: 'center',
  },
})
