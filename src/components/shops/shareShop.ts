import { BenefitsApi } from '@/api/BenefitsApi'
import type { Operation } from '@/api/client/operation'
import { SharePaths } from '@/utils/SharePaths'
import type { Id } from '@/utils/values'
import { openShareSheet } from '../share/ShareSheet'
import type { Shop } from './Shop'

/** How a line shares its shops. */
interface ShopShares {
  /** Of `SharePaths`. */
  page: number
  /** A `ShareTitleKind`. */
  share_module: number
  /** A `ShareTokenModule`. */
  module_type: number
  record: Operation<'share_type' | 'shop_id'>
}

/** Opens the share sheet for a shop. Each share earns points and is recorded. */
export const shareShop = (shop_id: Id, { name, logo, desc }: Shop, line: ShopShares) =>
  openShareSheet(
    {
      title: name,
      imgPath: logo,
      des: desc,
      notShow: 8,
      share_module: line.share_module,
      linkUrl: SharePaths.getPath(line.page, { shop_id }),
      tokenParameter: { jump_id: shop_id, module_type: line.module_type },
    },
    {
      shareSuccess: () =>
        void Promise.allSettled([
          BenefitsApi.doTheTask({ type: 2, target: 2, other_id: shop_id }),
          line.record({ share_type: 2, shop_id }),
        ]),
    },
  )
