import { StyleSheet, View } from 'react-native'
import { CommonApi } from '../../../api/CommonApi'
import { FamilyEntryApi } from '../../../api/FamilyEntryApi'
import { ProfessionalServicesApi } from '../../../api/ProfessionalServicesApi'
import { ShopEntryApi } from '../../../api/ShopEntryApi'
import { FailedView } from '../../../components/basics/EmptyView'
import { Paragraph } from '../../../components/basics/Placeholders'
import { SectionTitle } from '../../../components/basics/SectionTitle'
import { Text } from '../../../components/basics/Text'
import { RoundButton } from '../../../components/buttons/RoundButton'
import { SmallButton } from '../../../components/buttons/small'
import { useRest } from '../../../components/buttons/useRest'
import { PagedList } from '../../../components/lists/PagedList'
import { Ground } from '../../../components/media/Picture'
import { forgetPaid, isDue } from '../../../components/payment/paidOrders'
import { useOrderPayment } from '../../../components/payment/useOrderPayment'
import { useAction } from '../../../hooks/useAction'
import { useLoad } from '../../../hooks/useLoad'
import { usePagedList } from '../../../hooks/usePagedList'
import { toast } from '../../../platform/overlays'
import { color, CommonStyles, look } from '../../../styles'
import { convert, ModuleType, Review, SellerType } from '../../../utils/numberings'
import { ST, SW } from '../../../utils/ScreenUtils'
import { int, isOne, isSum, type Id } from '../../../utils/values'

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

const PAYMENTS = {
  [SellerType.shops]: ShopEntryApi.shopPayMargin,
  [SellerType.homeServices]: FamilyEntryApi.ReachShopPayMargin,
  [SellerType.professional]: ProfessionalServicesApi.toPayDeposit,
}

/** The `is_margin` of who is asked for none. */
const NOT_ASKED = 2
const PAID = 1
const UNPAID = 2

/** What a seller leaves with the platform while they sell. Without a `SellerType` it is that of professional services. */
export default function SecurityDeposit({ fromPage = SellerType.professional }: { fromPage?: Id }) {
  const shop_type = Object.values(SellerType).find((type) => type === int(fromPage)) ?? SellerType.professional
  const log = usePagedList(
    (page, limit) => ProfessionalServicesApi.getDepositLogList<DepositLog>({ page, limit, shop_type }),
    [shop_type],
  )
  const asked = useLoad(
    () => CommonApi.getMarginInfo<{ margin_fee: Id; is_margin: Id }>({ type: fromPage }),
    [fromPage],
  )
  const { is_deposit, deposit_money, is_apply_refund, examine_status } = log.data
  const { margin_fee, is_margin } = asked.data

  const due = { line: convert(shop_type, SellerType, ModuleType)!, part: 'deposit' }
  const isKnown = is_deposit !== undefined
  const isPaid = isOne(is_deposit)
  const isToPay = isKnown && isDue(due, isPaid ? PAID : UNPAID, UNPAID)
  const isInReview = isOne(is_apply_refund) && int(examine_status) === Review.waiting
  const isResting = useRest(String(isPaid))

  const act = useAction()
  const payOrder = useOrderPayment()
  const pay = () =>
    act(async () => {
      if (int(is_margin) === NOT_ASKED && !Number(margin_fee)) return toast('不需要缴纳保证金')
      const order = (pay_type: number) => PAYMENTS[shop_type]({ pay_type })
      const end = await payOrder({ ...due, amount: margin_fee, order })
      if (end !== 'closed') log.refresh() // it may have been paid elsewhere
    })
  const askBack = () =>
    act(
      async () => {
        const answer = await ProfessionalServicesApi.refundServiceDeposit({ shop_type: fromPage })
        forgetPaid(due) // once paid back it is due anew
        log.refresh()
        return answer
      },
      ({ msg }) => toast(msg),
    )

  const card = (
    <View style={styles.card}>
      <Ground picture="/LocalECommerce/myShop/depositBack.png" />
      {isKnown && !isPaid && <Text style={styles.state}>{isToPay ? '未缴纳保证金' : '已支付，等待平台确认'}</Text>}
      <View style={styles.sum}>
        <Text style={styles.white}>保证金</Text>
        <Text numberOfLines={1} style={styles.amount}>
          <Text style={styles.sign}>¥</Text>
          {isPaid ? deposit_money : isKnown && margin_fee}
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
        <SmallButton style={styles.refund} onPress={isInReview || isResting ? undefined : askBack}>
          <Text style={styles.white}>{isInReview ? '保证金退还审核中' : '申请退还保证金'}</Text>
        </SmallButton>
      )}
    </View>
  )

  return (
    <PagedList
      {...log}
      ListHeaderComponent={
        isKnown || log.state !== 'failed' ? (
          <>
            {card}
            {isToPay && asked.state === 'failed' && <FailedView isSmall {...asked.page} style={styles.failed} />}
            <SectionTitle leftTitle="保证金明细" />
          </>
        ) : null
      }
      skeleton={
        <View style={styles.row}>
          <View style={styles.texts}>
            <Paragraph widths={[60, 30]} />
          </View>
        </View>
      }
      renderList={({ item: { title, log_time, deposit_money: amount } }) => (
        <View style={styles.row}>
          <View style={styles.texts}>
            <Text style={look.body}>{title}</Text>
            <Text style={look.hint}>{log_time}</Text>
          </View>
          <Text style={look.cardTitle}>{amount}</Text>
        </View>
      )}
    />
  )
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    height: SW(288),
    margin: SW(30),
    marginBottom: SW(10),
    paddingHorizontal: SW(40),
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
  sum: { flex: 1, gap: SW(8) },
  white: { fontSize: ST(26), color: color.white },
  amount: { fontSize: ST(60), lineHeight: ST(76), fontWeight: '700', color: color.white },
  sign: { fontSize: ST(32) },
  refund: { position: 'absolute', right: SW(40), bottom: SW(24) },
  failed: { marginTop: SW(20) },
  row: {
    ...CommonStyles.borderLine_1px,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SW(24),
    marginHorizontal: SW(30),
    paddingVertical: SW(24),
  },
  texts: { flex: 1, gap: SW(8) },
})
