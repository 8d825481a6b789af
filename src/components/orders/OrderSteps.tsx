import { StyleSheet, View } from 'react-native'
import { color, look } from '@/styles'
import { lineOf, SW } from '@/utils/ScreenUtils'
import { Text } from '../basics/Text'
import { OrderBlock } from './OrderBlock'

interface Props {
  names: string[]
  /** The last one that is reached, from 0. */
  step?: number
}

/** How far an order has come on its way. */
export const OrderSteps = ({ names, step = -1 }: Props) => (
  <OrderBlock title="配送信息">
    <View role="list" style={styles.steps}>
      {names.map((name, place) => {
        const isReached = place <= step
        const tint = isReached ? color.themeColor : '#CACACA'
        return (
          <View key={name} role="listitem" style={styles.step}>
            <View style={[styles.ring, { borderColor: tint }]}>
              <View style={[styles.dot, { backgroundColor: tint }]} />
            </View>
            <Text style={isReached ? look.secondary : look.hint}>{name}</Text>
            {place < names.length - 1 && (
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
  dashes: { position: 'absolute', left: '50%', width: '100%', textAlign: 'center', lineHeight: lineOf(RING) },
})
