/*
 * Lists a shop's roles page by page, with buttons to edit or delete each and one below to add
 * another. `shopKindOf` turns the route's `comeType` into the object whose calls fetch and delete
 * the roles, so one screen serves different kinds of shop. Editing and adding both lead to the
 * same form.
 */
import { StyleSheet } from 'react-native'
import { GuardedButton } from '@/components/buttons/GuardedButton'
import { SignButton } from '@/components/buttons/small'
import { Cut, Gap, Line } from '@/components/cards/listing'
import { CardList } from '@/components/lists/CardList'
import { usePagedList } from '@/hooks/usePagedList'
import { useRemoval } from '@/hooks/useRemoval'
import { t } from '@/i18n'
import { toast } from '@/platform/overlays'
import { NavigationService } from '@/router/NavigationService'
import { look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import { shopKindOf } from '../components/shopKinds'

/**
 * Shared with the staff screen, which offers these roles when a member is given one.
 */
export interface StaffRole {
  role_id: Id
  role_name: string
}

/** The roles that a shop gives its staff. */
export default function LocalECommerceRoleManagement({ comeType }: { comeType?: Id }) {
  const kind = shopKindOf(comeType)
  const roles = usePagedList((page, limit) => kind.roles<StaffRole[]>({ page, limit }), [kind], {
    id: 'role_id',
  })
  // Bound to the list above, so that a deletion works on the same rows that are drawn.
  const remove = useRemoval(roles)
  // The id decides what the form does: with one it changes that role, without one it adds a new
  // role. The add button therefore calls this with no argument, through an arrow function, so that
  // nothing the button may pass is taken for an id.
  const edit = (role_id?: Id) =>
    NavigationService.navigate('LocalECommerceSetLimits', { comeType: kind.comeType, role_id })
  return (
    <CardList
      {...roles}
      draw={(role) => (
        <Line>
          <Cut lines={2} style={look.cardTitle}>
            {role.role_name}
          </Cut>
          <Gap />
          <Line style={styles.buttons}>
            <SignButton
              title={t('edit')}
              picture="/moxBenefits/enterprise/edit.png"
              onPress={() => edit(role.role_id)}
            />
            <SignButton
              title={t('delete')}
              picture="/moxBenefits/enterprise/del.png"
              onPress={() =>
                remove(
                  role,
                  () => kind.deleteRole({ role_id: role.role_id }),
                  ({ msg }) => toast(msg),
                )
              }
            />
          </Line>
        </Line>
      )}
    >
      <GuardedButton title={t('add')} uploadTo={() => edit()} />
    </CardList>
  )
}

const styles = StyleSheet.create({ buttons: { flexShrink: 0, columnGap: SW(32), marginLeft: SW(20) } })
