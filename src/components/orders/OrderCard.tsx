import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { color, look } from '../../styles'
import { SH, SW } from '../../utils/ScreenUtils'
import { Text } from '../basics/Text'
import { Gap, Line } from '../cards/listing'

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

const styles = StyleSheet.create({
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
