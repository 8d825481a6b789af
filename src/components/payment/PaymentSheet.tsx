import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '@/i18n'
import { Pressable } from '@/platform/Pressable'
import { color, look } from '@/styles'
import { PayType } from '@/utils/numberings'
import { SH, ST, SW } from '@/utils/ScreenUtils'
import { Text } from '../basics/Text'
import { BottomSheet } from '../dialogs/BottomSheet'
import { Icon } from '../media/Picture'

interface Props {
  payModal: boolean
  /** In yuan. */
  paymentMoney?: number | string
  showFriendPay?: boolean
  /** With the chosen `PayType`. */
  payNow(type: number): void
  closePayment(): void
}

const WECHAT = { type: PayType.wechat, name: '微信支付', icon: '/common/wxPay.png' }
const FRIEND = { type: PayType.friend, name: '朋友代付', icon: '/common/friendPay.png' }

const GUARD_MS = 1000

/** In its shortest form. A sum of prices can come as 0.30000000000000004. */
const yuan = (money: unknown) => Number((parseFloat(String(money)) || 0).toFixed(2))

/** Shows what is to be paid and asks how. Screens get it through `useOrderPayment`. */
export function PaymentSheet({ payModal, paymentMoney, showFriendPay, payNow, closePayment }: Props) {
  const methods = showFriendPay ? [WECHAT, FRIEND] : [WECHAT]
  const [tapped, setTapped] = useState<number>()
  const chosen = methods.find(({ type }) => type === tapped) ?? WECHAT
  const isGuarded = useRef(false)
  if (!payModal) return null

  // Not the guard that all `GuardedButton`s share: one of them may just have opened the sheet.
  function press() {
    if (isGuarded.current) return
    isGuarded.current = true
    setTimeout(() => (isGuarded.current = false), GUARD_MS)
    payNow(chosen.type)
  }

  return (
    <BottomSheet opacity={0.6} onBack={closePayment} onOutside={closePayment} style={styles.sheet}>
      <Text role="heading" style={[look.heading, styles.title]}>
        {t('payDetial')}
      </Text>
      <Text numberOfLines={1} style={styles.amount}>
        <Text style={styles.currency}>¥</Text>
        {yuan(paymentMoney)}
      </Text>
      <View role="radiogroup" style={styles.methods}>
        {methods.map(({ type, name, icon }) => (
          <Pressable
            key={type}
            role="radio"
            aria-checked={type === chosen.type}
            style={styles.method}
            onPress={() => setTapped(type)}
          >
            <Icon picture={icon} width={50} height={42} />
            <Text style={[look.body, styles.name]}>{name}</Text>
            <Icon picture={type === chosen.type ? '/common/selected.png' : '/common/unselect.png'} width={40} />
          </Pressable>
        ))}
      </View>
      <Pressable role="button" style={({ pressed }) => [styles.button, pressed && styles.pressed]} onPress={press}>
        <Text style={[look.heading, styles.label]}>{t('payNow')}</Text>
      </Pressable>
    </BottomSheet>
  )
}

const styles = StyleSheet.create({
  sheet: { paddingHorizontal: SW(30) },
  title: { marginTop: SW(42), textAlign: 'center' },
  amount: {
    marginVertical: SW(42),
    textAlign: 'center',
    fontSize: ST(76),
    fontWeight: '700',
    color: color.textGrayColor,
  },
  currency: { fontSize: ST(40), fontWeight: '700', color: color.textGrayColor },
  methods: { gap: SW(16) },
  method: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SW(24),
    height: SH(96),
    paddingHorizontal: SW(28),
    borderRadius: SW(16),
    backgroundColor: color.inputBackground,
  },
  name: { flex: 1, fontSize: ST(30) },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    height: SH(78),
    marginVertical: SW(60),
    borderRadius: SH(78),
    backgroundColor: color.themeColor,
    shadowColor: color.themeColor,
    shadowOffset: { width: 0, height: SW(12) },
    shadowOpacity: 0.3,
    shadowRadius: SW(28),
  },
  pressed: { opacity: 0.7 },
  label: { color: color.white, letterSpacing: SW(2) },
})
