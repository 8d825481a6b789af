/** What the line's home lists. */
export const ListKind = { services: 1, firms: 2, people: 3 }

/** By the `entry_type` of its shops. */
export const SHOP_KINDS = [
  { type_id: 1, type_name: '企业工商户' },
  { type_id: 2, type_name: '个人商家' },
]
