/*
 * Shows the agreement for selling live and takes the yearly fee for it. Agreement and fee are
 * loaded side by side, but the page follows the state of the fee alone. The button runs buy, which
 * checks the fee, asks for consent and then hands the order to payOrder.
 */
import { StyleSheet, View } from 'react-native'
import { CarApi } from '@/api/CarApi'
import { tellFailure } from '@/api/client/ApiClient'
import { ShopManageApi } from '@/api/ShopManageApi'
import { Page } from '@/components/basics/Page'
import { NewsInfoPlaceholder } from '@/components/basics/Placeholders'
import { GuardedButton } from '@/components/buttons/GuardedButton'
import { confirm } from '@/components/dialogs/confirm'
import { RichTextView } from '@/components/media/RichTextView'
import { wasFree } from '@/components/payment/payBy'
import { useOrderPayment } from '@/components/payment/useOrderPayment'
import { useAction } from '@/hooks/useAction'
import { useLoad } from '@/hooks/useLoad'
import { useScreen } from '@/hooks/useScreen'
import { toast } from '@/platform/overlays'
import { SH } from '@/utils/ScreenUtils'
import { int, isSum, type Id } from '@/utils/values'
import { Right, yearAfter } from './liveRight'

const NOTICE = 38

interface Params {
  /** A `Right`: whether it is bought or renewed. */
  open?: Id
  /**
   * The day on which the present right ends, if there is one; yearAfter uses it as the order_id of
   * the payment.
   */
  live_expire_time?: string
}

/** A shop buys the right to sell live for a year, or renews it. */
export default function LocalECommerceOpenLivedetails({ open = Right.missing, live_expire_time }: Params) {
  const notice = useLoad(() => CarApi.new_Agreement<{ content: string }>({ scene: NOTICE }), [])
  const terms = useLoad(() => ShopManageApi.getLiveEntryFee<{ live_entry_fee: Id }>(), [])
  const act = useAction()
  const payOrder = useOrderPayment()
  const { close } = useScreen()
  // Changes only the words of the question; the order is placed by the same call in both cases.
  const isNew = int(open) === Right.missing

  const buy = () =>
    act(async () => {
      const amount = terms.data.live_entry_fee
      // Without a proper sum nothing is asked and nothing is ordered.
      if (!isSum(amount)) return tellFailure()
      const question = `${isNew ? '直播开通费用' : '直播续费费用'}${amount}/年，是否去支付？`
      if (!(await confirm(question, { sureText: isNew ? '去开通' : '去续费' }))) return
      // Set inside order, while payOrder is running, and read after it; therefore it is declared
      // out here.
      let isFree = false
      const end = await payOrder({
        ...yearAfter(live_expire_time),
        amount,
        async order(pay_type) {
          const answer = await ShopManageApi.addShopBuyLive({ pay_type })
          isFree = answer.code === 200 && wasFree(answer)
          return answer
        },
      })
      // Any other outcome leaves the screen as it was, ready for another try.
      if (end !== 'paid') return
      toast('支付成功~')
      if (!isFree) close()
    })

  return (
    <Page {...terms} skeleton={<NewsInfoPlaceholder />}>
      <RichTextView richText={notice.data.content} />
      <View style={styles.button}>
        <GuardedButton title="开通/续费直播" uploadTo={buy} />
      </View>
    </Page>
  )
}

const styles = StyleSheet.create({ button: { marginBottom: SH(60) } })
