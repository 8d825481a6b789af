/*
 * Shows the address book, the address form and the address summary on fixed data, with no server
 * behind them. The book and the form get their usual hooks, but the functions passed to these
 * resolve at once with made-up answers. What a form would save is shown in a toast instead.
 */
import { StyleSheet, View } from 'react-native'
import type { Answer } from '@/api/client/operation'
import { AddressBook as Book } from '@/components/addresses/AddressBook'
import { AddressForm as Form } from '@/components/addresses/AddressForm'
import { MapRow } from '@/components/pickers/PlaceRows'
import { AddressLink, AddressSummary as Summary } from '@/components/addresses/AddressSummary'
import { regionTextOf, useAddressForm } from '@/components/addresses/useAddressForm'
import type { UserAddress } from '@/components/addresses/UserAddress'
import { usePagedList } from '@/hooks/usePagedList'
import { toast } from '@/platform/overlays'
import { NavigationService } from '@/router/NavigationService'
import { color } from '@/styles'
import { SH } from '@/utils/ScreenUtils'

/**
 * One short address that is the default, and one long enough to test wrapping and cutting. The
 * summary below takes the second by its index, so their order matters.
 */
const kept: UserAddress[] = [
  { address_id: 1, linkman: '周晓敏', phone: '19900005630', address_info: '澄溪市临禾区稻香路66号', is_default: 1 },
  {
    address_id: 2,
    linkman: '澄溪市临禾区青澜街道社区综合便民服务中心',
    phone: '0571-88888888-8012',
    address_info: '澄江省澄溪市临禾区青澜街道云杉路与文渊路交叉口往东二百米丰和广场写字楼北座三层办事大厅东侧',
    is_default: 2,
  },
]
/**
 * One answer for loading, saving, removing and setting the default. It changes nothing in `kept`,
 * so the sample list stays whole whatever is pressed.
 */
const done = async () => ({ code: 200, msg: '删除成功' }) as Answer<never>

export function AddressBook() {
  // The single page holds the whole list. `count` is written by hand and has to follow the length
  // of `kept`, now 2; `id` names the field that tells the rows apart.
  const book = usePagedList(async () => ({ code: 200, list: kept, count: 2 }) as Answer<UserAddress[]>, [], {
    id: 'address_id',
  })
  return (
    <View style={{ height: SH(800) }}>
      <Book
        book={book}
        kind="面试地址"
        setDefault={done}
        remove={done}
        onEdit={(id) => NavigationService.navigate('AdvertiseAddressAdd', { id })}
      />
    </View>
  )
}

/** For a line whose places come from the map. */
export function AddressForm() {
  // Loading, adding and editing share `done`, which carries no address, so the form has nothing to
  // fill in from it. The last function receives the finished address.
  const editing = useAddressForm(-1, { by: 'name', info: done, add: done, edit: done }, (address) =>
    toast(JSON.stringify(address)),
  )
  return (
    <View style={{ height: SH(900) }}>
      <Form editing={editing}>
        <MapRow title="面试地址：" place={regionTextOf(editing.form)} onPlace={editing.change} />
      </Form>
    </View>
  )
}

/**
 * The second summary has neither a phone nor a `where`, which shows the layout for someone without
 * a default address.
 */
export const AddressSummary = () => (
  <View style={styles.white}>
    <Summary
      picture="/LocalECommerce/home/putAway.png"
      who={[kept[1].linkman, kept[1].phone]}
      where={kept[1].address_info}
    >
      <AddressLink title="编辑收货地址" onPress={() => toast('编辑')} />
    </Summary>
    <Summary picture="/ReachHome/Service/addressIcon.png" who={['暂未发现默认地址']}>
      <AddressLink title="编辑地址" onPress={() => toast('编辑')} />
    </Summary>
  </View>
)

const styles = StyleSheet.create({ white: { backgroundColor: color.white } })
