/*
 * Draws a shop's page for a buyer as one scrolling list whose rows depend on the open tab. A
 * single state object, `choice`, holds the tab, the press count and, for goods, the class and
 * keywords. Both the goods hook and the paged rows depend on it, so replacing it is what loads a
 * list anew. The shop, its coupons and the cart are kept beside the lists and refresh through
 * `reloadShop`. `frame` gives the three list branches the same head, bar and refresh.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { GoodsApi } from '@/api/GoodsApi'
import { PageHeader } from '@/components/bars/PageHeader'
import { SearchBar } from '@/components/bars/SearchBar'
import { TopTabList } from '@/components/bars/tabs'
import { FailedView } from '@/components/basics/EmptyView'
import { ImgContent, JobList, Paragraph } from '@/components/basics/Placeholders'
import { GoodsCard } from '@/components/cards/GoodsCard'
import { JobItemCard, type JobListItem } from '@/components/cards/JobCards'
import { CommentInput } from '@/components/comments/CommentInput'
import { ReceiveCouponModal } from '@/components/coupons/ReceiveCouponModal'
import { CLASS_COLUMN_WIDTH, ClassColumn } from '@/components/lists/ClassColumn'
import { PagedList } from '@/components/lists/PagedList'
import { PageGround } from '@/components/media/Picture'
import { EvaluationItem, type Evaluation } from '@/components/orders/EvaluationItem'
import { useEvaluationReply } from '@/components/orders/useEvaluationReply'
import { SpecPickerModal } from '@/components/purchase/SpecPickerModal'
import type { Shop } from '@/components/shops/Shop'
import { useShopCoupons } from '@/components/shops/useShopCoupons'
import { useHeight } from '@/hooks/useHeight'
import { useLoad } from '@/hooks/useLoad'
import { usePagedList } from '@/hooks/usePagedList'
import { t } from '@/i18n'
import { color, CommonStyles } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import { ActivityGoodsStrip, type RunningActivity } from '../components/ActivityGoodsStrip'
import { CartButton } from '../components/CartButton'
import { goodsShop } from '../components/shopKinds'
import { ShopHead } from './components/ShopHead'
import { ShopMerchantSection } from './components/ShopMerchantSection'
import { useShopCart } from './components/useShopCart'
import { useShopGoods, type GoodsChoice } from './components/useShopGoods'

const TITLE = '店铺主页'
/**
 * The numbers of activities, jobs and evaluations also go to the server as the `type` of the rows'
 * request, so they can't be renumbered for the page alone. Goods and merchant take their content
 * from other calls.
 */
const Tab = { goods: 1, activities: 2, jobs: 3, evaluations: 4, merchant: 5 }
const TABS = [
  { type_id: Tab.goods, type_name: t('good') },
  { type_id: Tab.activities, type_name: t('exercise') },
  { type_id: Tab.jobs, type_name: t('advertise') },
  { type_id: Tab.evaluations, type_name: t('comment') },
  { type_id: Tab.merchant, type_name: '商家' },
]

/** Which of the three it is, the tab tells. */
type Row = RunningActivity & JobListItem & Evaluation

/** A shop's page for its buyers: one list, whose card scrolls away while its tabs stay. */
export default function ShopHome({ shop_id, log_id }: { shop_id: Id; log_id?: Id }) {
  // Every press on a tab, the open one too, begins its list anew.
  const [choice, setChoice] = useState<GoodsChoice & { tab: number }>({ tab: Tab.goods, presses: 0 })
  // Merges into the current choice: with keywords "tea" set, choosing class 7 keeps the tab, the
  // presses and "tea". A press on a tab replaces the whole object instead, which drops the class
  // and the keywords.
  const choose = (change: Partial<GoodsChoice>) => setChoice({ ...choice, ...change })
  const { tab } = choice
  const hasRows = tab !== Tab.goods && tab !== Tab.merchant

  const shop = useLoad(() => GoodsApi.getShopDetailInfo<Shop>({ shop_id, type: 1, log_id }), [shop_id, log_id], {
    onReturn: true,
  })
  const coupons = useShopCoupons(shop_id, GoodsApi.getShopAllCouponList)
  // On the other tabs the choice is withheld, which switches off the hook's request for the
  // classes.
  const goods = useShopGoods(shop_id, tab === Tab.goods ? choice : undefined)
  // `choice` is compared as an object, so going from 3 presses to 4 loads again even though the
  // `type` sent is the same. A row is known by its `evaluate_id`, or by its `job_id` where the
  // first is null or undefined.
  const rows = usePagedList(
    (page, limit) => GoodsApi.getHomepageBottomList<Row[]>({ page, limit, shop_id, type: choice.tab }),
    [shop_id, choice],
    { id: (row) => row.evaluate_id ?? row.job_id, when: hasRows },
  )
  const reply = useEvaluationReply(rows, goodsShop.reply)

  // Serves as the retry of a failed head, as part of each list's refresh and as the cart hook's
  // callback. It doesn't restart the goods or the rows, so a change in the cart leaves their pages
  // as they are.
  function reloadShop() {
    shop.reload()
    coupons.reload()
  }
  const cart = useShopCart(shop_id, reloadShop)

  // The two heights size the class column: a page of 700 with a bar of 100 leaves it 600. The
  // column hangs below the bar in absolute position, so it adds nothing to the bar's measured
  // height.
  const [pageHeight, measurePage] = useHeight()
  const [barHeight, measureBar] = useHeight()

  /** What the lists of all tabs share. */
  const frame = (restart?: () => void) => ({
    ListHeaderComponent:
      shop.state === 'failed' ? (
        <FailedView isSmall retry={reloadShop} refusal={shop.refusal} style={styles.failed} />
      ) : (
        <ShopHead shop_id={shop_id} shop={shop.state === 'ready' ? shop.data : undefined} />
      ),
    bar: (
      <View style={styles.white} onLayout={measureBar}>
        <TopTabList
          TopTabList={TABS}
          activeIndex={tab}
          handleClick={(pressed) => setChoice({ tab: pressed, presses: choice.presses + 1 })}
        />
        {tab === Tab.goods && (
          <SearchBar
            key={choice.presses}
            removeShadow
            searchTo={(keywords) => (keywords === choice.keywords ? goods.list.restart() : choose({ keywords }))}
          />
        )}
        {goods.chosen && (
          <ClassColumn
            {...goods}
            onChoose={(one) => choose({ classId: one.goods_classify_1_id })}
            style={[styles.classes, { height: pageHeight - barHeight }]}
          />
        )}
      </View>
    ),
    footStyle: [styles.foot, goods.chosen && styles.besideClasses],
    onRefreshTime: rows.onRefreshTime,
    // `frame` is spread after the list's own props, so this handler replaces theirs. That is why
    // the list's restart is handed in: goods reload their classes and first page, the rows
    // restart, and the merchant tab, which passes nothing, reloads only the shop and its coupons.
    _onRefresh() {
      restart?.()
      reloadShop()
    },
  })

  // The open tab decides, not the row itself. It is called only while `hasRows` is true, so what
  // remains for the last branch is evaluations.
  const drawRow = (row: Row) =>
    tab === Tab.activities ? (
      <ActivityGoodsStrip content={row} type={9} titleText="活动商品" />
    ) : tab === Tab.jobs ? (
      <View style={styles.row}>
        <JobItemCard jobItem={row} type={row.position_type} />
      </View>
    ) : (
      <EvaluationItem content={row} hideBtn={row.user_auth} handleReply={reply.begin} />
    )

  // The three branches put a `PagedList` in the same place without a key, so React keeps one
  // instance across the tabs and changes its props. The merchant tab is a list of one row, the
  // shop itself, so that it scrolls under the same head and bar.
  return (
    <View style={CommonStyles.container}>
      <PageGround picture="/LocalECommerce/myShop/shopBg.png" height={256} resizeMode="cover" />
      <PageHeader navTitle={TITLE} showLeftBtn type={1}>
        <CartButton shop_id={shop_id} width={64} />
      </PageHeader>
      <View style={styles.page} onLayout={measurePage}>
        {tab === Tab.goods ? (
          <PagedList
            {...goods.list}
            {...frame(goods.list._onRefresh)}
            skeleton={<GoodsPlaceholder />}
            renderList={({ item }) => (
              <View style={[styles.row, styles.besideClasses]}>
                <GoodsCard
                  goodInfo={item}
                  shop_id={shop_id}
                  card_num={item.cart_num}
                  type={item.activity_type}
                  status={2}
                  maxWidth={345}
                  title={TITLE}
                  handleA={() => {
                    cart.changed()
                    // Does nothing unless the goods have `goods_spec` 2 and a count in the cart.
                    // Otherwise it fetches the row's page again, for index 23 that is page 3, and
                    // writes the cart line found there into the row.
                    return goods.findCartLine(item)
                  }}
                />
              </View>
            )}
          />
        ) : hasRows ? (
          <PagedList
            {...rows}
            {...frame(rows.restart)}
            skeleton={<JobList />}
            renderList={({ item }) => drawRow(item)}
          />
        ) : (
          <PagedList
            {...frame()}
            groupList={[shop.data]}
            keyOf={() => 'merchant'}
            hideBottomTip
            renderList={({ item }) => <ShopMerchantSection info={item} selectCoupon={coupons.show} />}
          />
        )}
      </View>
      <CommentInput {...reply.input} placeholderText="我也说两句/回复" />
      <ReceiveCouponModal {...coupons.modal} />
      {cart.picker && <SpecPickerModal {...cart.picker} type={1} status={2} />}
    </View>
  )
}

/**
 * Like `styles`, it is defined below its use. That works because both are read only when the page
 * renders, after the whole module has run.
 */
const GoodsPlaceholder = () => (
  <View style={styles.placeholder}>
    <ImgContent width={200} height={200} radius={12} />
    <View style={styles.page}>
      <Paragraph widths={[90, 60, 40]} />
    </View>
  </View>
)

/**
 * `besideClasses` comes after `row` or `foot`, and its `paddingLeft` wins over their
 * `paddingHorizontal` on the left side. The right side keeps its 30, while the left leaves room
 * for the column, which takes none in the layout itself.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  failed: { marginHorizontal: SW(30), paddingVertical: SH(60), borderRadius: SW(20), backgroundColor: color.white },
  white: { backgroundColor: color.white },
  row: { paddingHorizontal: SW(30), backgroundColor: color.white },
  placeholder: { flexDirection: 'row', gap: SW(20), paddingVertical: SH(24) },
  // They hang from the bar, so that they stay in reach however far the rows scroll.
  classes: { position: 'absolute', top: '100%' },
  foot: { paddingHorizontal: SW(30) },
  besideClasses: { paddingLeft: CLASS_COLUMN_WIDTH + SW(20) },
})
