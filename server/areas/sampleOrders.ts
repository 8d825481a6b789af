/*
 * Charges for a sample order and tells whether it is paid, both under one key built from its id.
 */
import { serve } from '../answers'
import { charge, isPaid } from '../state/payments'
import { SampleOrderApi } from '../SampleOrderApi'

serve(SampleOrderApi.toPay, ({ order_id, pay_type }) =>
  charge(pay_type, { key: `sample order ${order_id}`, title: '临禾农场脆甜草莓', cents: 5980 }),
)
serve(SampleOrderApi.orderInfo, ({ order_id }) => ({ isPaid: isPaid(`sample order ${order_id}`) }))
