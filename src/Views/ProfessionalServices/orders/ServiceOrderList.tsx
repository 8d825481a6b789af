import { StyleSheet } from 'react-native'
import { ProfessionalServicesApi } from '@/api/ProfessionalServicesApi'
import { Text } from '@/components/basics/Text'
import { Cut } from '@/components/cards/listing'
import { OrderButtons } from '@/components/orders/OrderButtons'
import { OrderCard } from '@/components/orders/OrderCard'
import { OrderList } from '@/components/orders/OrderList'
import { t } from '@/i18n'
import { NavigationService } from '@/router/NavigationService'
import { look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import { buttonsFor } from './buttons'
import type { ServiceOrderRecord } from './ServiceOrderRecord'
import { ServiceOrderSummary } from './ServiceOrderSummary'
import { ServiceTime } from './ServiceTime'
import { isConsulting, titleOf, viewOf } from './states'

interface Props {
  /** Whose orders they are, an `OrderSide`. */
  side: number
  /** Under which they can be found, beside all of them. */
  states: number[]
  /** The one that opens. */
  order_status?: Id
}

/** What one side has ordered, or has to serve. */
export const ServiceOrderList = ({ side, states, order_status }: Props) => (
  <OrderList
    tabs={[
      { type_id: 0, type_name: t('all') },
      ...states.map((status) => ({ type_id: status, type_name: titleOf(status) })),
    ]}
    type={order_status}
    kind={side}
    load={load}
    card={(order) => <Card order={order} side={side} />}
  />
)

const load = (order_status: number, page: number, limit: number, type?: Id) =>
  ProfessionalServicesApi.getOrderList<ServiceOrderRecord[]>({ type, order_status, page, limit })

function Card({ order, side }: { order: ServiceOrderRecord; side: number }) {
  const { title, isRunning, isTimed, difference } = viewOf(order, side)
  const open = () =>
    NavigationService.navigate(isConsulting(order) ? 'ProfessionalServicesOrderDetails' : 'NeedOrderInfo', {
      order_id: order.id,
      type: side,
    })
  return (
    <OrderCard heading={<Cut style={look.secondary}>订单号：{order.order_sn}</Cut>} state={title} isRunning={isRunning}>
      <ServiceOrderSummary content={order} difference={difference} goToDetails={open} />
      {isTimed && (
        <Text style={[look.secondary, styles.time]}>
          剩余时间：
          <ServiceTime order={order} />
        </Text>
      )}
      <OrderButtons {...buttonsFor(order, side)} />
    </OrderCard>
  )
}

const styles = StyleSheet.create({ time: { marginBottom: SW(20) } })
