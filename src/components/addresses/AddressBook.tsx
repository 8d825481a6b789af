import { StyleSheet } from 'react-native'
import type { Answer } from '@/api/client/operation'
import { useAction } from '@/hooks/useAction'
import type { usePagedList } from '@/hooks/usePagedList'
import { useRemoval } from '@/hooks/useRemoval'
import { useScreen } from '@/hooks/useScreen'
import { t } from '@/i18n'
import { toast } from '@/platform/overlays'
import { Pressable } from '@/platform/Pressable'
import { look } from '@/styles'
import { ST, SW } from '@/utils/ScreenUtils'
import { isOne, type Id } from '@/utils/values'
import { Text } from '../basics/Text'
import { GuardedButton } from '../buttons/GuardedButton'
import { DefaultButton, SignButton } from '../buttons/small'
import { Cut, Gap, Line } from '../cards/listing'
import { confirmDeletion } from '../dialogs/confirm'
import { CardList } from '../lists/CardList'
import { IsDefault, type UserAddress } from './UserAddress'

const NEW = -1

type Call = (fields: { address_id: Id }) => Promise<Answer>

interface Props {
  /** The line's addresses, told apart by their `address_id`. */
  book: ReturnType<typeof usePagedList<Answer<UserAddress[]>>>
  setDefault: Call
  remove: Call
  /** What they are for, "面试地址". */
  kind?: string
  /** For whoever came to choose one. The book closes then. */
  onPick?(address: UserAddress): void
  /** Opens the form; without an address its id is -1. */
  onEdit(id: Id): void
}

/** The addresses that a user keeps with one line. */
export function AddressBook({ book, setDefault, remove, kind, onPick, onEdit }: Props) {
  const act = useAction()
  const takeOut = useRemoval(book)
  const { close } = useScreen()
  // A link can ask for picking, but can't bring the callback.
  const isPicking = !!onPick

  const pick = (address: UserAddress) => {
    onPick?.(address)
    close()
  }
  const makeDefault = ({ address_id, is_default }: UserAddress) =>
    act(
      () => setDefault({ address_id }),
      () => {
        // Whether the default stays one when it is tapped is the server's to say.
        if (isOne(is_default)) return book.refresh()
        for (const row of book.groupList)
          book.patchRow(row, { is_default: row.address_id === address_id ? IsDefault.yes : IsDefault.no })
      },
    )
  const discard = (address: UserAddress) =>
    takeOut(
      address,
      async () => (await confirmDeletion()) && remove({ address_id: address.address_id }),
      ({ msg }) => toast(msg),
    )

  return (
    <CardList
      {...book}
      draw={(address) => (
        <AddressWords address={address} kind={kind} onPick={isPicking ? () => pick(address) : undefined} />
      )}
      drawButtons={(address) => (
        <>
          <DefaultButton
            title={isOne(address.is_default) ? '默认地址' : '设为默认地址'}
            isDefault={isOne(address.is_default)}
            onPress={() => makeDefault(address)}
          />
          <Gap />
          <SignButton
            title={t('edit')}
            picture="/moxBenefits/enterprise/edit.png"
            onPress={() => onEdit(address.address_id)}
          />
          <SignButton title={t('delete')} picture="/moxBenefits/enterprise/del.png" onPress={() => discard(address)} />
        </>
      )}
    >
      <GuardedButton title={`新增${kind ?? '地址'}`} uploadTo={() => onEdit(NEW)} />
    </CardList>
  )
}

interface WordsProps {
  address: UserAddress
  kind?: string
  onPick?(): void
}

const AddressWords = ({ address, kind = '详细地址', onPick }: WordsProps) => (
  <Pressable role={onPick && 'button'} tabIndex={onPick ? 0 : -1} style={styles.words} onPress={onPick}>
    <Line>
      <Cut style={look.cardTitle}>联系人：{address.linkman}</Cut>
      <Gap />
      <Text style={look.body}>{address.phone}</Text>
    </Line>
    <Text style={[look.secondary, styles.address]}>
      {kind}：{address.address_info}
    </Text>
  </Pressable>
)

const styles = StyleSheet.create({
  words: { gap: SW(14) },
  address: { lineHeight: ST(36) },
})
