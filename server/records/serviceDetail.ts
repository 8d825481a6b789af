/*
 * Builds the answer for a home service's page from its list row, its shop's page and one proposed
 * specification. `specificationsToChoose` picks that one, and `serviceDetail` takes price and
 * stock from it, or from the service where there is none.
 */
import { photo } from '../pictures/photo'
import type { User } from '../region/users'
import { couponsToTake, couponTexts } from './coupons'
import { activityOf, limitOf, stockOf } from './goods'
import { blocksOf, Description, richTextOf } from './goodsDetail'
import { containedIn } from './offerForms'
import type { Offer } from './offers'
import {
  asGoods,
  homeServiceRecord,
  listPriceOfService,
  sellerOf,
  serviceSpecifications,
  type HomeService,
} from './services'
import { shopPage } from './shops'

const isInStock = ({ goods_stock }: { goods_stock: number }) => goods_stock > 0

/** The specifications, and the one that is proposed. */
export function specificationsToChoose(service: HomeService) {
  const spec_list = serviceSpecifications(service)
  // With stocks of 0, 4 and 999 the second is proposed. If all are sold out it is the first, so a
  // price still shows; null comes only from an empty list.
  return { spec_list, default_spec_info: spec_list.find(isInStock) ?? spec_list.at(0) ?? null }
}

/** A home service as its own page gets it. Price and stock are those of the specification that is proposed. */
export function serviceDetail(service: HomeService, user?: User, lng?: string, lat?: string) {
  const offer = service as Offer
  const { id, photos, specifications } = service
  const shop = sellerOf(service)
  // Renamed because `lng` and `lat` are already the position from which `homeServiceRecord` tells
  // the distance.
  const { address_info, lng: shop_lng, lat: shop_lat, phone } = shopPage(shop)
  const record = homeServiceRecord(service, lng, lat, user)
  const chosen = specificationsToChoose(service).default_spec_info
  const goods_price = chosen?.goods_price ?? record.goods_price
  // The order matters: `record` is spread first, so that later fields replace its own, as
  // `goods_price` does with the price of the proposed specification.
  return {
    ...record,
    ...activityOf(service),
    service_id: id,
    banner_pic: photos.map((one) => photo(one, id)),
    goods_price,
    market_price: chosen?.market_price ?? listPriceOfService(service),
    activity_goods_price: goods_price,
    activity_target_price: String(service.price),
    goods_spec: specifications ? 2 : 1,
    goods_spec_id: chosen?.goods_spec_id ?? 0,
    spec_info: chosen ? [{ spec_value_name: chosen.spec_name }] : [],
    goods_stock: chosen?.goods_stock ?? stockOf(asGoods(service)),
    limit_buy_num: limitOf(asGoods(service)).most ?? 0,
    write_off_max_num: 1,
    coupon_list: couponTexts(couponsToTake(asGoods(service), user)),
    contain_goods_list: containedIn(offer),
    buy_notice: offer.notice ?? shop.notice ?? '',
    ...(service.rich_story
      ? { desc_type: Description.richText, detail: richTextOf(offer) }
      : {
          desc_type: Description.blocks,
          detail: blocksOf(offer).map(({ text, pictures }) => ({
            service_desc: text,
            service_pic: pictures,
          })),
        }),
    shop_id: shop.id,
    shop_logo: record.logo,
    favorable_rate: shop.score,
    shop_address: address_info,
    shop_lng,
    shop_lat,
    phone,
  }
}
