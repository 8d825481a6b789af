import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { tellFailure } from '@/api/client/ApiClient'
import type { Answer } from '@/api/client/operation'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { Text } from '@/components/basics/Text'
import { CloseButton } from '@/components/buttons/PictureButton'
import { confirm } from '@/components/dialogs/confirm'
import { FormDialog } from '@/components/dialogs/SendingDialog'
import { PickRow } from '@/components/forms/PickRow'
import { offerCall } from '@/components/modules/offerCall'
import { holdsBack } from '@/components/payment/membership'
import { payBy } from '@/components/payment/payBy'
import { useOrderPayment } from '@/components/payment/useOrderPayment'
import { askDay, askTime } from '@/components/pickers/ask'
import { present } from '@/hooks/present'
import { useAction } from '@/hooks/useAction'
import { useLoad } from '@/hooks/useLoad'
import { useScreen } from '@/hooks/useScreen'
import { toast } from '@/platform/overlays'
import { NavigationService } from '@/router/NavigationService'
import { look } from '@/styles'
import { CompanyLine, JobStatus, ModuleType, PayType } from '@/utils/numberings'
import { SH, ST } from '@/utils/ScreenUtils'
import { int, isOne, type Id } from '@/utils/values'
import { refreshFee } from '../components/sales'
import type { OwnJob } from './useJobDeeds'

interface Chosen extends OwnJob {
  job_status?: Id
}

/** How an employer stands when they press. */
interface Employer {
  isMember: boolean
  /** How many refreshes they have left. */
  left: number
  /** What one more costs, in yuan. */
  cost?: Id
}

/** What a refresh of several jobs is sent with. The server wants an end for each, and there is none. */
const taskOf = (job_id: string, daily?: { begin_time: string; refresh_time: string }) => ({
  is_all: 2,
  job_id,
  is_use: 1,
  refresh_type: daily ? 2 : 1,
  interval_time: 1,
  refresh_time: '',
  begin_time: '',
  ...daily,
  end_time: '2100-01-01',
})

const NONE_ONLINE = '请先选择需要刷新的在线职位，再试'

/** Brings the chosen jobs back to the top of the lists, now or every day. `after` follows what may have done so. */
export function useRefreshes(chosen: Chosen[], after: () => void) {
  const platform = useLoad(
    () => RecruitmentApi.getPlatformIdSetInfo<{ buy_vip_see_message?: Id; hotline?: string }>(),
    [],
  )
  const { buy_vip_see_message, hotline } = platform.data
  const isForMembers = isOne(buy_vip_see_message)
  const { replace } = useScreen()
  const act = useAction()
  const payOrder = useOrderPayment()

  const online = chosen.filter(({ job_status }) => int(job_status) === JobStatus.online)
  const ids = online.map(({ job_id }) => job_id).join()
  const count = online.length

  /** Both are asked at each press: a member is never asked to become one, and nothing is sold at an old price. */
  const asEmployer = (run: (employer: Employer) => Promise<Answer | false | void>) =>
    act(
      async () => {
        const [membership, quota] = await Promise.all([
          RecruitmentApi.firmVipInfo<{ is_vip?: Id }>(),
          RecruitmentApi.getFirmRefreshInfo<{ refresh_position_num?: Id; refresh_position_cost?: Id }>(),
        ])
        const refused = [membership, quota].find(({ code }) => code !== 200)
        if (refused) return refused
        const { is_vip } = membership.data
        if (holdsBack(ModuleType.jobs, is_vip)) return
        const { refresh_position_num, refresh_position_cost } = quota.data
        return run({
          isMember: isOne(is_vip),
          left: int(refresh_position_num) || 0,
          cost: refresh_position_cost,
        })
      },
      ({ msg }) => {
        toast(msg)
        after()
      },
      (refusal) => {
        tellFailure(refusal)
        if (refusal) after() // a job may have gone off line elsewhere
      },
    )

  /** Some platforms leave all of this to members. */
  async function isAllowed({ isMember }: Employer) {
    if (isMember || !isForMembers) return true
    if (await confirm('很抱歉，开通会员服务后才能适用此功能，是否去开通会员'))
      replace('MemberPackage', { type: CompanyLine.jobs })
    return false
  }

  async function buy({ left, cost }: Employer) {
    const price = Number(((count - left) * parseFloat(String(cost))).toFixed(2))
    let answer: Answer | undefined
    const order = async (pay_type: number) =>
      (answer = await RecruitmentApi.buyRefreshJob({
        job_id: '',
        pay_type,
        source: 2,
        job_type: 2,
        job_ids: ids,
        pay_money: price,
      }))
    const end = await (price === 0
      ? payBy(PayType.balance, { order })
      : payOrder({ ...refreshFee(ids), amount: price, order, alipay: true }))
    if (end === 'failed') toast('支付失败！')
    if (end === 'refused') after()
    return end === 'paid' && answer
  }

  const refreshNow = () =>
    asEmployer(async (employer) => {
      if (!(await isAllowed(employer))) return
      if (!count) return toast(NONE_ONLINE)
      const end = await askNow({ count, ...employer })
      if (end === 'sure') return RecruitmentApi.setRefreshTask(taskOf(ids))
      if (end === 'pay') return buy(employer)
      const wanted = `购买${employer.isMember ? '套餐' : '会员'}需要联系客服`
      if (end === 'packages') offerCall('温馨提示', wanted, hotline)
    })

  const refreshDaily = () =>
    asEmployer(async ({ isMember, left }) => {
      if (!isMember) return offerCall('温馨提示', '使用自动刷新职位功能需开通会员，请先联系客服', hotline)
      if (!count) return toast(NONE_ONLINE)
      const daily = await askDaily({ count, left, hotline })
      return daily && RecruitmentApi.setRefreshTask(taskOf(ids, daily))
    })

  // Below this list may lie the form of a job whose answer was lost.
  const choose = () => NavigationService.push('AdvertiseSelect')
  const post = () => {
    if (!isForMembers) return choose()
    asEmployer(async (employer) => void ((await isAllowed(employer)) && choose()))
  }

  return { refreshNow, refreshDaily, post }
}

interface Known {
  /** How many jobs are to be refreshed. */
  count: number
  /** For how many there is a quota left. */
  left: number
}

const askNow = (props: Known & { isMember: boolean }) =>
  present<'sure' | 'pay' | 'packages' | undefined>((end) => <NowDialog {...props} onEnd={end} />, undefined)

interface NowProps extends Known {
  isMember: boolean
  onEnd(end?: 'sure' | 'pay' | 'packages'): void
}

function NowDialog({ count, left, isMember, onEnd }: NowProps) {
  const isWithin = count <= left
  return (
    <FormDialog
      name="一键刷新"
      cancleText={isWithin ? '返回' : isMember ? '购买套餐' : '购买会员'}
      sureText={isWithin ? '确定' : '支付并刷新'}
      clickCancel={() => onEnd(isWithin ? undefined : 'packages')}
      clickSure={() => onEnd(isWithin ? 'sure' : 'pay')}
      onBack={() => onEnd()}
    >
      <CloseButton onPress={() => onEnd()} />
      <View style={styles.lines}>
        <Text style={styles.line}>刷新职位数量: {count}次</Text>
        <Text style={styles.line}>消耗刷新次数: {count}次</Text>
        <Text style={styles.line}>当前账户剩余职位刷新次数：{left}次</Text>
      </View>
    </FormDialog>
  )
}

interface Daily {
  begin_time: string
  refresh_time: string
}

const askDaily = (props: Known & { hotline?: string }) =>
  present<Daily | undefined>((end) => <DailyDialog {...props} onEnd={end} />, undefined)

function DailyDialog({ count, left, hotline, onEnd }: Known & { hotline?: string; onEnd(daily?: Daily): void }) {
  const [{ begin_time, refresh_time }, change] = useState<Daily>({ begin_time: '', refresh_time: '' })
  const act = useAction()
  const ask = (name: keyof Daily, question: () => Promise<string | undefined>) => () =>
    act(async () => {
      const chosen = await question()
      if (chosen) change((now) => ({ ...now, [name]: chosen }))
    })
  const isWithin = count <= left
  const sure = () => {
    if (!isWithin) return offerCall('温馨提示', '购买优惠套餐需要联系客服', hotline)
    if (!refresh_time) return toast('请填写刷新时间')
    if (!begin_time) return toast('请填写起止日期')
    onEnd({ begin_time, refresh_time })
  }
  return (
    <FormDialog
      name="定时刷新"
      cancleText="取消"
      sureText={isWithin ? '确定' : '购买优惠套餐'}
      clickCancel={() => onEnd()}
      clickSure={sure}
    >
      <CloseButton onPress={() => onEnd()} />
      <View style={styles.lines}>
        <Text style={styles.line}>职位数量: {count}个</Text>
        <Text style={look.hint}>刷新职位只能刷新在线职位，勾选下架状态不计入刷新</Text>
        <PickRow
          title="开始时间："
          value={begin_time}
          placeholder="请选择开始时间"
          onPress={ask('begin_time', () => askDay())}
        />
        <PickRow
          title="刷新时间："
          value={refresh_time}
          placeholder="请选择刷新时间"
          onPress={ask('refresh_time', () => askTime())}
        />
      </View>
    </FormDialog>
  )
}

const styles = StyleSheet.create({
  lines: { gap: SH(12), marginBottom: SH(30) },
  line: { ...look.body, lineHeight: ST(40) },
})
