import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '@/i18n'
import { Pressable } from '@/platform/Pressable'
import { NavigationService } from '@/router/NavigationService'
import { color, look } from '@/styles'
import { sizeWithin, ST, SW } from '@/utils/ScreenUtils'
import { isSum, type Id } from '@/utils/values'
import { Text } from '../basics/Text'
import { RoundButton } from '../buttons/RoundButton'
import { Icon, PageGround } from '../media/Picture'

/** What somebody has, in white words, above the log of how it came. */
export const WalletCard = ({ children }: { children: ReactNode }) => (
  <View style={styles.card}>
    <PageGround picture="/home/Mine/balanceBg.png" />
    {children}
  </View>
)

interface SumProps {
  title: string
  /** Nothing stands there until it is known. */
  amount?: Id
  /** Another sum that is written as large. */
  besides?: Id
  /** Its width in design units. */
  room?: number
  /** Where it leads, which an arrow tells. */
  open?(): void
}

/** A large sum under its name. It is never cut: one that is too long for its room grows smaller. */
export function WalletSum({ title, amount, besides = '', room = 270, open }: SumProps) {
  const longest = Math.max(`${amount}`.length, `${besides}`.length)
  const fontSize = sizeWithin(room - SIGN, longest, 60)
  return (
    <Pressable role={open && 'link'} disabled={!open} style={[styles.sum, { width: SW(room) }]} onPress={open}>
      <View style={styles.title}>
        <Text style={styles.words}>{title}</Text>
        {open && <Icon picture="/home/Mine/more.png" width={14} height={24} />}
      </View>
      <Text numberOfLines={1} style={[styles.amount, { fontSize }]}>
        {isSum(amount) ? (
          <>
            <Text style={{ fontSize: Math.min(ST(SIGN), fontSize) }}>￥</Text>
            {amount}
          </>
        ) : (
          '\u00a0'
        )}
      </Text>
    </Pressable>
  )
}

const SIGN = 32

/** What stands side by side on the card, or below each other where it is too long for that. */
export const WalletLine = ({ children }: { children: ReactNode }) => <View style={styles.line}>{children}</View>

/** The balance, and the way to withdraw it. */
export const Balance = (sum: Pick<SumProps, 'title' | 'amount'>) => (
  <WalletLine>
    <WalletSum {...sum} room={420} />
    <RoundButton
      title={t('Withdrawal')}
      btnWidth={SW(150)}
      backColor={color.white}
      textColor={color.themeColor}
      textSize={26}
      sure={() => NavigationService.navigate('Withdrawal')}
    />
  </WalletLine>
)

/** Underlined, at the card's upper right. */
export const WalletRules = ({ title, open }: { title: string; open(): void }) => (
  <Pressable role="link" hitSlop={SW(24)} style={styles.rules} onPress={open}>
    <Text style={[styles.words, styles.underlined]}>{title}</Text>
  </Pressable>
)

/** Between two sides of the card. */
export const WalletDivider = () => <View style={styles.divider} />

export const walletWords = { ...look.secondary, color: color.white }

const styles = StyleSheet.create({
  card: {
    justifyContent: 'center',
    gap: SW(20),
    minHeight: SW(290),
    margin: SW(30),
    marginBottom: SW(10),
    paddingHorizontal: SW(36),
    paddingVertical: SW(36),
    borderRadius: SW(16),
    overflow: 'hidden',
  },
  sum: { gap: SW(8) },
  title: { flexDirection: 'row', alignItems: 'center', gap: SW(8) },
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    gap: SW(10),
  },
  words: walletWords,
  amount: { lineHeight: ST(76), fontWeight: '700', color: color.white },
  rules: { position: 'absolute', top: SW(28), right: SW(36) },
  divider: { width: 1, alignSelf: 'stretch', marginVertical: SW(10), backgroundColor: 'rgba(255, 255, 255, 0.5)' },
  underlined: { textDecorationLine: 'underline' },
})
