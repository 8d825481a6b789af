/*
 * Draws an account as one line with a round picture, a name with its badge, some words below and,
 * if given, a button at the end. The button lies beside the pressable part and not within it, so
 * that pressing it does not open the account as well. `AccountPlaceholder` holds the place of such
 * a line while the account is loading.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { ImgContent, Paragraph } from '@/components/basics/Placeholders'
import { Text } from '@/components/basics/Text'
import { Icon, Photo } from '@/components/media/Picture'
import { Pressable } from '@/platform/Pressable'
import { look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'

interface Props {
  picture?: string
  /**
   * Also what a screen reader says for the line. Without a name the badge is left out, so it never
   * stands alone.
   */
  name?: string
  /** The words below the name. */
  children?: ReactNode
  /** Opposite the name. */
  button?: ReactNode
  style?: StyleProp<ViewStyle>
  /**
   * Its presence makes the line a link. Without it the pressable is disabled and has no role, as
   * on the account's own page.
   */
  onPress?(): void
}

/** The account by which an authority publishes. */
export const AccountRow = ({ picture, name, button, style, children, onPress }: Props) => (
  <View style={[styles.line, styles.row, style]}>
    <Pressable
      role={onPress && 'link'}
      aria-label={name}
      disabled={!onPress}
      style={[styles.line, styles.account]}
      onPress={onPress}
    >
      <Photo uri={picture} style={styles.picture} />
      <View style={styles.texts}>
        <View style={styles.line}>
          <Text numberOfLines={2} style={[look.heading, styles.name]}>
            {name}
          </Text>
          {!!name && <Icon picture="/LocalInformation/cert.png" width={72} height={28} aria-label="已认证" />}
        </View>
        <Text style={look.hint}>{children}</Text>
      </View>
    </Pressable>
    {button}
  </View>
)

/**
 * The circle of 100 with a radius of 50 repeats `picture`, and the styles of the line are shared
 * with the real one. Change the measures in both, or the content moves when the account arrives.
 */
export const AccountPlaceholder = () => (
  <View style={[styles.line, styles.row]}>
    <ImgContent width={100} height={100} radius={50} />
    <View style={styles.texts}>
      <Paragraph widths={[60, 30]} />
    </View>
    <ImgContent width={130} height={48} radius={24} />
  </View>
)

/**
 * In a style array the later entry wins: `row` and `account` replace the gap of 14 from `line` by
 * 20, while name and badge, which use `line` alone, keep 14.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: SW(14) },
  row: { padding: SW(30), gap: SW(20) },
  account: { flex: 1, gap: SW(20) },
  picture: { width: SW(100), height: SW(100), borderRadius: SW(50) },
  texts: { flex: 1, gap: SW(8) },
  name: { flexShrink: 1 },
})
