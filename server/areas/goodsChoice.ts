// A shop's own goods, to choose from for a coupon, a suit, an activity or a live. And the classes of all goods.
import { FamilyClassifyApi } from '@/api/FamilyClassifyApi'
import { ShopClassifyApi } from '@/api/ShopClassifyApi'
import { EITHER_WAY, PickerScene, SellerWaresType } from '@/utils/numberings'
import { pageOf, serve, serveUser, TopLevel } from '../answers'
import { classIdOf, classNameOf, classRecords, classTrees, isClass } from '../records/classes'
import { coverOf, goodsRecord, kindOf, specificationsOf, waresTypeOf } from '../records/goods'
import { hasWords } from '../records/lists'
import { isOfClasses, lines, offersOf, type Offer } from '../records/offers'
import { PLENTY, type HomeService } from '../records/services'
import { obstacleOf } from '../records/shopActivities'
import { byId, region, type Fact } from '../region'
import type { User } from '../region/users'

type Goods = Fact<'goods'>

const classesOf = (offer: Offer) => lines.goods.classesOf(offer)

serve(ShopClassifyApi.getGoodsFirstClassifyList, ({ shop_id }) => {
  const names = shop_id
    ? region.goods.filter((goods) => goods.shop_id === Number(shop_id)).map((goods) => classesOf(goods)[0])
    : classTrees.goods.map(({ classify_name }) => classify_name)
  return new TopLevel({ list: classRecords(names, 'goods_classify_1_id') })
})

serve(ShopClassifyApi.getGoodsSecondClassifyList, ({ goods_classify_1_id }) => {
  const first = classTrees.goods.find(({ classify_name }) => classify_name === classNameOf(goods_classify_1_id))
  const names = first?.children.map(({ classify_name }) => classify_name) ?? []
  return new TopLevel({ list: classRecords(names, 'goods_classify_2_id') })
})

interface Purpose {
  /** A `PickerScene`. */
  scene: string
  /** Of a suit, whose goods all go its way. */
  goods_type?: string
}

function fits(goods: Offer, { scene: asked, goods_type }: Purpose) {
  const scene = Number(asked)
  if (scene === PickerScene.activity || scene === PickerScene.crowdfunding)
    return !obstacleOf(goods as Goods, scene === PickerScene.crowdfunding)
  if (goods.state || waresTypeOf(goods) === SellerWaresType.crowdfunded) return false
  return scene !== PickerScene.suit || [EITHER_WAY, goods_type].includes(String(kindOf(goods as Goods)))
}

const choicesOf = (user: User, purpose: Purpose) =>
  offersOf(lines.goods, user).filter((goods) => fits(goods, purpose)) as Goods[]

serveUser(ShopClassifyApi.getShopHasClassifyInfo, (purpose, user) => {
  const [goods] = choicesOf(user, purpose)
  const [first, second] = goods ? classesOf(goods).map(classIdOf) : [0, 0]
  return { goods_classify_1_id: first, goods_classify_2_id: second }
})

serveUser(ShopClassifyApi.getChooseGoodsList, ({ page, limit, keywords, ...purpose }, user) => {
  const rows = choicesOf(user, purpose)
    .filter((goods) => isOfClasses(goods, purpose.goods_classify_1_id, purpose.goods_classify_2_id))
    .filter(({ name }) => hasWords([name], keywords))
    .map((goods) => ({ ...goodsRecord(goods), supply_price: String(goods.supply_price ?? goods.price) }))
  return pageOf(rows, page, limit)
})

// A suit knows a specification by its `id`, a coupon by its `goods_spec_id`.
serveUser(ShopClassifyApi.getChooseGoodsSpecInfo, ({ goods_id }, user) => {
  const goods = byId(offersOf(lines.goods, user), goods_id) as Goods
  const list = specificationsOf(goods).map((one) => ({ ...one, id: one.goods_spec_id, goods_id: goods.id }))
  return new TopLevel({ list })
})

// Of home services

const FOR_ACTIVITY = '2'

const ownServices = (user: User) => offersOf(lines.services, user) as (Offer & HomeService)[]

const isOnOffer = (service: HomeService, scene: string) =>
  scene === FOR_ACTIVITY ? !obstacleOf(service as unknown as Goods, false) : !service.state

serveUser(FamilyClassifyApi.getChooseGoodsList, ({ page, limit, keywords, scene, ...asked }, user) => {
  const rows = ownServices(user)
    .filter((service) => isOnOffer(service, scene))
    .filter(({ classes }) => isClass(classes[0], asked.goods_classify_1_id))
    .filter(({ classes }) => isClass(classes[1], asked.goods_classify_2_id))
    .filter(({ name }) => hasWords([name], keywords))
    .map((service) => ({
      goods_id: service.id,
      goods_name: service.name,
      cover_pic: coverOf(service),
      goods_stock: service.stock ?? PLENTY,
      total_sales_num: service.sold,
      goods_price: String(service.price),
      supply_price: String(service.supply_price ?? service.price),
      goods_spec: service.specifications ? 2 : 1,
    }))
  return pageOf(rows, page, limit)
})

serve(FamilyClassifyApi.getGoodsClassifyList, () => new TopLevel({ list: classTrees.services }))
