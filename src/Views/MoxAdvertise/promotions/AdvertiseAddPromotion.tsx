import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { AgreementTick, type ReadFlag } from '@/components/agreement/AgreementTick'
import { Text } from '@/components/basics/Text'
import { SmallButton } from '@/components/buttons/small'
import { Gap, Line } from '@/components/cards/listing'
import { orSeePosted } from '@/components/dialogs/askPosted'
import { FormPage } from '@/components/forms/FormPage'
import { NumberRow } from '@/components/forms/NumberRow'
import { PickRow } from '@/components/forms/PickRow'
import { useMadeOrder } from '@/components/payment/useMadeOrder'
import { useOrderPayment } from '@/components/payment/useOrderPayment'
import { askMoment } from '@/components/pickers/ask'
import { useAction } from '@/hooks/useAction'
import { useEditForm } from '@/hooks/useEditForm'
import { useLoad } from '@/hooks/useLoad'
import { useScreen } from '@/hooks/useScreen'
import { toast } from '@/platform/overlays'
import { NavigationService } from '@/router/NavigationService'
import { color, look } from '@/styles'
import { SH, ST } from '@/utils/ScreenUtils'
import { int, type Id } from '@/utils/values'
import { lastMoment } from './lastMoment'
import { budgetOf } from './PromotionActivity'

const EMPTY = {
  job_id: '' as Id,
  job_name: '',
  activity_budget: '',
  start_time: '',
  end_time: '',
  share_job_send_resume_money: '',
  is_read: 2 as ReadFlag,
}

interface Rules {
  /** How often one person is rewarded in a day. */
  num: Id
  activity_firm_min_budget: Id
  activity_firm_max_budget: Id
}

/** What WeChat takes of a budget, and what it leaves. */
interface Fee {
  handling_fee?: Id
  order_amount?: Id
}

interface Params {
  /** Above 0: the activity to be edited. */
  activity_id?: Id
  activity_budget?: Id
  job_name?: string
}

/** An employer pays for a job to be recommended. */
export default function AdvertiseAddPromotion({ activity_id = 0, activity_budget = '', job_name = '' }: Params) {
  const id = int(activity_id) > 0 ? activity_id : 0
  const { close, replace } = useScreen()
  const payOrder = useOrderPayment()
  const { noteMade } = useMadeOrder(() => replace('AdvertiseJobPromotion'))
  const rules = useLoad(() => RecruitmentApi.activityRuleInfo1<Rules>({ type: 3 }), [])

  const editing = useEditForm(
    {
      empty: { ...EMPTY, job_name, activity_budget: String(activity_budget) },
      load: id ? () => RecruitmentApi.promotionActivityDetail<typeof EMPTY>({ activity_id: id }) : undefined,
      toForm: (activity) => activity,
      rules: [[({ is_read }) => is_read === 1, '请选择是否已阅读并同意协议']],
      async save({ start_time, end_time, activity_budget, share_job_send_resume_money, job_id }) {
        const send = id ? RecruitmentApi.editPromotionActivity : RecruitmentApi.addPromotionActivity
        const sending = send<{ order_id?: Id; pay_money?: Id } | null>({
          start_time,
          end_time,
          activity_budget,
          send_resume_money: share_job_send_resume_money,
          job_ids: job_id,
          id,
        })
        const answer = await orSeePosted(sending, 'AdvertiseJobPromotion')
        if (answer?.code !== 200) return answer
        const { order_id, pay_money } = answer.data ?? {}
        noteMade(order_id)
        const end = await payOrder({
          ...budgetOf(order_id),
          amount: pay_money,
          order: (pay_type) => RecruitmentApi.JobToPay({ order_id, pay_type }),
          alipay: true,
        })
        if (end === 'paid') toast('支付成功')
        if (end === 'failed') toast('支付失败！')
        close() // it is there now, and what is still due is paid from the list
      },
    },
    [id],
  )
  const { form, change, typed } = editing
  const { activity_budget: money } = form
  const fee = useLoad(() => RecruitmentApi.getPayMoneyInfoJob<Fee>({ money }), [money])
  const { handling_fee = '', order_amount } = fee.data
  const { num = 5, activity_firm_min_budget: least = 0, activity_firm_max_budget: most = 0 } = rules.data

  const pickJob = () =>
    NavigationService.navigate('AdvertiseJobPromotionList', {
      callBack: ({ job_id, job_name }) => change({ job_id, job_name }),
    })

  return (
    <FormPage editing={editing} title="去支付">
      <PickRow title="推广岗位" value={form.job_name} placeholder="请选择岗位" onPress={pickJob} />
      <NumberRow title="推广预算" placeholder="请填写推广预算" {...typed('activity_budget')} />
      <Note>
        * 预算范围{least} - {most}元
      </Note>
      <Note>
        * 微信支付手续费将扣除{handling_fee}
        {!!order_amount && ` ,实际预算 ${order_amount}元`}
      </Note>
      <MomentRow title="请选择活动开始时间" {...typed('start_time')} />
      <MomentRow title="请选择活动结束时间" first={form.start_time} {...typed('end_time')} />
      <Note>* 仅可设置3个月内的时间</Note>
      <Line style={styles.head}>
        <Text role="heading" style={look.heading}>
          奖励设置
        </Text>
        <Gap />
        <SmallButton onPress={() => NavigationService.navigate('NoticeIssue', { type: 11, name: '规则说明' })}>
          <Text style={look.link}>规则说明</Text>
        </SmallButton>
      </Line>
      <View style={styles.deed}>
        <Text style={look.body}>投递简历</Text>
      </View>
      <NumberRow title="奖励金额：" placeholder="请输入金额" {...typed('share_job_send_resume_money')} />
      <Note>* 职位被分享且有求职者投递之后的奖励金额</Note>
      <Text style={[look.body, styles.most]}>
        用户每日最多可获得奖励次数： <Text style={look.link}>{num}</Text>
      </Text>
      <AgreementTick title="职位推广协议" type={12} is_read={form.is_read} readFn={(is_read) => change({ is_read })} />
    </FormPage>
  )
}

const Note = ({ children }: { children: ReactNode }) => <Text style={styles.note}>{children}</Text>

interface MomentProps {
  title: string
  value: string
  /** The time with which its wheels begin before one is chosen. */
  first?: string
  onChangeText(time: string): void
}

function MomentRow({ title, value, first, onChangeText }: MomentProps) {
  const act = useAction()
  const ask = () =>
    act(async () => {
      const chosen = await askMoment(value || first, lastMoment(new Date()))
      if (chosen) onChangeText(chosen)
    })
  return <PickRow title={title} value={value} onPress={ask} />
}

const styles = StyleSheet.create({
  note: { ...look.hint, marginTop: SH(12), lineHeight: ST(34), color: 'red' },
  head: { marginTop: SH(40), marginBottom: SH(16) },
  deed: { padding: SH(20), borderRadius: SH(12), backgroundColor: color.inputBackground },
  most: { marginVertical: SH(24) },
})
