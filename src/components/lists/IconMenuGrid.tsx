import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Pressable } from '@/platform/Pressable'
import { color, look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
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

interface Props {
  managerList: MenuEntry[]
  /** So many entries stand in a row. */
  columns?: number
}

/** The menu of a user centre. */
export const IconMenuGrid = ({ managerList, columns = 4 }: Props) => (
  <View style={styles.grid}>
    {managerList
      .filter(({ isShow = true }) => isShow)
      .map(({ title, icon, imgWidth, imgHeight, onPress }) => (
        <Pressable
          key={title}
          role="link"
          style={({ pressed }) => [styles.entry, { width: `${100 / columns}%` }, pressed && styles.pressed]}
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

/** The same on a card, under its heading. */
export const MenuCard = ({ title, children, ...menu }: Props & { title: string; children?: ReactNode }) => (
  <View style={styles.card}>
    <Text role="heading" style={[look.cardTitle, styles.title]}>
      {title}
    </Text>
    <IconMenuGrid {...menu} />
    {children}
  </View>
)

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  entry: { alignItems: 'center', gap: SW(20), paddingVertical: SW(30) },
  // Icons differ in height, and their titles must stand on one line.
  icon: { height: SW(64), justifyContent: 'center' },
  pressed: { opacity: 0.6 },
  card: { borderRadius: SW(16), backgroundColor: color.white },
  title: { paddingTop: SW(26), paddingHorizontal: SW(24) },
})
