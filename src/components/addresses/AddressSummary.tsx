import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Pressable } from '@/platform/Pressable'
import { look } from '@/styles'
import { lineOf, ST, SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import { Text } from '../basics/Text'
import { Icon } from '../media/Picture'

interface Props {
  /** The sign before it. */
  picture: string
  /** Name and phone, or that there is no address yet. */
  who: (Id | undefined)[]
  where?: string
  /** The most that `where` may take. */
  lines?: number
  /** Its `AddressLink`, and what else stands below. */
  children?: ReactNode
}

/** The address of an order, as a checkout shows it. */
export const AddressSummary = ({ picture, who, where, lines, children }: Props) => (
  <View style={styles.address}>
    <Icon picture={picture} width={48} />
    <View style={styles.words}>
      <Text style={[look.heading, styles.who]}>{who.join('  ')}</Text>
      {!!where && (
        <Text numberOfLines={lines} style={[look.secondary, styles.where]}>
          {where}
        </Text>
      )}
      {children}
    </View>
  </View>
)

export const AddressLink = ({ title, picture, onPress }: { title: string; picture?: string; onPress(): void }) => (
  <Pressable role="button" hitSlop={SW(26)} style={styles.link} onPress={onPress}>
    {picture && <Icon picture={picture} width={32} />}
    <Text style={look.link}>{title}</Text>
  </Pressable>
)

const styles = StyleSheet.create({
  address: { flexDirection: 'row', gap: SW(20), padding: SW(28) },
  words: { flex: 1, gap: SW(12) },
  who: { lineHeight: lineOf(SW(48)) },
  where: { lineHeight: ST(34) },
  link: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: SW(8) },
})
