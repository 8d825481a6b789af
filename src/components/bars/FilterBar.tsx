import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Pressable } from '@/platform/Pressable'
import { color, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { Text } from '../basics/Text'
import { Icon } from '../media/Picture'

/** What a list can be narrowed by: `FilterHeading`s side by side. */
export const FilterBar = ({ role = 'toolbar', children }: { role?: 'toolbar' | 'tablist'; children: ReactNode }) => (
  <View role={role} style={styles.bar}>
    {children}
  </View>
)

interface HeadingProps {
  /** The condition, or what was chosen for it. */
  title: string
  /** Whether it narrows the list. */
  isActive: boolean
  role?: 'button' | 'tab'
  /** After the title. */
  sign?: ReactNode
  onPress(): void
}

/** It leads to choices, or with `isUp` closes them. */
export const ChoiceArrow = ({ isUp }: { isUp?: boolean }) => (
  <Icon picture="/moxBenefits/pullDown.png" width={16} height={12} style={isUp && styles.up} />
)

export const FilterHeading = ({ title, isActive, role = 'button', sign = <ChoiceArrow />, onPress }: HeadingProps) => (
  <Pressable
    role={role}
    {...{ [role === 'tab' ? 'aria-selected' : 'aria-pressed']: isActive }}
    style={({ pressed }) => [styles.heading, isActive && styles.yielding, pressed && styles.pressed]}
    onPress={() => onPress()}
  >
    <Text numberOfLines={1} style={[look.secondary, styles.title, isActive && styles.active]}>
      {title}
    </Text>
    {sign}
  </Pressable>
)

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', height: SH(80), paddingHorizontal: SW(12), backgroundColor: color.white },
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
  yielding: { flexShrink: 100 }, // a long choice is cut, and the headings beside it stay whole
  pressed: { opacity: 0.5 },
  title: { flexShrink: 1, color: color.textGrayColor },
  up: { transform: [{ rotate: '180deg' }] },
  active: { fontWeight: '700', color: color.themeColor },
})
