import { GoodsApi } from '@/api/GoodsApi'
import { MyOrdersCard } from '@/components/basics/CentreCard'
import { useLoad } from '@/hooks/useLoad'
import { t } from '@/i18n'
import { NavigationService } from '@/router/NavigationService'
import type { Id } from '@/utils/values'

const { navigate } = NavigationService
const BUYER = 1
const orders = (type: number) => () => navigate('LocalECommerceMyOrder', { type })

/** A state's `name` is that of its text and of its picture, its `id` that of its count. */
const STATES = [
  { id: 1, name: 'toBePaid', open: orders(1) },
  { id: 2, name: 'toBeDelivered', open: orders(2) },
  { id: 3, name: 'delivered', open: orders(3) },
  { id: 5, name: 'toBeEvaluated', open: orders(5) },
  { id: 7, name: 'services', open: () => navigate('LocalECommerceAfterSale', { type: 0, userStatus: BUYER }) },
] as const

type Counts = Record<number, { total_num?: Id } | undefined>

/** The buyer's orders by state, with how many wait in each. */
export function MyOrders() {
  // The whole answer's data, since counts by number may come as a list too.
  const counts = useLoad(() => GoodsApi.getOrderNumInfo<Counts>({ type: BUYER }), [], { onReturn: true }).beside.data
  const states = STATES.map(({ id, name, open }) => ({
    name: t(name),
    picture: `/LocalECommerce/user/${name}.png`,
    count: counts?.[id]?.total_num,
    open,
  }))
  return <MyOrdersCard states={states} openAll={orders(0)} />
}
