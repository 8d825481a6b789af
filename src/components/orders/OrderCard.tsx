import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Pressable } from '@/platform/Pressable'
import { color, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { Text } from '../basics/Text'
import { Cut, Gap, Line } from '../cards/listing'
import { Icon } from '../media/Picture'

interface Props {
  /** What tells the order from the others, at the left of its state. */
  heading: ReactNode
  state?: string
  /** Somebody still has something to do. */
  isRunning?: boolean
  children: ReactNode
}

/** An order in a list. It ends in its `OrderButtons`. */
export const OrderCard = ({ heading, state, isRunning, children }: Props) => (
  <View role="article" style={styles.card}>
    <Line style={styles.head}>
      {heading}
      <Gap />
      <Text style={[look.secondary, styles.state, isRunning && styles.running]}>{state}</Text>
    </Line>
    {children}
  </View>
)

/** The heading of an order that one shop has: a way to its page. */
export const ShopHeading = ({ name, open }: { name?: string; open(): void }) => (
  <Pressable role="link" style={styles.shop} onPress={open}>
    <Icon picture="/LocalECommerce/user/myShop.png" width={34} />
    <Cut style={look.cardTitle}>{name}</Cut>
    <Icon picture="/LocalECommerce/home/more_2.png" width={12} height={22} />
  </Pressable>
)

const styles = StyleSheet.create({
  shop: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: SW(12), height: '100%' },
  card: {
    marginHorizontal: SW(30),
    marginTop: SW(20),
    paddingHorizontal: SW(24),
    paddingBottom: SW(24),
    borderRadius: SW(16),
    backgroundColor: color.white,
  },
  head: { height: SH(80) },
  state: { flexShrink: 0 },
  running: { color: color.orange },
})
