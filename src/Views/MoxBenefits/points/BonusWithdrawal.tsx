/*
 * Lets the user turn points into one of several cash amounts. One load tells what the points are
 * worth, another lists the amounts, and a press on the button runs `withdraw` through `act`.
 * Before paying out, `withdraw` asks the server anew whether WeChat is bound. After success or
 * failure both loads are repeated, so the page shows what is left.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { tellFailure } from '@/api/client/ApiClient'
import { BenefitsApi } from '@/api/BenefitsApi'
import { FailedView } from '@/components/basics/EmptyView'
import { Page } from '@/components/basics/Page'
import { SectionTitle } from '@/components/basics/SectionTitle'
import { Text } from '@/components/basics/Text'
import { GuardedButton } from '@/components/buttons/GuardedButton'
import { confirm } from '@/components/dialogs/confirm'
import { useAction } from '@/hooks/useAction'
import { useLoad, useRows } from '@/hooks/useLoad'
import { toast } from '@/platform/overlays'
import { Pressable } from '@/platform/Pressable'
import { NavigationService } from '@/router/NavigationService'
import { color, CommonStyles, look } from '@/styles'
import { SH, ST, SW } from '@/utils/ScreenUtils'
import { int, isSame, type Id } from '@/utils/values'

interface PointsWithdrawInfo {
  /** What the user's points are worth, in yuan. */
  change_money: Id
  /** So many points make one yuan. */
  change_integral_num: Id
  /** 2: no. */
  is_bind_wechat: Id
}

/**
 * The `id` is what gets sent when withdrawing; `money` is only displayed.
 */
interface WithdrawAmount {
  id: Id
  money: Id
}

const { navigate } = NavigationService

/** Turns points into cash, which goes to the user's WeChat. */
export default function BonusWithdrawal() {
  const worth = useLoad(() => BenefitsApi.withdrawMoneyDetail<PointsWithdrawInfo>(), [], { onReturn: true })
  const amounts = useRows(() => BenefitsApi.integralMoneyList<WithdrawAmount[]>(), [], { onReturn: true })
  // Holds the id rather than the entry, because a reload brings new objects and an old one would
  // no longer match.
  const [choice, choose] = useState<Id>()
  // Falls back to the first amount, so one is chosen without a press. With ids 1, 2 and 3 and
  // choice 2, the second is chosen; if a reload drops it, the first takes over. Undefined only
  // when the list is empty.
  const chosen = amounts.data.find(({ id }) => isSame(id, choice)) ?? amounts.data[0]
  const act = useAction()

  // Both parts belong together, as a withdrawal can change the worth as well as the amounts on
  // offer.
  function reload() {
    worth.reload()
    amounts.reload()
  }

  // The checks run in order: a refused answer is returned as it is, an answer without data is told
  // as a failure, and then binding and choice are tested. The request that moves money comes last,
  // so none of the earlier exits spends points.
  async function withdraw() {
    // Fetched again instead of using `worth`, which may be older than a binding made or undone
    // since, or may have failed to load.
    const info = await BenefitsApi.withdrawMoneyDetail<PointsWithdrawInfo | null>()
    if (info.code !== 200) return info
    if (!info.data) return tellFailure()
    // Ends here even if the user agrees to bind WeChat. After coming back they have to press the
    // button again.
    if (int(info.data.is_bind_wechat) === 2) {
      if (await confirm('未绑定微信，是否前往个人中心绑定', TO_WECHAT)) navigate('SettingPage')
      return
    }
    if (!chosen) return toast('请选择提现金额')
    return BenefitsApi.integralWithdraw({ money_id: chosen.id })
  }
  // Success clears the choice, which puts the first amount back in place. Failure leaves the
  // choice as it was, so the user can try again.
  const press = () =>
    act(
      withdraw,
      ({ msg }) => {
        toast(msg)
        choose(undefined)
        reload()
      },
      (answer) => {
        tellFailure(answer)
        reload() // the points may be gone all the same
      },
    )

  // The default stands in only while the value is missing, so the large figure is not blank during
  // loading.
  const { change_money = '0', change_integral_num } = worth.data
  // Only a failed list of amounts replaces the page; while loading it counts as ready, so the
  // worth can show earlier. `reload` comes after the spread so that a retry renews both parts. A
  // failed worth just swaps its own block for a small retry and leaves the amounts usable. The
  // hint about having no amounts waits for the real state, or it would flash up during loading.
  return (
    <View style={CommonStyles.container}>
      <Page {...amounts} state={amounts.state === 'failed' ? 'failed' : 'ready'} reload={reload}>
        {worth.state === 'failed' ? (
          <FailedView isSmall retry={worth.reload} refusal={worth.refusal} style={styles.worth} />
        ) : (
          <View style={styles.worth}>
            <Text style={look.body}>可领取</Text>
            <Text style={styles.money}>
              {change_money}
              <Text style={look.body}> 元</Text>
            </Text>
            <Text style={look.hint}>兑换比例：{change_integral_num}积分=1元</Text>
          </View>
        )}
        <SectionTitle leftTitle="现金明细" />
        {amounts.state === 'ready' && !chosen && <Text style={[look.hint, styles.none]}>暂无可提现金额</Text>}
        <View role="radiogroup" style={styles.amounts}>
          {amounts.data.map((amount) => (
            <Amount key={amount.id} {...amount} isChosen={amount === chosen} onPress={() => choose(amount.id)} />
          ))}
        </View>
      </Page>
      <View style={styles.foot}>
        <GuardedButton title="立即领取" uploadTo={press} />
        <Text role="link" style={[look.hint, styles.rules]} onPress={() => navigate('NoticeEntry', { comeType: 12 })}>
          规则说明
        </Text>
      </View>
    </View>
  )
}

/**
 * Declared below its use, which works because `withdraw` reads it only when the button is pressed.
 */
const TO_WECHAT = { name: '温馨提示', cancleText: '否', sureText: '是' }

/**
 * One option of the radio group. `isChosen` comes from comparing objects, so exactly the entry
 * picked as `chosen` is marked.
 */
const Amount = ({ money, isChosen, onPress }: { money: Id; isChosen: boolean; onPress(): void }) => (
  <Pressable role="radio" aria-checked={isChosen} style={[styles.amount, isChosen && styles.chosen]} onPress={onPress}>
    <Text numberOfLines={1} style={[look.heading, isChosen && styles.chosenMoney]}>
      {money} 元
    </Text>
  </Pressable>
)

/**
 * Three amounts fit in a row: 3 × 31% plus 2 gaps of 3.4% make 99.8%. A slightly wider basis or
 * gap would go past 100% and wrap the third one. The border is there before an amount is chosen,
 * in the colour of its ground, so choosing one does not shift the layout.
 */
const styles = StyleSheet.create({
  worth: { alignItems: 'center', gap: SW(12), paddingVertical: SW(60) },
  money: { fontSize: ST(88), fontWeight: '700', color: color.orange },
  amounts: { flexDirection: 'row', flexWrap: 'wrap', rowGap: SW(20), columnGap: '3.4%', paddingHorizontal: SW(30) },
  none: { paddingHorizontal: SW(30) },
  amount: {
    flexBasis: '31%',
    alignItems: 'center',
    justifyContent: 'center',
    height: SH(100),
    borderWidth: 1,
    borderRadius: SW(16),
    borderColor: color.inputBackground,
    backgroundColor: color.inputBackground,
  },
  chosen: { borderColor: color.themeColor, backgroundColor: '#E8FAFC' },
  chosenMoney: { color: color.themeColor },
  foot: { alignItems: 'center', gap: SH(12), paddingVertical: SH(24) },
  rules: { padding: SW(16), textDecorationLine: 'underline' },
})
