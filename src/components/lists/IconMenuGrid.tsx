import { StyleSheet, View } from 'react-native'
import { Pressable } from '../../platform/Pressable'
import { look } from '../../styles'
import { SW } from '../../utils/ScreenUtils'
import { Text } from '../basics/Text'
import { Icon } from '../media/Picture'

export interface MenuEntry {
  title: string
  icon: string
  /** Of the icon, in design units. */
  imgWidth: number
  imgHeight: number
  /** False hides the entry. */
  isShow?: boolean
  onPress(): void
}

/** The menu of a user centre, four entries a row. */
export const IconMenuGrid = ({ managerList }: { managerList: MenuEntry[] }) => (
  <View style={styles.grid}>
    {managerList
      .filter(({ isShow = true }) => isShow)
      .map(({ title, icon, imgWidth, imgHeight, onPress }) => (
        <Pressable
          key={title}
          role="link"
          style={({ pressed }) => [styles.entry, pressed && styles.pressed]}
          onPress={() => onPress()}
        >
          <View style={styles.icon}>
            <Icon picture={icon} width={imgWidth} height={imgHeight} />
          </View>
          <Text numberOfLines={1} style={look.secondary}>
            {title}
          </Text>
        </Pressable>
      ))}
  </View>
)

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  entry: { width: '25%', alignItems: 'center', gap: SW(20), paddingVertical: SW(30) },
  // Icons differ in height, and their titles must stand on one line.
  icon: { height: SW(64), justifyContent: 'center' },
  pressed: { opacity: 0.6 },
})
