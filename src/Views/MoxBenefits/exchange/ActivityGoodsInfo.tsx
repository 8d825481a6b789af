/*
 * Loads one item of an activity, or a prize, and shows it on the `GoodsPage` it shares with the
 * goods for points. The button leads on to `ConfirmOrder` with `id`, which plays no part in the
 * loading.
 */
import { BenefitsApi } from '@/api/BenefitsApi'
import { useLoad } from '@/hooks/useLoad'
import { t } from '@/i18n'
import { NavigationService } from '@/router/NavigationService'
import { BenefitActivity, Way } from '@/utils/numberings'
import { int, isOne, type Id } from '@/utils/values'
import { GoodsPage, type WelfareGoods } from './GoodsPage'

interface PrizeInfo extends WelfareGoods {
  /** 1 = the user has claimed it. */
  is_receive?: Id
}

interface Props {
  /** The goods' own, or the prize's. */
  id?: Id
  goods_id: Id
  activity_type: Id | null
  activity_id?: Id
  log_id?: Id
}

/** What an activity has to exchange, or a prize that was won there. */
export default function ActivityGoodsInfo({ id, goods_id, activity_type, activity_id, log_id }: Props) {
  const loaded = useLoad(
    () => BenefitsApi.getChangeGoodsInfo<PrizeInfo>({ goods_id, log_id, activity_id, activity_type }),
    [goods_id, log_id, activity_id, activity_type],
    { onReturn: true },
  )
  const { goods_type, is_receive } = loaded.data
  // `ConfirmOrder` tests these flags for truth and picks its calls by them: `isActiviy` exchanges
  // an activity's goods, `isReceive` takes a prize. Any type but the lucky bag's counts as a
  // prize.
  const kind = int(activity_type) === BenefitActivity.luckyBag ? { isActiviy: 1 } : { isReceive: 1 }

  return (
    <GoodsPage
      loaded={loaded}
      facts={[int(goods_type) === Way.delivered ? '包邮' : '到店使用']}
      notice="兑换须知"
      button={
        isOne(is_receive)
          ? { title: '已领取' }
          : { title: t('redeemNow'), onPress: () => NavigationService.navigate('ConfirmOrder', { id, ...kind }) }
      }
    />
  )
}
