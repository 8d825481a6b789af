// Shops for goods and shops for home services are run on the same screens: what differs stands here, so that none asks.
import type { Answer, Operation } from '@/api/client/operation'
import { FamilyClassifyApi } from '@/api/FamilyClassifyApi'
import { FamilyShopManageApi } from '@/api/FamilyShopManageApi'
import { ShopClassifyApi } from '@/api/ShopClassifyApi'
import { ShopEntryApi } from '@/api/ShopEntryApi'
import { ShopManageApi } from '@/api/ShopManageApi'
import { replyOnService } from '@/components/orders/useEvaluationReply'
import { NavigationService } from '@/router/NavigationService'
import { ModuleType, PickerScene, UserStatus, type ValueOf } from '@/utils/numberings'
import { int, type Id } from '@/utils/values'

/** The `id` for which a form begins anew. */
export const NEW = -1

/** The calls for activities and coupons, which both lines name alike. */
type Marketing = Pick<
  typeof ShopManageApi,
  | 'getActivityList'
  | 'getActivityInfo'
  | 'addActivity'
  | 'getActivityGoodsList'
  | 'getActivityGoodsInfo'
  | 'getAddGoodsInfo'
  | 'addActivityGoods'
  | 'editActivityGoods'
  | 'cancelApplyActivity'
  | 'getShopCouponList'
  | 'addShopCoupon'
  | 'editShopCoupon'
  | 'getEditCouponInfo'
  | 'delCouponGoods'
  | 'addShopPlatformCoupon'
  | 'editPlatformCoupon'
>

export interface ShopKind {
  /** The number by which routes know it. */
  comeType: number
  line: ValueOf<typeof ModuleType>
  userStatus: ValueOf<typeof UserStatus>
  /** Tells how far the user has come as such a shop: a `ShopEntry`. */
  entry: Operation
  /** What it sells. */
  called: string
  /** How records name what it sells. */
  fields: { id: string; name: string; text: string; pictures: string; template: string }
  /** What its seller reads of each: how it stands, its figures by their labels, and the words around its price. */
  card: {
    states: { waiting: string; refused: string; on: string; off: string }
    figures: Record<string, string>
    price: [before: string, after: string]
  }

  /** The words around what comes with it. */
  contained: { title: string; add: string; heading: string; price: string }

  list: Operation<'page' | 'limit' | 'order' | 'keywords' | 'wares_type'>
  /** In an activity nothing can be deleted: then the answer's data have `status` 1 and the `phone` to call. */
  setShelf(id: Id, status: number): Promise<Answer<{ status?: Id; phone?: string } | null>>
  templates: Operation
  openForm(params: { id: Id; template_id?: Id; wares_type?: Id }): void

  addKey: Operation<'key_name'>
  editKey: Operation<'key_name' | 'id'>
  deleteKey: Operation<'id'>
  addValue: Operation<'value_name' | 'spec_key_id'>
  editValue: Operation<'value_name' | 'spec_key_id' | 'id'>
  deleteValue: Operation<'id'>

  evaluations<Row>(id: Id | undefined, page: { page: number; limit: number; evaluate_type: Id }): Promise<Answer<Row[]>>
  reply(evaluate_id: Id, reply_content: string): Promise<Answer>
  setStatus: Operation<'business_status' | 'suspend_business_reason' | 'suspend_business_content'>

  staff: Operation<'page' | 'limit'>
  invite: Operation<'keywords'>
  cancelInvitation: Operation<'staff_id'>
  dismiss: Operation<'staff_id'>
  giveRole: Operation<'role_id' | 'staff_id'>
  /** Without a page they come whole. */
  roles: Operation<'page' | 'limit'>
  role: Operation<'role_id'>
  addRole: Operation<'role_name' | 'rule'>
  editRole: Operation<'role_id' | 'role_name' | 'rule'>
  deleteRole: Operation<'role_id'>
  /** What a role can allow. */
  permissions: Operation

  marketing: Marketing
  /** Of an `activity_type`, by its place. */
  activityKinds: string[]
  /** How it asks for activities before they are narrowed. */
  allActivities: { activity_status?: number; activity_type?: number }
  removeEntry(entry: { id: Id; goods_id: Id; activity_id: Id }, activity_type?: Id): Promise<Answer>
  /** The classes of what it sells, in two levels. */
  classes: Operation<'type'>
  /** Its coupons are listed in all states at once too, and those of the platform always so. */
  mixesCoupons: boolean
  /** Of a stored coupon of its own more than the goods can be changed. */
  editsCoupons: boolean
  /** The picker's `scene`s. */
  scenes: { coupon: number; activity: number; crowdfunding: number }
  pages: {
    activities: 'LocalECommerceActivityManagement' | 'ReachHomeActivityMan'
    activity: 'LocalECommerceAddGoodActive' | 'ReachHomeAddActivity'
    entries: 'LocalECommerceManagementGoods' | 'ReachHomeManGoods'
    prices: 'LocalECommerceChangeGoodInfo' | 'ReachChangeGoodInfo'
    picker: 'LocalECommerceSelectGoods' | 'ReachHomeSelectService'
    coupons: 'LocalECommerceCouponManagement' | 'ReachHomeCouponMan'
    coupon: 'LocalECommercePublishCoupon' | 'ReachHomePublishCoupon'
  }
}

export const goodsShop: ShopKind = {
  comeType: 1,
  line: ModuleType.shops,
  userStatus: UserStatus.shops,
  entry: ShopClassifyApi.shopExamineStatusInfo,
  called: '商品',
  fields: {
    id: 'goods_id',
    name: 'goods_name',
    text: 'goods_desc',
    pictures: 'goods_pic',
    template: 'goods_template_id',
  },
  card: {
    states: { waiting: '待审核', refused: '审核拒绝', on: '上架中', off: '已下架' },
    figures: {
      '月销量：': 'month_sales_num',
      '评论数：': 'review_num',
      '浏览量：': 'read_num',
      '待核销：': 'not_confirm_num',
      '已核销：': 'confirm_num',
      '收藏量：': 'collect_num',
      '总销量：': 'total_sales_num',
      '库   存：': 'goods_stock',
      '运   费：¥': 'first_freight_fee',
      '核销失效：¥': 'invalid_confirm_num',
      '销售额：¥': 'goods_sales_money',
    },
    price: ['产品价格', ''],
  },
  contained: { title: '包含商品：', add: '添加商品', heading: '添加商品', price: '价格：' },
  list: ShopManageApi.getShopGoodsList,
  setShelf: (goods_id, status) => ShopManageApi.setShopGoods({ goods_id, status }),
  templates: ShopManageApi.getGoodsTemplateList,
  openForm: (params) => NavigationService.navigate('LocalECommerceEditGoodsType', params),
  addKey: ShopManageApi.addGoodsSpecKey,
  editKey: ShopManageApi.editGoodsSpecKey,
  deleteKey: ShopManageApi.delGoodsSpecKey,
  addValue: ShopManageApi.addGoodsSpecValue,
  editValue: ShopManageApi.editGoodsSpecValue,
  deleteValue: ShopManageApi.delGoodsSpecValue,
  evaluations: (id, page) => ShopManageApi.getShopEvaluateList({ ...page, goods_id: id ?? '' }),
  reply: (evaluate_id, reply_content) => ShopManageApi.addShopEvaluateReply({ evaluate_id, reply_content }),
  setStatus: ShopEntryApi.editShopBusinessStatus,
  staff: ShopManageApi.getStaffList,
  invite: ShopManageApi.addStaff,
  cancelInvitation: ShopManageApi.cancelInviteStaff,
  dismiss: ShopManageApi.delShopStaff,
  giveRole: ShopManageApi.setShopStaffRole,
  roles: ShopManageApi.getStaffRoleList,
  role: ShopManageApi.getEditRoleRuleInfo,
  addRole: ShopManageApi.addStaffRole,
  editRole: ShopManageApi.editRoleRule,
  deleteRole: ShopManageApi.delStaffRole,
  permissions: ShopManageApi.getStaffRuleList,
  marketing: ShopManageApi,
  activityKinds: ['全部', '预售', '限时秒杀', '促销满减', '众筹'],
  allActivities: {},
  removeEntry: ({ id, activity_id }, activity_type) =>
    ShopManageApi.delActivityGoods({ id, activity_type, activity_id }),
  classes: ShopClassifyApi.getGoodsClassifyList,
  mixesCoupons: true,
  editsCoupons: false,
  scenes: PickerScene,
  pages: {
    activities: 'LocalECommerceActivityManagement',
    activity: 'LocalECommerceAddGoodActive',
    entries: 'LocalECommerceManagementGoods',
    prices: 'LocalECommerceChangeGoodInfo',
    picker: 'LocalECommerceSelectGoods',
    coupons: 'LocalECommerceCouponManagement',
    coupon: 'LocalECommercePublishCoupon',
  },
}

export const serviceShop: ShopKind = {
  comeType: 2,
  line: ModuleType.homeServices,
  userStatus: UserStatus.homeServices,
  entry: FamilyClassifyApi.getFamilyShopExamineStatus,
  called: '服务',
  fields: {
    id: 'service_id',
    name: 'service_name',
    text: 'service_desc',
    pictures: 'service_pic',
    template: 'service_template_id',
  },
  card: {
    states: { waiting: '审核中', refused: '审核未通过', on: '上架中', off: '下架中' },
    figures: {
      '月销量：': 'month_sales_num',
      '评论数：': 'review_num',
      '浏览量：': 'read_num',
      '未核销：': 'not_confirm_num',
      '已核销：': 'confirm_num',
      '总销量：': 'total_sales_num',
      '库   存：': 'goods_stock',
    },
    price: ['', '起'],
  },
  contained: { title: '包含服务', add: '添加服务', heading: '包含服务', price: '价值：' },
  list: FamilyShopManageApi.getManageServiceList,
  setShelf: (service_id, status) => FamilyShopManageApi.setShopService({ service_id, status }),
  templates: FamilyShopManageApi.getServiceTemplateList,
  openForm: ({ id, template_id }) => NavigationService.navigate('LocalECommerceEditServiceType', { id, template_id }),
  addKey: FamilyShopManageApi.addFamilyGoodsSpecKey,
  editKey: FamilyShopManageApi.editFamilyGoodsSpecKey,
  deleteKey: FamilyShopManageApi.delFamilyGoodsSpecKey,
  addValue: FamilyShopManageApi.addFamilyGoodsSpecValue,
  editValue: FamilyShopManageApi.editFamilyGoodsSpecValue,
  deleteValue: FamilyShopManageApi.delFamilyGoodsSpecValue,
  evaluations: (id, page) => FamilyShopManageApi.getShopEvaluateList({ ...page, service_id: id }),
  reply: replyOnService,
  setStatus: FamilyShopManageApi.editHomeShopBusinessStatus,
  staff: FamilyShopManageApi.getHomeStaffList,
  invite: FamilyShopManageApi.addHomeStaff,
  cancelInvitation: FamilyShopManageApi.cancelHomeInviteStaff,
  dismiss: FamilyShopManageApi.delFamilyShopStaff,
  giveRole: FamilyShopManageApi.setHomeShopStaffRole,
  roles: FamilyShopManageApi.getReachStaffRoleList,
  role: FamilyShopManageApi.getHomeEditRoleRuleInfo,
  addRole: FamilyShopManageApi.addReachStaffRole,
  editRole: FamilyShopManageApi.editHomeRoleRule,
  deleteRole: FamilyShopManageApi.delReachStaffRole,
  permissions: FamilyShopManageApi.getReachStaffRuleList,
  marketing: FamilyShopManageApi,
  activityKinds: ['全部', '预售', '限时秒杀', '促销满减'],
  allActivities: { activity_status: 0, activity_type: 0 },
  removeEntry: ({ goods_id, activity_id }, activity_type) =>
    FamilyShopManageApi.delActivityGoods({ activity_id, goods_id, activity_type }),
  classes: FamilyClassifyApi.getGoodsClassifyList,
  mixesCoupons: false,
  editsCoupons: true,
  scenes: { coupon: 1, activity: 2, crowdfunding: 2 },
  pages: {
    activities: 'ReachHomeActivityMan',
    activity: 'ReachHomeAddActivity',
    entries: 'ReachHomeManGoods',
    prices: 'ReachChangeGoodInfo',
    picker: 'ReachHomeSelectService',
    coupons: 'ReachHomeCouponMan',
    coupon: 'ReachHomePublishCoupon',
  },
}

/** Of a route's `comeType`, `type` or `fromPage`: 2 is for home services. */
export const shopKindOf = (comeType?: Id) => (int(comeType) === serviceShop.comeType ? serviceShop : goodsShop)
