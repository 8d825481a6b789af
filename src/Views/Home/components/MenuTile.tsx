import { StyleSheet, View } from 'react-native'
import { Text } from '../../../components/basics/Text'
import { Icon } from '../../../components/media/Picture'
import { color, look } from '../../../styles'
import { lineOf, ST, SW } from '../../../utils/ScreenUtils'
import { int, type Id } from '../../../utils/values'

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
      {int(num) > 0 && <Text style={styles.badge}>{num}</Text>}
    </View>
    <Text style={look.secondary}>{title}</Text>
  </View>
)

const BADGE = SW(40)

const styles = StyleSheet.create({
  tile: { alignItems: 'center', gap: SW(20) },
  // Icons differ in height, and their titles must stand on one line.
  icon: { minHeight: SW(60), justifyContent: 'center' },
  badge: {
    position: 'absolute',
    top: -BADGE / 2,
    right: -BADGE / 2,
    minWidth: BADGE,
    borderRadius: BADGE / 2,
    overflow: 'hidden',
    backgroundColor: color.littleRed,
    color: color.white,
    fontSize: ST(20),
    lineHeight: lineOf(BADGE),
    textAlign: 'center',
  },
})
