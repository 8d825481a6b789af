import { color } from '@/styles'
import { ExpandableText } from '../basics/ExpandableText'
import { Counters } from '../basics/Profile'
import type { Shop } from './Shop'

/** What a shop says of itself, and how much it has. What it offers is `called` so. */
export const ShopSummary = ({ shop, called }: { shop: Shop; called: string }) => (
  <>
    {!!shop.desc && <ExpandableText>店铺介绍：{shop.desc}</ExpandableText>}
    <Counters
      ink={color.textGrayColor}
      counters={[
        [called, shop.goods_num],
        ['店铺活动', shop.activity_num],
        ['粉丝数', shop.fans_num],
        ['分享', shop.share_num],
      ]}
    />
  </>
)
