import { StyleSheet } from 'react-native'
import { HouseAgencyApi } from '@/api/HouseAgencyApi'
import { FormPage } from '@/components/forms/FormPage'
import { TextRow } from '@/components/forms/TextRow'
import { useEditForm } from '@/hooks/useEditForm'
import { toast } from '@/platform/overlays'

const empty = { day_publish_house_num: '', day_all_refresh_num: '', day_refresh_num: '' }

/** What each of the agency's agents may do in a day. */
export default function EmployeeAuthority() {
  const editing = useEditForm({
    empty,
    load: () => HouseAgencyApi.getAgentPermissionInfo<typeof empty>(),
    toForm: (limits) => limits,
    save: HouseAgencyApi.editAgentPermission,
    after(_, leave) {
      toast('提交成功')
      leave()
    },
  })
  const limit = (name: keyof typeof empty) => ({
    placeholder: '请填写( 0条表示不限 )',
    keyboardType: 'numeric' as const,
    style: styles.end, // their titles differ in length
    ...editing.typed(name),
  })

  return (
    <FormPage editing={editing} title="确定">
      <TextRow title="每日可发布房源" {...limit('day_publish_house_num')} />
      <TextRow title="每日一键刷新房源" {...limit('day_all_refresh_num')} />
      <TextRow title="每日单条房源刷新次数" {...limit('day_refresh_num')} />
    </FormPage>
  )
}

const styles = StyleSheet.create({ end: { textAlign: 'right' } })
