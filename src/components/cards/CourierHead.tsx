import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { int, type Id } from '@/utils/values'
import { Icon, Photo } from '../media/Picture'
import { Cut, Gap, Line } from './listing'

export interface Courier {
  user_pic?: string
  user_name?: string
  /** From 0 to 5. */
  evaluate_star?: Id
}

/** Who brings something, and how well that went so far. The children stand at the right. */
export const CourierHead = ({ courier, children }: { courier: Courier; children: ReactNode }) => (
  <Line>
    <Photo uri={courier.user_pic} style={styles.portrait} />
    <View style={styles.words}>
      <Cut style={look.cardTitle}>{courier.user_name}</Cut>
      <Stars count={int(courier.evaluate_star)} />
    </View>
    <Gap />
    {children}
  </Line>
)

/** Whole ones only. A courier without a score has none, not even empty ones. */
const Stars = ({ count }: { count: number }) => (
  <View role="img" aria-label={`评分${count || '暂无'}`} style={styles.stars}>
    {[1, 2, 3, 4, 5].map((place) => (
      <Icon key={place} picture={starOf(place, count)} width={32} />
    ))}
  </View>
)

const starOf = (place: number, count: number) =>
  Number.isNaN(count) ? undefined : `/MoxTakeDelivery/Index/${place <= count ? 'start' : 'emptyStart'}.png`

const styles = StyleSheet.create({
  portrait: { width: SW(80), height: SW(80), borderRadius: SW(40) },
  words: { flexShrink: 1, gap: SW(4) },
  stars: { flexDirection: 'row', gap: SW(6) },
})
