import { StyleSheet, View } from 'react-native'
import { CountBadge } from '@/components/basics/CountBadge'
import { Text } from '@/components/basics/Text'
import { Icon } from '@/components/media/Picture'
import { look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'

export interface TileContent {
  icon: string
  /** In design units. */
  iconStyle: { width: number; height: number }
  title: string
  num?: Id
}

/** An icon over its title, with a count at its corner. Its holder makes it tappable. */
export const MenuTile = ({ content: { icon, iconStyle, title, num } }: { content: TileContent }) => (
  <View style={styles.tile}>
    <View style={styles.icon}>
      <Icon picture={icon} {...iconStyle} />
      <CountBadge count={num} style={styles.badge} />
    </View>
    <Text style={look.secondary}>{title}</Text>
  </View>
)

const styles = StyleSheet.create({
  tile: { alignItems: 'center', gap: SW(20) },
  // Icons differ in height, and their titles must stand on one line.
  icon: { minHeight: SW(60), justifyContent: 'center' },
  badge: { position: 'absolute', top: SW(-16), right: SW(-16) },
})
