/*
 * Asks for an amount, places an order for it and has it paid, all within one dialog that answers a
 * boolean. A fixed amount and a typed one both go through `reward`, which hands payOrder a
 * function for placing the order. `isPaying` ties the steps together: `order` sets it, the end of
 * the payment clears it, and `close` does nothing in between. `onEnd` is called with true after a
 * payment and with false on closing.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { LocalInformationApi } from '@/api/LocalInformationApi'
import { FailedView } from '@/components/basics/EmptyView'
import { Text } from '@/components/basics/Text'
import { CloseButton } from '@/components/buttons/PictureButton'
import { RoundButton } from '@/components/buttons/RoundButton'
import { ConfirmDialog } from '@/components/dialogs/ConfirmDialog'
import { PriceField } from '@/components/forms/PriceField'
import { useOrderPayment } from '@/components/payment/useOrderPayment'
import { present } from '@/hooks/present'
import { useAction } from '@/hooks/useAction'
import { useRows } from '@/hooks/useLoad'
import { t } from '@/i18n'
import { toast } from '@/platform/overlays'
import { Pressable } from '@/platform/Pressable'
import { color, look } from '@/styles'
import { ModuleType } from '@/utils/numberings'
import { SH, SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'

/** Within a deed: offers to give the author of an article some money. Ends with whether it was paid. */
export const askReward = (news_id: Id) =>
  present<boolean>((answer) => <RewardDialog news_id={news_id} onEnd={answer} />, false)

function RewardDialog({ news_id, onEnd }: { news_id: Id; onEnd(isPaid: boolean): void }) {
  // The amounts are mapped below whatever the state is, so `data` has to be a list while loading
  // and after a failure too. After a failure a retry is shown with them.
  const amounts = useRows(() => LocalInformationApi.rewardMoneyList<{ reward_money: Id }[]>(), [])
  const [isOther, setIsOther] = useState(false)
  const [typed, setTyped] = useState('')
  const [isPaying, setIsPaying] = useState(false)
  const act = useAction()
  const payOrder = useOrderPayment()

  // Works in two steps: the amount is fixed first, and the way to pay comes with the second call,
  // which payOrder makes. Until then no order is sent to the server.
  const order = (reward_money: Id) => (pay_type: number) => {
    // Set here rather than at the start of `reward`, so the dialog can still be closed as long as
    // no order has been sent.
    setIsPaying(true)
    return LocalInformationApi.addReward({ news_id, reward_money, pay_type, source: 1 })
  }
  const reward = (amount: Id) =>
    act(async () => {
      // `order_id` is the id of the article, since the order itself is placed only later, by the
      // function passed as `order`.
      const due = { line: ModuleType.news, order_id: news_id, part: 'reward', canRepeat: true }
      const paying = payOrder({ ...due, amount, order: order(amount), alipay: true })
      // `finally` clears the flag for each outcome, an error included, and then passes the outcome
      // on. Were it cleared only after success, a failed payment would leave a dialog that cannot
      // be closed.
      const end = await paying.finally(() => setIsPaying(false))
      // With any other end the dialog stays open without an answer, so the reader can pick an
      // amount again or close it.
      if (end !== 'paid') return
      toast('打赏成功~')
      onEnd(true)
    })
  // Serves both the confirm button and the keyboard's submit key. An empty field brings a message
  // and no order. Otherwise the text goes on as typed, so `'5'` is sent as a string.
  const rewardTyped = () => (typed ? reward(typed) : toast('请输入打赏金额'))
  /** Not while an order is out: whether it was paid is to be heard here. */
  const close = () => isPaying || onEnd(false)

  return (
    <ConfirmDialog
      modalVisible
      name={t('likeIt')}
      customMsg
      hideCancelBtn
      hideSureBtn
      clickCancel={close}
      boxWidth={SW(638)}
    >
      <CloseButton onPress={close} />
      {isOther ? (
        <View style={styles.typing}>
          <Text style={look.heading}>¥</Text>
          <PriceField
            autoFocus
            placeholder="请输入打赏金额"
            maxLength={18}
            value={typed}
            style={styles.field}
            onChangeText={setTyped}
            onSubmitEditing={rewardTyped}
          />
          <RoundButton title="确认" btnWidth={SW(128)} textSize={28} sure={rewardTyped} />
        </View>
      ) : (
        <View style={styles.amounts}>
          {amounts.state === 'failed' && <FailedView isSmall retry={amounts.reload} />}
          {amounts.data.map(({ reward_money }) => (
            <Pressable key={reward_money} role="button" style={styles.amount} onPress={() => reward(reward_money)}>
              <Text numberOfLines={1} style={styles.sum}>
                ¥{reward_money}
              </Text>
            </Pressable>
          ))}
        </View>
      )}
      <Text
        role="button"
        style={[look.link, styles.other]}
        onPress={() => {
          setIsOther(!isOther)
          // Clears the amount on each switch, so the field is empty when it is opened again.
          setTyped('')
        }}
      >
        {t(isOther ? 'fixedMount' : 'otherMount')}
      </Text>
    </ConfirmDialog>
  )
}

/**
 * The least height is two rows of 72 and the gap between them, which keeps the dialog from growing
 * when up to two rows arrive. A basis of 30% is meant for three amounts in a row: they take 90%
 * and leave 10% for the two gaps.
 */
const styles = StyleSheet.create({
  amounts: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: SW(20),
    minHeight: SH(72) * 2 + SW(20),
  },
  amount: {
    flexBasis: '30%',
    alignItems: 'center',
    justifyContent: 'center',
    height: SH(72),
    paddingHorizontal: SW(8),
    borderWidth: 1,
    borderRadius: SW(12),
    borderColor: color.orange,
  },
  sum: { ...StyleSheet.flatten(look.heading), color: color.orange },
  typing: { flexDirection: 'row', alignItems: 'center', gap: SW(16) },
  field: { height: SH(72), paddingHorizontal: SW(24), borderRadius: SW(16), backgroundColor: color.inputBackground },
  other: { alignSelf: 'center', marginTop: SH(20), marginBottom: -SH(16), padding: SW(12) },
})
