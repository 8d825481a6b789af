import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '@/i18n'
import { Pressable } from '@/platform/Pressable'
import { color, look } from '@/styles'
import { formatNum, lineOf, SH, ST, SW } from '@/utils/ScreenUtils'
import { int, type Id } from '@/utils/values'
import { Text } from '../basics/Text'

/** The foot of a detail that people comment on: the way to the `CommentInput`, where that is open, then buttons. */
export const CommentBar = ({ onWrite, children }: { onWrite?(): void; children: ReactNode }) => (
  <View role="toolbar" style={styles.bar}>
    {onWrite && (
      <Pressable role="button" hitSlop={SH(14)} style={styles.pill} onPress={onWrite}>
        <Text numberOfLines={1} style={look.hint}>
          {t('ISay')}...
        </Text>
      </Pressable>
    )}
    {children}
  </View>
)

/** Hangs a count on a button, unless it is 0. */
export const Counted = ({ count = 0, children }: { count?: Id; children: ReactNode }) => (
  <View>
    {children}
    {int(count) > 0 && (
      <View style={styles.corner}>
        <Text style={styles.badge}>{formatNum(count)}</Text>
      </View>
    )}
  </View>
)

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SW(52),
    height: SH(100),
    paddingHorizontal: SW(30),
    borderTopWidth: 1,
    borderColor: color.borderBottomColor,
    backgroundColor: color.white,
  },
  pill: {
    flex: 1,
    justifyContent: 'center',
    height: SH(64),
    paddingHorizontal: SW(30),
    borderRadius: SH(32),
    backgroundColor: color.inputBackground,
  },
  // Wider than the sign, or a long number would wrap.
  corner: {
    position: 'absolute',
    top: -SW(16),
    left: SW(26),
    width: SW(90),
    alignItems: 'flex-start',
    pointerEvents: 'none',
  },
  badge: {
    minWidth: SW(28),
    paddingHorizontal: SW(8),
    borderRadius: SW(14),
    overflow: 'hidden',
    fontSize: ST(18),
    lineHeight: lineOf(SW(28)),
    textAlign: 'center',
    color: color.white,
    backgroundColor: color.orange,
  },
})
