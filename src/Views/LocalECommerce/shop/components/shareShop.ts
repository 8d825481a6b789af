/*
 * Turns a shop into the share sheet's two arguments: what is shared, with a link and token for its
 * id, and what follows a success. Neither request goes out before the sheet calls `shareSuccess`.
 */
import { BenefitsApi } from '../../../../api/BenefitsApi'
import { ShopEntryApi } from '../../../../api/ShopEntryApi'
import { openShareSheet } from '../../../../components/share/ShareSheet'
import { ShareTitleKind, ShareTokenModule } from '../../../../utils/numberings'
import { SharePaths } from '../../../../utils/SharePaths'
import type { Id } from '../../../../utils/values'
import type { Shop } from '../../components/Shop'

/** Opens the share sheet for a shop. Each share earns points and is recorded. */
export const shareShop = (shop_id: Id, { name, logo, desc }: Shop) =>
  openShareSheet(
    {
      title: name,
      imgPath: logo,
      des: desc,
      notShow: 8,
      share_module: ShareTitleKind.shops,
      linkUrl: SharePaths.getPath(18, { shop_id }),
      tokenParameter: { jump_id: shop_id, module_type: ShareTokenModule.shop },
    },
    {
      // `allSettled` never rejects, so one request's failure neither hides the other's result nor
      // goes unhandled.
      shareSuccess: () =>
        void Promise.allSettled([
          BenefitsApi.doTheTask({ type: 2, target: 2, other_id: shop_id }),
          ShopEntryApi.addShopShare({ share_type: 2, shop_id }),
        ]),
    },
  )
