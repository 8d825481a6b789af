import { StyleSheet, View } from 'react-native'
import { CommonApi } from '@/api/CommonApi'
import { FamilyEntryApi } from '@/api/FamilyEntryApi'
import { ProfessionalServicesApi } from '@/api/ProfessionalServicesApi'
import { ShopEntryApi } from '@/api/ShopEntryApi'
import { FailedView } from '@/components/basics/EmptyView'
import { Text } from '@/components/basics/Text'
import { RoundButton } from '@/components/buttons/RoundButton'
import { SmallButton } from '@/components/buttons/small'
import { Ground } from '@/components/media/Picture'
import { forgetPaid, isDue } from '@/components/payment/paidOrders'
import { depositOf } from '@/components/payment/sellerDues'
import { useOrderPayment } from '@/components/payment/useOrderPayment'
import { Ledger, LedgerRow } from '@/components/wallet/Ledger'
import { useAction } from '@/hooks/useAction'
import { useLoad } from '@/hooks/useLoad'
import { usePagedList } from '@/hooks/usePagedList'
import { toast } from '@/platform/overlays'
import { color } from '@/styles'
import { ModuleType, Review, SellerType } from '@/utils/numberings'
import { ST, SW } from '@/utils/ScreenUtils'
import { int, isOne, isSum, type Id } from '@/utils/values'

interface Movement {
  title: string
  log_time: string
  deposit_money: Id
}

interface DepositLog {
  /** 1: paid. */
  is_deposit: Id
  /** What the platform holds. */
  deposit_money: Id
  /** 1: it was asked back, and `examine_status` tells the `Review` of that. */
  is_apply_refund: Id
  examine_status: Id
  list: Movement[]
}

/** What differs by seller. The last one stands for all others, too. */
const SELLERS = [
  { shop_type: SellerType.shops, line: ModuleType.shops, toPay: ShopEntryApi.shopPayMargin },
  { shop_type: SellerType.homeServices, line: ModuleType.homeServices, toPay: FamilyEntryApi.ReachShopPayMargin },
  { shop_type: SellerType.professional, line: ModuleType.professional, toPay: ProfessionalServicesApi.toPayDeposit },
]
const sellerOf = (fromPage: Id) => SELLERS.find(({ shop_type }) => shop_type === int(fromPage)) ?? SELLERS[2]

/** What a seller leaves with the platform while they sell. */
export default function SecurityDeposit({ fromPage = SellerType.professional }: { fromPage?: Id }) {
  const { shop_type } = sellerOf(fromPage)
  const log = usePagedList(
    (page, limit) => ProfessionalServicesApi.getDepositLogList<DepositLog>({ page, limit, shop_type }),
    [shop_type],
  )
  return (
    <Ledger
      log={log}
      head={<DepositCard fromPage={fromPage} deposit={log.data} reload={log.refresh} />}
      title="保证金明细"
      renderList={({ item: { title, log_time, deposit_money } }) => (
        <LedgerRow title={title} lines={[log_time]} amount={deposit_money} />
      )}
    />
  )
}

interface CardProps {
  fromPage: Id
  /** Without fields until it is known. */
  deposit: Partial<DepositLog>
  reload(): void
}

/** How the deposit stands, with the button that pays it or the one that asks for it back. */
function DepositCard({ fromPage, deposit, reload }: CardProps) {
  const { line, toPay } = sellerOf(fromPage)
  const asked = useLoad(() => CommonApi.getMarginInfo<{ margin_fee: Id }>({ type: fromPage }), [fromPage])
  const { margin_fee } = asked.data

  const due = depositOf(line)
  const isPaid = isOne(deposit.is_deposit)
  const isUnpaid = deposit.is_deposit !== undefined && !isPaid
  const isAsked = parseFloat(String(margin_fee)) !== 0
  const isToPay = isDue(due, isPaid ? 1 : 0, 0) && isUnpaid && isAsked
  const isInReview = isOne(deposit.is_apply_refund) && int(deposit.examine_status) === Review.waiting

  const act = useAction()
  const payOrder = useOrderPayment()
  const pay = () =>
    act(async () => {
      const end = await payOrder({ ...due, amount: margin_fee, order: (pay_type) => toPay({ pay_type }) })
      if (end !== 'closed') reload() // it may have been paid elsewhere
    })
  const askBack = () =>
    act(
      async () => {
        const answer = await ProfessionalServicesApi.refundServiceDeposit({ shop_type: fromPage })
        forgetPaid(due) // once paid back it is due anew
        reload()
        return answer
      },
      ({ msg }) => toast(msg),
    )

  return (
    <>
      <View style={styles.card}>
        <Ground picture="/LocalECommerce/myShop/depositBack.png" />
        {isUnpaid && (
          <Text style={styles.state}>
            {isToPay ? '未缴纳保证金' : isAsked ? '已支付，等待平台确认' : '不需要缴纳保证金'}
          </Text>
        )}
        <View style={styles.sum}>
          <Text style={styles.white}>保证金</Text>
          <Text style={styles.amount}>
            <Text style={styles.sign}>¥</Text>
            {isPaid ? deposit.deposit_money : isUnpaid && margin_fee}
          </Text>
        </View>
        {isToPay && isSum(margin_fee) && (
          <RoundButton
            title="去缴纳保证金"
            btnWidth={SW(220)}
            backColor={color.white}
            textColor={color.themeColor}
            textSize={26}
            sure={pay}
          />
        )}
        {(isPaid || isInReview) && (
          <SmallButton style={styles.refund} onPress={isInReview ? undefined : askBack}>
            <Text style={styles.white}>{isInReview ? '保证金退还审核中' : '申请退还保证金'}</Text>
          </SmallButton>
        )}
      </View>
      {isToPay && asked.state === 'failed' && <FailedView isSmall {...asked.page} style={styles.failed} />}
    </>
  )
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    justifyContent: 'space-between',
    gap: SW(10),
    minHeight: SW(288),
    margin: SW(30),
    marginBottom: SW(10),
    paddingHorizontal: SW(40),
    paddingVertical: SW(56),
    borderRadius: SW(16),
    overflow: 'hidden',
  },
  state: {
    position: 'absolute',
    top: 0,
    left: 0,
    paddingHorizontal: SW(20),
    borderBottomRightRadius: SW(16),
    backgroundColor: 'rgba(255, 255, 255, 0.25)',
    fontSize: ST(22),
    lineHeight: ST(48),
    color: color.white,
  },
  sum: { gap: SW(8) },
  white: { fontSize: ST(26), color: color.white },
  amount: { fontSize: ST(60), lineHeight: ST(76), fontWeight: '700', color: color.white },
  sign: { fontSize: ST(32) },
  refund: { position: 'absolute', right: SW(40), bottom: SW(24) },
  failed: { marginTop: SW(20) },
})
