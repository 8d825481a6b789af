const numbered = (...names: string[]) => names.map((name, id) => ({ name, id }))

/** By what one's own posts and collections are narrowed alike. */
export const byOffer = { field: 'publish_type', options: numbered('全部', '出售', '求购') }
export const byKind = { field: 'goods_type', options: numbered('全部', '二手物品', '二手车辆') }
