import { StyleSheet, View } from 'react-native'
import { ProfessionalServicesApi } from '@/api/ProfessionalServicesApi'
import { FormPage } from '@/components/forms/FormPage'
import { MultiImageUploader } from '@/components/upload/MultiImageUploader'
import { useEditForm } from '@/hooks/useEditForm'
import { SH } from '@/utils/ScreenUtils'
import { listOf, type Id } from '@/utils/values'

/** What proves an order. More can be added; the server takes them all at once, so the former ones go along. */
export default function VoucherImage({ order_id }: { order_id: Id }) {
  const editing = useEditForm(
    {
      empty: { pictures: [] as string[] },
      async load() {
        const answer = await ProfessionalServicesApi.getCredentialInfo<string[]>({ order_id })
        const data = { pictures: listOf(answer.data) }
        return { ...answer, data, list: data }
      },
      toForm: (proofs) => proofs,
      save: ({ pictures }) => ProfessionalServicesApi.addCredential({ credential_pic: pictures.join(','), order_id }),
    },
    [order_id],
  )
  return (
    <FormPage editing={editing} title="确定上传">
      <View style={styles.pictures}>
        <MultiImageUploader numShow disableDel maxLength={10} {...editing.pictures('pictures')} />
      </View>
    </FormPage>
  )
}

const styles = StyleSheet.create({ pictures: { marginTop: SH(30) } })
