import { StyleSheet } from 'react-native'
import type { Answer } from '@/api/client/operation'
import { HouseAgencyApi } from '@/api/HouseAgencyApi'
import { Text } from '@/components/basics/Text'
import { CloseButton } from '@/components/buttons/PictureButton'
import { ConfirmDialog } from '@/components/dialogs/ConfirmDialog'
import { holdsBackNewMember } from '@/components/payment/membership'
import { useOrderPayment } from '@/components/payment/useOrderPayment'
import { present } from '@/hooks/present'
import { useAction } from '@/hooks/useAction'
import { useLoad } from '@/hooks/useLoad'
import { t } from '@/i18n'
import { toast } from '@/platform/overlays'
import { look } from '@/styles'
import { ModuleType } from '@/utils/numberings'
import { SH } from '@/utils/ScreenUtils'
import { int, type Id } from '@/utils/values'

interface Quota {
  /** How many homes there are to refresh. */
  house_num: Id
  /** Free refreshes left today. */
  surplus_num: Id
}
type AskQuota = () => Promise<Answer<Quota>>

/** The free ones are used up. Only agencies can buy more. */
const COSTS = 1200

/** Gives the press that refreshes all homes of an agent or an agency at once. */
export function useRefreshAll(askQuota: AskQuota) {
  const act = useAction()
  const payOrder = useOrderPayment()
  const tell = () => toast('刷新成功')
  const refresh = async () => {
    const quota = await confirmRefresh(askQuota)
    if (!quota) return
    if (int(quota.house_num) === 0) return toast('暂无可刷新的房源')
    const answer = await HouseAgencyApi.freeRefreshAllHouse<{ order_money?: Id } | null>()
    if (answer.code !== COSTS) return answer
    if (await holdsBackNewMember(ModuleType.houses)) return
    const order = (pay_type: number) => HouseAgencyApi.buyOneKeyRefreshHouse({ pay_type })
    const due = { line: ModuleType.houses, part: 'refresh all', canRepeat: true }
    const end = await payOrder({ ...due, amount: answer.data?.order_money, order, alipay: true })
    if (end === 'failed') toast('支付失败')
    if (end === 'paid') tell()
  }
  return () => act(refresh, tell)
}

/** Ends with what is known of the quota, or with nothing when the user gives up. */
const confirmRefresh = (askQuota: AskQuota) =>
  present<Partial<Quota> | undefined>((answer) => <RefreshDialog askQuota={askQuota} onEnd={answer} />, undefined)

function RefreshDialog({ askQuota, onEnd }: { askQuota: AskQuota; onEnd(quota?: Partial<Quota>): void }) {
  const { data: quota } = useLoad(() => askQuota(), [askQuota])
  return (
    <ConfirmDialog
      modalVisible
      name={t('clickRefresh')}
      customMsg
      hideCancelBtn
      sureText="一键刷新全部房源"
      Surewidth={360}
      clickSure={() => onEnd(quota)}
      clickCancel={() => onEnd()}
    >
      <CloseButton onPress={() => onEnd()} />
      <Text style={[look.body, styles.line]}>今日剩余一键刷新次数：{quota.surplus_num}次</Text>
    </ConfirmDialog>
  )
}

const styles = StyleSheet.create({ line: { marginBottom: SH(30), textAlign: 'center' } })
