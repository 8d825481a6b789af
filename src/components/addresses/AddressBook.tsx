import { StyleSheet, View } from 'react-native'
import { ShopEntryApi } from '../../api/ShopEntryApi'
import { Paragraph } from '../basics/Placeholders'
import { GuardedButton } from '../buttons/GuardedButton'
import { confirm } from '../dialogs/confirm'
import { PagedList } from '../lists/PagedList'
import { useAction } from '../../hooks/useAction'
import { usePagedList } from '../../hooks/usePagedList'
import { useScreen } from '../../hooks/useScreen'
import { t } from '../../i18n'
import { toast } from '../../platform/overlays'
import { NavigationService } from '../../router/NavigationService'
import { CommonStyles } from '../../styles'
import { SH, SW } from '../../utils/ScreenUtils'
import { int, isOne, type Id } from '../../utils/values'
import { AddressCard } from './AddressCard'
import { BookMode, IsDefault, type UserAddress } from './UserAddress'

const NEW = -1

interface Params {
  comeType: Id
  callBackFn?(address: UserAddress): void
}

export default function AddressList({ comeType, callBackFn }: Params) {
  const book = usePagedList((page, limit) => ShopEntryApi.MyAddressList<UserAddress[]>({ page, limit }), [], {
    id: 'address_id',
  })
  const act = useAction()
  const { close } = useScreen()
  // A link can ask for picking, but can't bring the callback.
  const isPicking = int(comeType) === BookMode.pick && typeof callBackFn === 'function'

  const pick = (address: UserAddress) => {
    callBackFn?.(address)
    close()
  }
  const edit = (id: Id) => NavigationService.navigate('LocalECommerceAddressAdd', { id, returnData: book.restart })
  const makeDefault = ({ address_id, is_default }: UserAddress) =>
    act(
      () => ShopEntryApi.addDefaultAddress({ address_id }),
      () => {
        // Whether the default stays one when it is tapped is the server's to say.
        if (isOne(is_default)) return book.refresh()
        for (const row of book.groupList)
          book.patchRow(row, { is_default: row.address_id === address_id ? IsDefault.yes : IsDefault.no })
      },
    )
  const remove = (address: UserAddress) =>
    act(
      async () =>
        (await confirm('您确认要删除此项内容吗？', { name: '提示', cancleText: '取消', sureText: t('delete') })) &&
        ShopEntryApi.delUserAddress({ address_id: address.address_id }),
      ({ msg }) => {
        book.removeRow(address)
        toast(msg)
      },
    )

  return (
    <View style={CommonStyles.container}>
      <PagedList
        {...book}
        skeleton={
          <View style={styles.placeholder}>
            <Paragraph widths={[60, 100, 40]} />
          </View>
        }
        renderList={({ item }) => (
          <AddressCard
            address={item}
            onPick={isPicking ? () => pick(item) : undefined}
            onDefault={() => makeDefault(item)}
            onEdit={() => edit(item.address_id)}
            onDelete={() => remove(item)}
          />
        )}
      />
      <View style={styles.foot}>
        <GuardedButton title="新增地址" uploadTo={() => edit(NEW)} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  placeholder: { margin: SW(30) },
  foot: { paddingTop: SH(20), paddingBottom: SH(40) },
})
