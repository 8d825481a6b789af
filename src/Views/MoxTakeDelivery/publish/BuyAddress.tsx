/*
 * Lets the user name a shop and choose its address, then hands both back to the screen that opened
 * it. The address comes from the search screen and the name is typed here; both sit in one subform
 * until it is confirmed.
 */
import { FormPage } from '@/components/forms/FormPage'
import { FormRow } from '@/components/forms/FormRow'
import { RowLink } from '@/components/forms/RowButton'
import { TextPanel } from '@/components/forms/TextPanel'
import { useSubform } from '@/hooks/useEditForm'
import { NavigationService } from '@/router/NavigationService'

interface Place {
  shop_name: string
  address_info: string
}

/** Where a courier is to buy. */
export default function BuyAddress({
  shop_name = '',
  address_info = '',
  returnData,
}: Partial<Place> & { returnData?(place: Place): void }) {
  // A shop name of nothing but spaces fails its rule, as trim leaves '' of it.
  const editing = useSubform({
    empty: { shop_name, address_info },
    rules: [
      [(place) => place.shop_name.trim(), '请填写具体的门店名称'],
      [(place) => place.address_info, '请选择购买地址'],
    ],
    handBack: (place) => returnData?.(place),
  })
  const { form, change, typed } = editing

  const choose = () =>
    NavigationService.navigate('SearchAddress', {
      papStack: 1,
      // Changes the address alone, so a shop name already typed stays.
      returnData: (address) => change({ address_info: address }),
    })

  return (
    <FormPage editing={editing}>
      <FormRow title="定点购买地址：" right={<RowLink onPress={choose}>选择位置</RowLink>}>
        {form.address_info}
      </FormRow>
      <TextPanel title="具体到门店：" placeholder="请输入具体门店" {...typed('shop_name')} />
    </FormPage>
  )
}
