import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { OutlinedPill } from '@/components/buttons/small'
import { card, Cut, Line } from '@/components/cards/listing'
import { Photo } from '@/components/media/Picture'
import { look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'

interface Props {
  picture?: string
  name?: string
  /** Beside the name. */
  state?: ReactNode
  /** Opens what they have earned the user. */
  seeProfit?(): void
  /** Below the name. */
  children?: ReactNode
}

/** Somebody whose deeds earn the user something, in a `CardList`. */
export const EarnerRow = ({ picture, name, state, seeProfit, children }: Props) => (
  <View style={styles.row}>
    <Photo uri={picture} style={styles.face} />
    <View style={card.beside}>
      <Line>
        <Cut style={look.cardTitle}>{name}</Cut>
        {state}
      </Line>
      {children}
    </View>
    {seeProfit && <OutlinedPill title="查看收益" onPress={seeProfit} />}
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SW(20) },
  face: { width: SW(96), height: SW(96), borderRadius: SW(48) },
})
