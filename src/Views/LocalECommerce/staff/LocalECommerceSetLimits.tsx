import { Fragment } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Answer } from '@/api/client/operation'
import { Text } from '@/components/basics/Text'
import { LongFormPage } from '@/components/forms/FormPage'
import { FormRow } from '@/components/forms/FormRow'
import { TextRow } from '@/components/forms/TextRow'
import { Toggle } from '@/components/forms/Toggle'
import { rowsOf } from '@/hooks/rows'
import { useEditForm } from '@/hooks/useEditForm'
import { t } from '@/i18n'
import { color, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { isSame, type Id } from '@/utils/values'
import { shopKindOf, type ShopKind } from '../components/shopKinds'

interface StaffPermission {
  id: Id
  name?: string | null
}

interface StoredRole {
  role_name?: string
  /** The ids of what it allows, or the text that they make. */
  rule?: Id | Id[]
  /** What roles can allow. */
  permissions?: StaffPermission[]
}

const EMPTY = { role_name: '', permissions: [] as StaffPermission[], rule: [] as Id[] }

/** The last of each group is set off from the next. */
const GROUP_ENDS = [3, 6]

/** What a role is called and allows: a new one, or that with the id. */
export default function LocalECommerceSetLimits({ comeType, role_id }: { comeType?: Id; role_id?: Id }) {
  const kind = shopKindOf(comeType)
  const editing = useEditForm(
    {
      empty: EMPTY,
      load: () => loadRole(kind, role_id),
      toForm: ({ rule = '', ...role }) => ({ ...role, rule: Array.isArray(rule) ? rule : String(rule).split(',') }),
      save({ role_name, permissions, rule }) {
        const held = permissions.map(({ id }) => id).filter((id) => rule.some((one) => isSame(one, id)))
        const role = { role_name, rule: held.join(',') }
        return role_id === undefined ? kind.addRole(role) : kind.editRole({ ...role, role_id })
      },
    },
    [kind.comeType, role_id],
  )
  const { form, typed, choice } = editing

  return (
    <LongFormPage editing={editing}>
      <TextRow title="角色：" placeholder="请输入角色名称" {...typed('role_name')} />
      <Text role="heading" style={[look.heading, styles.heading]}>
        {t('setLimits')}
      </Text>
      {form.permissions.map(({ id, name }, at) => {
        const { isChosen, onPress } = choice('rule', id)
        const title = String(name ?? '')
        return (
          <Fragment key={id}>
            <FormRow title={title} right={<Toggle label={title} value={isChosen} onChange={onPress} />} />
            {GROUP_ENDS.includes(at) && <View style={styles.between} />}
          </Fragment>
        )
      })}
    </LongFormPage>
  )
}

/** Together, since a role that is saved without one of them loses what it allows. */
async function loadRole(kind: ShopKind, role_id?: Id): Promise<Answer<StoredRole>> {
  const [offered, role = offered] = await Promise.all([
    kind.permissions<StoredRole, { list: StaffPermission[] }>(),
    role_id === undefined ? undefined : kind.role<StoredRole>({ role_id }),
  ])
  if (offered.code !== 200) return offered
  return { ...role, data: { ...role.data, permissions: rowsOf(offered).slice(1) } } // the first one isn't for staff
}

const styles = StyleSheet.create({
  heading: { marginTop: SH(30), marginBottom: SH(10) },
  between: { height: SW(12), marginTop: -SW(1), marginHorizontal: -SW(30), backgroundColor: color.inputBackground },
})
