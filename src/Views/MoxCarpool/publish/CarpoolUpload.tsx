import { View } from 'react-native'
import { AgreementTick } from '@/components/agreement/AgreementTick'
import { PageHeader } from '@/components/bars/PageHeader'
import { carpoolKinds } from '@/components/cards/CarpoolItemCard'
import { FormPage } from '@/components/forms/FormPage'
import { toast } from '@/platform/overlays'
import { CommonStyles } from '@/styles'
import { CarpoolKind } from '@/utils/numberings'
import { int, type Id } from '@/utils/values'
import { rowsOf } from './rows'
import { useRideForm } from './useRideForm'

/** Puts up a post. `type` is its `CarpoolKind`. */
export default function CarpoolUpload({ type: kind }: { type?: Id }) {
  const type = carpoolKinds.has(int(kind)) ? int(kind) : CarpoolKind.ride
  const editing = useRideForm(type)
  const { form, change } = editing
  // The vehicle may come while its driver writes the rest.
  const inUse = { ...editing, state: 'waiting' as const, submit: () => toast('正在查询车辆信息，请稍候') }

  return (
    <View style={CommonStyles.container}>
      <PageHeader type={2} showLeftBtn navTitle={carpoolKinds.get(type)?.name} />
      <FormPage editing={editing.state === 'loading' ? inUse : editing} title="发布">
        {rowsOf(type).map(({ Row }, position) => (
          <Row key={position} {...editing} type={type} />
        ))}
        <AgreementTick
          title="免责声明及注意事项"
          comeType={1}
          is_read={form.is_read}
          readFn={(is_read) => change({ is_read })}
        />
      </FormPage>
    </View>
  )
}
