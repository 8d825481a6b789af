import type { User } from '../region/users'

export interface CartLine {
  cart_id: number
  user_id: number
  /** Or a suit's id. */
  goods_id: number
  /** Missing where the goods have no specifications. */
  goods_spec_id?: number
  goods_num: number
  /** The checkout takes the ticked lines. */
  isTicked: boolean
}

const lines = new Set<CartLine>()
let lastId = 9000

/** A user's lines, the oldest first. A guest has none. */
export const cartOf = (user?: User) => [...lines].filter(({ user_id }) => user_id === user?.id)

export const emptyLine = (user: User, goods_id: number, goods_spec_id?: number): CartLine => ({
  cart_id: ++lastId,
  user_id: user.id,
  goods_id,
  goods_spec_id,
  goods_num: 0,
  isTicked: true,
})

/** A line is in the cart for as long as it holds something. */
export function setQuantity(line: CartLine, goods_num: number) {
  line.goods_num = goods_num
  if (goods_num > 0) lines.add(line)
  else lines.delete(line)
}

/** Of all specifications together. */
export const countInCart = (user: User | undefined, goods_id: number) =>
  cartOf(user).reduce((sum, line) => sum + (line.goods_id === goods_id ? line.goods_num : 0), 0)
