import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { answerOf, isLost, tellFailure } from '@/api/client/ApiClient'
import type { Answer } from '@/api/client/operation'
import { CommonApi } from '@/api/CommonApi'
import { HomeApi } from '@/api/HomeApi'
import { Page } from '@/components/basics/Page'
import { FormPlaceholder } from '@/components/basics/Placeholders'
import { Text } from '@/components/basics/Text'
import { GuardedButton } from '@/components/buttons/GuardedButton'
import { confirm } from '@/components/dialogs/confirm'
import { PriceField } from '@/components/forms/PriceField'
import { useAction } from '@/hooks/useAction'
import { useLoad } from '@/hooks/useLoad'
import { useKept } from '@/hooks/useScreen'
import { t } from '@/i18n'
import { alert, toast } from '@/platform/overlays'
import { NavigationService } from '@/router/NavigationService'
import { keepAsker } from '@/router/screens'
import { AppStore } from '@/store/AppStore'
import { color, CommonStyles, look } from '@/styles'
import { SH, ST, SW } from '@/utils/ScreenUtils'
import { isOne, type Id } from '@/utils/values'
import { bindWechat } from './bindWechat'

interface Wallet {
  withdrawal_balance: string
  is_bind_wx: Id
  wechat_name?: string
  user_name: string
}

/** WeChat keeps a part of larger sums. */
interface Fee {
  threshold_fee: Id
  tx_money: Id
}

const HAS_FEE = 1302
const CHECK = 2
const SEND = 1

const { navigate } = NavigationService

const userNow = () => AppStore.getState().LoginReducer.appUserInfo?.user_id

/** The last withdrawal. It may still be out when its user has left the screen and is back. */
let last: Promise<unknown> = Promise.resolve()

/** Until that has ended the wallet may still hold its money, and the user would withdraw it again. */
async function loadWallet() {
  await keepAsker(answerOf(last))
  return CommonApi.userInfo<Wallet>({})
}

/** Takes money out of the user's wallet, to their WeChat. */
export default function Withdrawal() {
  /** After each lost answer the wallet is asked for anew: what it held before may be gone. */
  const [losses, setLosses] = useState(0)
  const wallet = useLoad(loadWallet, [losses], { onReturn: true })
  const { withdrawal_balance, is_bind_wx, wechat_name, user_name } = wallet.data
  const isBound = isOne(is_bind_wx)
  const [money, setMoney] = useState('')
  useKept(!!money)
  const isAmount = Number(money) > 0
  const act = useAction()

  const bind = async () => {
    await bindWechat()
    wallet.reload()
  }

  async function withdraw() {
    if (!isAmount) return toast('提现金额为0，请重新输入')
    if (!isBound) return bind()
    const user = userNow()
    const check = await HomeApi.checkWithdraw<Fee | null>({ money, is_check_threshold: CHECK })
    if (check.code === HAS_FEE && check.data) {
      const { threshold_fee, tx_money } = check.data
      const terms = `因您的提现金额中包含服务费${threshold_fee}元，所以您的实际到账金额应为${tx_money}元。`
      if (!(await confirm(terms, { cancleText: '取消', sureText: '确认' }))) return
    } else if (check.code !== 200) return check
    if (userNow() !== user) return // it would take the money of whoever has signed in meanwhile
    return HomeApi.applyWithdraw({ money, is_check_threshold: SEND })
  }

  const press = () =>
    act(
      () => (last = withdraw()),
      ({ msg }) => {
        toast(msg)
        setMoney('') // or the next press would withdraw the same once more
        wallet.reload()
      },
      (answer?: Answer) => {
        if (isLost(answer)) {
          alert('温馨提示', LOST, [{ text: '知道了' }, { text: '查看明细', onPress: () => navigate('MyBalance') }])
          setMoney('')
          setLosses(losses + 1)
        } else {
          tellFailure(answer)
          wallet.reload() // it may hold less by now
        }
      },
    )

  return (
    <Page {...wallet} reload={undefined} retry={wallet.reload} skeleton={<FormPlaceholder />} style={styles.page}>
      <View style={styles.line}>
        <Text style={look.body}>
          提现到
          <Text role="button" style={[look.body, styles.link]} onPress={() => act(bind)}>
            微信
          </Text>
        </Text>
        <Text role="link" style={look.hint} onPress={() => navigate('HelpCenter')}>
          如何绑定微信号？
        </Text>
      </View>
      <View style={styles.account}>
        <Text numberOfLines={1} style={look.heading}>
          {isBound ? wechat_name || user_name : '您的账号还未绑定微信号'}
        </Text>
        <Text style={look.hint}>{isBound ? '1-3个工作日到账' : '请绑定微信号后再提现'}</Text>
      </View>
      <Text style={look.body}>提现金额</Text>
      <View style={styles.amount}>
        <Text style={styles.money}>￥</Text>
        <PriceField aria-label="提现金额" value={money} onChangeText={setMoney} style={styles.money} />
      </View>
      <View style={styles.line}>
        <Text style={[look.secondary, styles.left]}>当前可提现余额{withdrawal_balance}元</Text>
        <Text role="button" style={[look.secondary, styles.link]} onPress={() => setMoney(withdrawal_balance ?? '')}>
          全部提现
        </Text>
      </View>
      <View style={!isAmount && styles.faded}>
        <GuardedButton title={t('Withdrawal')} uploadTo={press} />
      </View>
    </Page>
  )
}

const LOST = '网络不给力，没有收到结果。\n提现可能已经成功，请先查看余额明细，以免重复。'

const styles = StyleSheet.create({
  page: { gap: SH(30), padding: SW(30) },
  line: { ...CommonStyles.flexCenter, justifyContent: 'space-between', gap: SW(20) },
  left: { flexShrink: 1 },
  link: { color: color.themeColor },
  account: {
    alignItems: 'center',
    gap: SH(12),
    paddingBottom: SH(30),
    borderBottomWidth: 1,
    borderBottomColor: color.inputBackground,
  },
  faded: { opacity: 0.3 },
  amount: { flexDirection: 'row', alignItems: 'center' },
  money: { flexShrink: 1, fontSize: ST(60), fontWeight: '700', color: color.textGrayColor },
})
