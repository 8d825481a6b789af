/*
 * Lists goods with their price and the shopkeeper's profit, and opens a poster for the one to be
 * shared. A press first obtains a share log from the server and waits for the share domain, then
 * builds a page path that carries the log's id. `GoodsPoster` uses that path for its code and its
 * link alike, so a buyer from either can be traced to the same log.
 */
import { StyleSheet, View } from 'react-native'
import { BenefitsApi } from '@/api/BenefitsApi'
import { HomeApi } from '@/api/HomeApi'
import { NewsItemPlaceholder } from '@/components/basics/Placeholders'
import { OutlinedPill } from '@/components/buttons/small'
import { card, Cut, Gap, Line } from '@/components/cards/listing'
import { Price } from '@/components/cards/Price'
import { PagedList } from '@/components/lists/PagedList'
import { Photo } from '@/components/media/Picture'
import { loadShareDomain } from '@/components/share/shareDomain'
import { present } from '@/hooks/present'
import { useAction } from '@/hooks/useAction'
import { usePagedList } from '@/hooks/usePagedList'
import { CommonStyles, look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { SharePaths } from '@/utils/SharePaths'
import type { Id } from '@/utils/values'
import { GoodsPoster, type PromotedGoods } from './GoodsPoster'

interface Row extends PromotedGoods {
  goods_id: Id
  activity_type: Id
  goods_label: string
  /** What a shopkeeper earns by it, and what the server calls that. */
  shopkeeper_profit: Id
  shopkeeper_show_title: string
}

/** Goods that the platform asks shopkeepers to recommend. */
export default function ShopkeeperMainPush() {
  const act = useAction()
  const list = usePagedList((page, limit) => HomeApi.getShopkeeperGoodsList<Row[]>({ page, limit }), [], {
    id: 'goods_id',
  })

  // Without a log the server couldn't tell who has brought the buyer.
  const share = (goods: Row) =>
    act(async () => {
      // Run side by side, but both must be done before the poster mounts, as it reads the link's
      // base just once. If either rejects, no poster opens.
      const [log] = await Promise.all([BenefitsApi.addShareLog<{ log_id: Id }>({}), loadShareDomain()])
      // The refused answer is handed back to `act`, and no page is built without a log.
      if (log.code !== 200) return log
      const { goods_id, activity_type: good_type } = goods
      // The log is appended with `&`, which relies on `getPath` having begun a query. With a
      // `log_id` of 7 the path ends in `&log_id=7`. Note that `activity_type` is sent as
      // `good_type`.
      const page = `${SharePaths.getPath(15, { goods_id, good_type })}&log_id=${log.data.log_id}`
      await present<void>((close) => <GoodsPoster goods={goods} page={page} close={close} />, undefined)
    })

  return (
    <View style={CommonStyles.container}>
      <PagedList
        {...list}
        skeleton={<NewsItemPlaceholder imagePosi="left" />}
        renderList={({ item }) => <GoodsRow goods={item} share={() => share(item)} />}
      />
    </View>
  )
}

/**
 * The profit line needs a number above 0: "12.5" is shown as it came, while "0" or a missing value
 * becomes 0 or NaN and leaves the line out.
 */
const GoodsRow = ({ goods, share }: { goods: Row; share(): void }) => (
  <View style={[card.row, card.hairline, styles.row]}>
    <Photo uri={goods.cover_pic} style={styles.photo} />
    <View style={card.beside}>
      <Cut lines={2} style={look.cardTitle}>
        {goods.goods_name}
      </Cut>
      <Cut>{goods.goods_label}</Cut>
      <Price amount={goods.goods_price} />
      <Line>
        {Number(goods.shopkeeper_profit) > 0 && (
          <Cut lines={2} style={look.hint}>
            {goods.shopkeeper_show_title}：¥{goods.shopkeeper_profit}
          </Cut>
        )}
        <Gap />
        <OutlinedPill title="立即分享" onPress={share} />
      </Line>
    </View>
  </View>
)

const styles = StyleSheet.create({
  row: { paddingHorizontal: SW(30) },
  photo: { width: SW(240), height: SW(240), borderRadius: SW(12) },
})
