import { ShopClassifyApi } from '@/api/ShopClassifyApi'
import { StaffSelect } from '@/components/orders/StaffSelect'
import type { Id } from '@/utils/values'
import { shipWith } from './shipWith'

const CHOOSE = '请选择配送人员'

const loadStaff = () => ShopClassifyApi.getShopStaffList<{ id: Id; username?: string }[]>()

export const shipByStaff = (order_id: Id) =>
  shipWith(order_id, {
    heading: CHOOSE,
    field: 'staff_id',
    missing: CHOOSE,
    draw: (staff_id, change) => (
      <StaffSelect
        called="配送人员"
        load={loadStaff}
        idOf={({ id }) => id}
        nameOf={({ username }) => username}
        chosenId={staff_id}
        onChoose={change}
      />
    ),
  })
