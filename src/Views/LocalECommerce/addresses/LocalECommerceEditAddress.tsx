/*
 * Loads the address of one order into the shared form and writes it back to that order. The region
 * is plain text here: the picker's `allAddressInfo` replaces `regionText`, and no region ids are
 * kept or sent.
 */
import { GoodsOrderApi } from '@/api/GoodsOrderApi'
import { AddressForm } from '@/components/addresses/AddressForm'
import { RegionRow } from '@/components/pickers/PlaceRows'
import { useEditForm } from '@/hooks/useEditForm'
import type { Id } from '@/utils/values'

/**
 * The order's own names for the address. `toForm` turns `region_info` into `regionText` and
 * `user_address_info` into `detail`, and `save` turns them back, so a renamed field has to change
 * in both.
 */
type OrderAddress = Record<'linkman' | 'phone' | 'region_info' | 'user_address_info', string>

/** A seller changes where one order goes. The buyer's address book stays as it is. */
export default function LocalECommerceEditAddress({ order_id, returnData }: { order_id: Id; returnData(): void }) {
  const editing = useEditForm(
    {
      empty: { linkman: '', phone: '', regionText: '', detail: '' },
      load: () => GoodsOrderApi.getOrderAddressInfo<OrderAddress>({ order_id }),
      toForm: ({ linkman, phone, region_info, user_address_info }) => ({
        linkman,
        phone,
        regionText: region_info,
        detail: user_address_info,
      }),
      save: ({ linkman, phone, regionText, detail }) =>
        GoodsOrderApi.editAddressInfo({ order_id, linkman, phone, region_info: regionText, user_address_info: detail }),
      // `returnData` runs while this screen is still open; leaving comes last.
      after(_, leave) {
        returnData()
        leave()
      },
    },
    [order_id],
  )
  return (
    <AddressForm editing={editing} phone={{ keyboardType: 'default' }}>
      <RegionRow
        title="收货地址："
        place={editing.form.regionText}
        onRegion={({ allAddressInfo }) => editing.change({ regionText: allAddressInfo })}
      />
    </AddressForm>
  )
}
