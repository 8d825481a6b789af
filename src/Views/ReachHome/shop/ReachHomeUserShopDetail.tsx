/*
 * Shows a shop to its customers: its head, three tabs of rows under it, and a bar to follow,
 * share, call or chat. Shop, coupons and rows are loaded apart, so a failed shop still leaves the
 * tabs usable. The tab is a field of the filter that is sent with the list request, so one
 * endpoint and one PagedList serve all three kinds of row, and the tab decides how a row is drawn.
 * While a reply is being written, the bottom bar gives way to the comment field.
 */
import { useEffect, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { FamilyShopApi } from '@/api/FamilyShopApi'
import { PageHeader } from '@/components/bars/PageHeader'
import { TopTabList } from '@/components/bars/tabs'
import { FailedView } from '@/components/basics/EmptyView'
import { Paragraph } from '@/components/basics/Placeholders'
import { JobItemCard, type JobListItem } from '@/components/cards/JobCards'
import { card } from '@/components/cards/listing'
import { CommentInput } from '@/components/comments/CommentInput'
import { ReceiveCouponModal } from '@/components/coupons/ReceiveCouponModal'
import { PagedList, type PagedListHandle } from '@/components/lists/PagedList'
import { PageGround } from '@/components/media/Picture'
import { EvaluationItem, type Evaluation } from '@/components/orders/EvaluationItem'
import { replyOnService, useEvaluationReply } from '@/components/orders/useEvaluationReply'
import { positionNow, useFirstPosition } from '@/components/place/position'
import type { Shop } from '@/components/shops/Shop'
import { useShopCoupons } from '@/components/shops/useShopCoupons'
import { useFilter } from '@/hooks/useFilter'
import { useLoad } from '@/hooks/useLoad'
import { usePagedList } from '@/hooks/usePagedList'
import { color, CommonStyles } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import { ReachHomeServiceCard, ServicePlaceholder, type HomeServiceItem } from '../components/ReachHomeServiceCard'
import { ShopHead } from './components/ShopHead'
import { ShopPageBottomBar } from './components/ShopPageBottomBar'

/**
 * These numbers go to the API as type and are the tabs' ids as well, so they cannot be renumbered
 * to close the gap at 2.
 */
const Tab = { services: 1, jobs: 3, evaluations: 4 }
const TABS = [
  { type_id: Tab.services, type_name: '服务' },
  { type_id: Tab.jobs, type_name: '招聘' },
  { type_id: Tab.evaluations, type_name: '评论' },
]

/** Which of the three it is, the tab tells. */
type Row = HomeServiceItem & JobListItem & Evaluation

interface Params {
  shop_id: Id
  /** The share whose link was opened. */
  log_id?: Id
  /** Whoever comes from one of its services, whichever, sees them at once. */
  goods_index?: Id
}

/** A shop for home services as its customers see it. */
export default function ReachHomeUserShopDetail({ shop_id, log_id, goods_index }: Params) {
  // Opens on the services. Changing the type changes the filter, on which the rows below depend.
  const [filter, change] = useFilter({ type: Tab.services })
  const { type } = filter.fields
  const shop = useLoad(
    () => FamilyShopApi.getShopDetailInfo<Shop>({ shop_id, ...positionNow(), log_id }),
    [shop_id, log_id],
    { onReturn: true, showsRefusal: true },
  )
  const coupons = useShopCoupons(shop_id, FamilyShopApi.getShopAllCouponList)
  // The rows of the three tabs carry different ids, so the more specific ones are tried first: a
  // job with both job_id and id is known by its job_id. As ?? passes over null and undefined only,
  // an id of 0 still counts.
  const rows = usePagedList(
    (page, limit) => FamilyShopApi.getHomepageBottomList<Row[]>({ page, limit, shop_id, ...filter.fields }),
    [shop_id, filter],
    { id: (row) => row.evaluate_id ?? row.job_id ?? row.id },
  )
  // Both tell distances.
  useFirstPosition(() => {
    shop.reload()
    rows.refresh()
  })
  // A review row starts a reply through begin; input then drives the comment field and hides the
  // bottom bar.
  const reply = useEvaluationReply(rows, replyOnService)

  const list = useRef<PagedListHandle>(null)
  // Only the presence of goods_index counts, so 0 asks for the scroll just as 7 does, and both
  // lead to the first row. It is a ref because clearing it needs no new render.
  const awaitsRows = useRef(goods_index !== undefined)
  // Both must be there: the placeholder of the head has another height than the loaded one, so
  // scrolling earlier could end in the wrong place, and without rows there is nothing to scroll
  // to.
  const isLaidOut = shop.state === 'ready' && rows.groupList.length > 0
  // Scrolls once in the life of the page. The flag is cleared first, so when a change of tab
  // empties and refills the rows and isLaidOut turns true again, the customer is not moved a
  // second time.
  useEffect(() => {
    if (!isLaidOut || !awaitsRows.current) return
    awaitsRows.current = false
    list.current?.scrollToRow(0)
  }, [isLaidOut])

  // The retry of the failed head uses this alone and leaves the rows as they are; pulling down
  // restarts those too.
  function reloadShop() {
    shop.reload()
    coupons.reload()
  }

  return (
    <View style={CommonStyles.greyContainer}>
      <PageGround picture="/LocalECommerce/myShop/shopBg.png" height={256} resizeMode="cover" />
      <PageHeader navTitle="店铺主页" showLeftBtn type={1} />
      <PagedList
        ref={list}
        {...rows}
        _onRefresh={() => {
          rows.restart()
          reloadShop()
        }}
        ListHeaderComponent={
          shop.state === 'failed' ? (
            <FailedView isSmall retry={reloadShop} refusal={shop.refusal} style={styles.failed} />
          ) : (
            <ShopHead shop={shop.state === 'ready' ? shop.data : undefined} selectCoupon={coupons.show} />
          )
        }
        bar={<TopTabList TopTabList={TABS} activeIndex={type} handleClick={(pressed) => change({ type: pressed })} />}
        skeleton={
          type === Tab.services ? (
            <ServicePlaceholder />
          ) : (
            <View style={card.apart}>
              <Paragraph widths={[60, 90, 40]} />
            </View>
          )
        }
        renderList={({ item }) =>
          type === Tab.services ? (
            <ReachHomeServiceCard info={item} notShowDistance />
          ) : type === Tab.jobs ? (
            <View style={styles.job}>
              <JobItemCard jobItem={item} type={item.position_type} />
            </View>
          ) : (
            <EvaluationItem content={item} hideBtn={item.user_auth} handleReply={reply.begin} />
          )
        }
      />
      {!reply.input.inputShow && <ShopPageBottomBar shop_id={shop_id} shop={shop} />}
      <CommentInput {...reply.input} placeholderText="请输入内容..." />
      <ReceiveCouponModal {...coupons.modal} />
    </View>
  )
}

/**
 * The failed card has the margins and the radius of ShopHead's card, whose place it takes. The job
 * card is clipped, since otherwise its own corners could show beyond the rounded ones.
 */
const styles = StyleSheet.create({
  failed: {
    margin: SW(30),
    marginTop: SW(12),
    paddingVertical: SH(60),
    borderRadius: SW(16),
    backgroundColor: color.white,
  },
  job: { marginTop: SW(20), marginHorizontal: SW(30), borderRadius: SW(16), overflow: 'hidden' },
})
