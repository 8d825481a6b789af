import { StyleSheet, View } from 'react-native'
import type { Answer } from '../../api/client/operation'
import { useAction } from '../../hooks/useAction'
import type { usePagedList } from '../../hooks/usePagedList'
import { useRemoval } from '../../hooks/useRemoval'
import { useScreen } from '../../hooks/useScreen'
import { toast } from '../../platform/overlays'
import { CommonStyles } from '../../styles'
import { SH, SW } from '../../utils/ScreenUtils'
import { isOne, type Id } from '../../utils/values'
import { Paragraph } from '../basics/Placeholders'
import { GuardedButton } from '../buttons/GuardedButton'
import { confirmDeletion } from '../dialogs/confirm'
import { PagedList } from '../lists/PagedList'
import { AddressCard } from './AddressCard'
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
            kind={kind}
            onPick={isPicking ? () => pick(item) : undefined}
            onDefault={() => makeDefault(item)}
            onEdit={() => onEdit(item.address_id)}
            onDelete={() => discard(item)}
          />
        )}
      />
      <View style={styles.foot}>
        <GuardedButton title={`新增${kind ?? '地址'}`} uploadTo={() => onEdit(NEW)} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  placeholder: { margin: SW(30) },
  foot: { paddingTop: SH(20), paddingBottom: SH(40) },
})
