import { StyleSheet, View } from 'react-native'
import { Page } from '@/components/basics/Page'
import { NewsInfoPlaceholder } from '@/components/basics/Placeholders'
import { GuardedButton } from '@/components/buttons/GuardedButton'
import { isAmong } from '@/components/cards/goods/goods'
import { card, Cut, Line } from '@/components/cards/listing'
import { CANCEL_OR_CONFIRM, confirm } from '@/components/dialogs/confirm'
import { CardList } from '@/components/lists/CardList'
import { useLoad } from '@/hooks/useLoad'
import { usePagedList } from '@/hooks/usePagedList'
import { useRemoval } from '@/hooks/useRemoval'
import { useShellTitle } from '@/hooks/useShellTitle'
import { toast } from '@/platform/overlays'
import { NavigationService } from '@/router/NavigationService'
import { look } from '@/styles'
import { EventStatus, Review } from '@/utils/numberings'
import { SW } from '@/utils/ScreenUtils'
import { int, type Id } from '@/utils/values'
import { ActivityGoodsCard, type ActivityGoodsEntry } from '../components/ActivityGoodsCard'
import { ActivityLabel } from '../components/ActivityLabel'
import { OwnGoodsSkeleton } from '../components/OwnGoodsRow'
import type { ShopActivity } from '../components/ShopActivity'
import { serviceShop, shopKindOf } from '../components/shopKinds'

interface Params {
  activity_id?: Id
  /** Only looks, as buyers do. A link tells it by its text. */
  user_auth?: boolean | 'true' | 'false'
  /** Whose goods are shown, in place of the user's own shop's. */
  shop_id?: Id
  titleText?: string
  comeType?: Id
}

/** The goods of an activity: for their shop to manage, for buyers to choose from. */
export default function LocalECommerceManagementGoods(params: Params) {
  const { activity_id, user_auth, shop_id, titleText, comeType } = params
  const kind = shopKindOf(comeType)
  const { marketing, pages, scenes } = kind
  useShellTitle(titleText)
  const looks = String(user_auth) === 'true'
  const activity = useLoad(() => marketing.getActivityInfo<ShopActivity>({ id: activity_id }), [marketing, activity_id])
  const { activity_type, activity_status, examine_status } = activity.data
  const goods = usePagedList(
    (page, limit) =>
      marketing.getActivityGoodsList<ActivityGoodsEntry[]>({ page, limit, activity_id, activity_type, shop_id }),
    [marketing, activity_id, activity_type, shop_id],
    { id: 'id', when: activity.state === 'ready' },
  )
  const remove = useRemoval(goods)
  if (activity.state !== 'ready') return <Page {...activity} skeleton={<NewsInfoPlaceholder />} />

  function add() {
    if (int(examine_status) === Review.refused) return toast('活动未通过审核，不能添加商品')
    if (int(activity_status) === EventStatus.over) return toast('活动已结束，不能再添加商品')
    NavigationService.navigate(pages.picker, {
      scene: isAmong(activity_type, 'crowdfunding') ? scenes.crowdfunding : scenes.activity,
      activity_id,
      activity_type,
    })
  }
  return (
    <CardList
      {...goods}
      ListHeaderComponent={<ActivityHead activity={activity.data} />}
      skeleton={<OwnGoodsSkeleton />}
      draw={(entry) => (
        <ActivityGoodsCard
          content={entry}
          user_auth={looks}
          activity_type={activity_type}
          isFamily={kind === serviceShop ? 1 : 0}
          deleteInfo={() => remove(entry, () => kind.removeEntry(entry, activity_type))}
          jumpGoodsInfo={({ id, goods_id }) =>
            NavigationService.navigate(pages.prices, {
              activity_type,
              activity_id,
              goods_id,
              id,
            })
          }
          handleCancleApply={({ id }) =>
            remove(
              entry,
              async () =>
                (await confirm('确认要取消申请吗？', CANCEL_OR_CONFIRM)) &&
                marketing.cancelApplyActivity({ id, activity_type }),
              ({ msg }) => toast(msg),
            )
          }
        />
      )}
    >
      {!looks && <GuardedButton title="添加商品" uploadTo={add} />}
    </CardList>
  )
}

const ActivityHead = ({ activity }: { activity: ShopActivity }) => (
  <View style={[card.column, styles.head]}>
    <Line>
      <ActivityLabel activity_type={activity.activity_type} />
      <Cut lines={2} style={look.heading}>
        {activity.activity_name}
      </Cut>
    </Line>
    {!!activity.activity_desc && <Cut lines={2}>活动简介：{activity.activity_desc}</Cut>}
    <Cut>
      活动时间：{activity.start_time}-{activity.end_time}
    </Cut>
  </View>
)

const styles = StyleSheet.create({ head: { paddingHorizontal: SW(30) } })
