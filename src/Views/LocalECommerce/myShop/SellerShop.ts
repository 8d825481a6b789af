import type { Shop } from '@/components/shops/Shop'
import type { Id } from '@/utils/values'

/** A shop as those who work there see it. */
export interface SellerShop extends Shop {
  /** Of home services: a firm or a person. */
  entry_type?: Id
  /** The last day that the entry fee has paid for. 0: it has no end. */
  entry_fee_expire_time?: Id
  license_pic?: string[]
  suspend_business_reason?: Id
  suspend_business_content?: string
}
