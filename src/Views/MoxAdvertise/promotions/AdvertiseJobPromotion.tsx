import { View } from 'react-native'
import { tellFailure } from '@/api/client/ApiClient'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { SearchBar } from '@/components/bars/SearchBar'
import { SortHeader } from '@/components/bars/SortHeader'
import { GuardedButton } from '@/components/buttons/GuardedButton'
import { confirm } from '@/components/dialogs/confirm'
import { CardList } from '@/components/lists/CardList'
import { useOrderPayment } from '@/components/payment/useOrderPayment'
import { useAction } from '@/hooks/useAction'
import { useFilter } from '@/hooks/useFilter'
import { usePagedList } from '@/hooks/usePagedList'
import { useRemoval } from '@/hooks/useRemoval'
import { toast } from '@/platform/overlays'
import { NavigationService } from '@/router/NavigationService'
import { CommonStyles } from '@/styles'
import { PromotionStatus } from '@/utils/numberings'
import { int } from '@/utils/values'
import { budgetOf, type PromotionActivityRecord } from './PromotionActivity'
import { PromotionCard } from './PromotionCard'

const { navigate } = NavigationService

/** Each sorts up with an odd `order`, and down with the even one that follows. */
const HEADINGS = ['状态', '预算总额', '剩余预算', '简历数量']

const NO_ORDER = 0

const headings = (order: number) =>
  HEADINGS.map((name, at) => {
    const isSelect = order === NO_ORDER ? at === 0 : Math.ceil(order / 2) === at + 1
    return { name, isSelect, sort: isSelect ? (order % 2 ? 1 : 2) : 0 }
  })

/** The jobs whose recommendation an employer pays for. */
export default function AdvertiseJobPromotion() {
  const [filter, change] = useFilter({ keywords: '', order: NO_ORDER })
  const { order } = filter.fields
  const promotions = usePagedList(
    (page, limit) =>
      RecruitmentApi.promotionActivityList<PromotionActivityRecord[]>({
        page,
        limit,
        ...filter.fields,
        order: filter.fields.order || undefined,
      }),
    [filter],
    { id: 'id' },
  )
  const act = useAction()
  const remove = useRemoval(promotions)
  const payOrder = useOrderPayment()

  const cancel = ({ id, activity_status }: PromotionActivityRecord) => {
    const isToCome = int(activity_status) === PromotionStatus.toCome
    const question = `${isToCome ? '取消后剩余预算将退回到原账户中，' : ''}确认取消推广活动？`
    act(
      async () =>
        (await confirm(question, { cancleText: '我在想想', sureText: '确认取消', Surewidth: 200 })) &&
        RecruitmentApi.cancelPromotionActivity({ activity_id: id }),
      () => {
        toast('取消成功~')
        promotions.refresh()
      },
      (answer) => {
        tellFailure(answer)
        promotions.refresh() // it may have begun or ended meanwhile
      },
    )
  }
  const discard = (promotion: PromotionActivityRecord) =>
    remove(
      promotion,
      async () =>
        (await confirm('确认删除该活动吗？', { cancleText: '取消', sureText: '确认删除', Surewidth: 200 })) &&
        RecruitmentApi.delPromotionActivity({ id: promotion.id, status: -1 }),
      () => toast('删除成功'),
    )
  const pay = ({ order_id, show_money }: PromotionActivityRecord) =>
    act(async () => {
      const end = await payOrder({
        ...budgetOf(order_id),
        amount: show_money,
        order: (pay_type) => RecruitmentApi.JobToPay({ order_id, pay_type }),
        alipay: true,
      })
      if (end === 'paid') toast('支付成功')
      if (end === 'failed') toast('支付失败！')
      if (end !== 'closed') promotions.refresh()
    })

  return (
    <View style={CommonStyles.container}>
      <SearchBar searchTo={(keywords) => change({ keywords })} />
      <SortHeader
        list={headings(order)}
        handleClickTab={(at) => change({ order: order === 2 * at + 1 ? 2 * at + 2 : 2 * at + 1 })}
      />
      <CardList
        {...promotions}
        draw={(promotion) => (
          <PromotionCard
            orderInfo={promotion}
            handleClickCancel={cancel}
            handleEdit={({ id }) => navigate('AdvertiseAddPromotion', { activity_id: id })}
            handlepayNow={pay}
            handleDel={discard}
          />
        )}
      >
        <GuardedButton
          title="添加推广"
          width={690}
          uploadTo={() => navigate('AdvertiseAddPromotion', { activity_id: 0 })}
        />
      </CardList>
    </View>
  )
}
