import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Pressable } from '../../platform/Pressable'
import { color, look } from '../../styles'
import { SH, SW } from '../../utils/ScreenUtils'
import { Text } from '../basics/Text'
import { Icon } from '../media/Picture'

/** What a list can be narrowed by: `FilterHeading`s side by side. */
export const FilterBar = ({ children }: { children: ReactNode }) => (
  <View role="toolbar" style={styles.bar}>
    {children}
  </View>
)

interface HeadingProps {
  /** The condition, or what was chosen for it. */
  title: string
  /** Whether it narrows the list. */
  isActive: boolean
  onPress(): void
}

export const FilterHeading = ({ title, isActive, onPress }: HeadingProps) => (
  <Pressable
    role="button"
    aria-pressed={isActive}
    style={({ pressed }) => [styles.heading, pressed && styles.pressed]}
    onPress={() => onPress()}
  >
    <Text numberOfLines={1} style={[look.secondary, styles.title, isActive && styles.active]}>
      {title}
    </Text>
    <Icon picture="/moxBenefits/pullDown.png" width={16} height={12} />
  </Pressable>
)

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', height: SH(80), paddingHorizontal: SW(12), backgroundColor: color.white },
  // A long choice takes its room from the short ones, which stay whole.
  heading: {
    flexGrow: 1,
    flexShrink: 1,
    minWidth: SW(110),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SW(8),
    paddingHorizontal: SW(8),
  },
  pressed: { opacity: 0.5 },
  title: { flexShrink: 1, color: color.textGrayColor },
  active: { fontWeight: '700', color: color.themeColor },
})
