import { StyleSheet } from 'react-native'
import { Text } from '@/components/basics/Text'
import { OutlinedPill } from '@/components/buttons/small'
import { openGoods } from '@/components/cards/goods/goods'
import { Line } from '@/components/cards/listing'
import { confirm } from '@/components/dialogs/confirm'
import { useAction } from '@/hooks/useAction'
import { t } from '@/i18n'
import { Pressable } from '@/platform/Pressable'
import { color, look } from '@/styles'
import { Review, ShopOrFamily } from '@/utils/numberings'
import { SW } from '@/utils/ScreenUtils'
import { int, isOne, type Id } from '@/utils/values'
import { OwnGoodsRow } from './OwnGoodsRow'

/** Goods, or a home service, that were entered in an activity. */
export interface ActivityGoodsEntry {
  id: Id
  activity_id: Id
  goods_id: Id
  goods_name: string
  cover_pic?: string
  goods_stock?: Id
  buy_num?: Id
  supply_price?: Id
  goods_price?: Id
  /** A `Review`. */
  examine_status?: Id
}

const REVIEWS = new Map([
  [Review.waiting, '待审核'],
  [Review.approved, '审核通过'],
  [Review.refused, '审核拒绝'],
])

interface Props {
  content: ActivityGoodsEntry
  /** Only looks: a press opens the goods, and nothing can be changed. */
  user_auth?: boolean
  activity_type?: Id
  /** 1 = a home service. */
  isFamily?: Id
  deleteInfo(content: ActivityGoodsEntry): void
  /** The user has agreed to another review. */
  jumpGoodsInfo(content: ActivityGoodsEntry): void
  handleCancleApply(content: ActivityGoodsEntry): void
}

/** What takes part in an activity, in a `CardList`. */
export function ActivityGoodsCard({ content, user_auth, activity_type, isFamily, ...on }: Props) {
  const { goods_id } = content
  const goods = { ...content, total_sales_num: content.buy_num }
  const act = useAction()
  if (user_auth) {
    const shop_or_family = isOne(isFamily) ? ShopOrFamily.homeServices : ShopOrFamily.shops
    const type = isOne(isFamily) ? undefined : activity_type
    return (
      <Pressable
        role="link"
        onPress={() => openGoods({ goodInfo: { goods_id, activity_type }, type, title: '商品管理', shop_or_family })}
      >
        <OwnGoodsRow goods={{ ...goods, supply_price: undefined, goods_price: undefined }} />
      </Pressable>
    )
  }

  const change = () =>
    act(async () => {
      if (await confirm('信息修改后需等待重新审核才可上线，是否去修改信息？')) on.jumpGoodsInfo(content)
    })
  const review = int(content.examine_status)
  return (
    <>
      <Text style={[look.secondary, styles.review]}>{REVIEWS.get(review)}</Text>
      <OwnGoodsRow goods={goods} />
      {review !== Review.approved && (
        <Line style={styles.buttons}>
          {review === Review.waiting ? (
            <OutlinedPill title="取消申请" onPress={() => on.handleCancleApply(content)} />
          ) : (
            <>
              <OutlinedPill title={t('delete')} tint={color.textGrayColorTwo} onPress={() => on.deleteInfo(content)} />
              <OutlinedPill title="修改信息" onPress={change} />
            </>
          )}
        </Line>
      )}
    </>
  )
}

const styles = StyleSheet.create({
  review: { alignSelf: 'flex-end', marginBottom: -SW(22), color: color.themeColor, fontWeight: '700' },
  buttons: { justifyContent: 'flex-end', columnGap: SW(16) },
})
