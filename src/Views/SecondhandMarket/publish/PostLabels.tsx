/*
 * Lets the user choose labels while writing a post. With a `car_type` it loads the labels for that
 * kind of vehicle, without one those for goods. The choice isn't kept here: it comes in as
 * `chosen` and goes back through `onChoose`.
 */
import { SecondHandApi } from '@/api/SecondHandApi'
import { Text } from '@/components/basics/Text'
import { FormPart } from '@/components/forms/FormPart'
import { RetryLink } from '@/components/forms/RowButton'
import { useOptionRows } from '@/components/pickers/useOptions'
import { look } from '@/styles'
import type { Id } from '@/utils/values'
import { LabelChips, type GoodsLabel } from '../components/LabelChips'

interface Props {
  /** Of a vehicle. */
  car_type?: number
  isNeeded: boolean
  chosen: Id[]
  onChoose(chosen: Id[]): void
}

/** For forms, which have no "不限". */
const type = 2

export function PostLabels({ car_type, isNeeded, chosen, onChoose }: Props) {
  // The request closes over `car_type`, and no dependency is named. `SmPublish` therefore gives
  // this component a `key` of `car_type`, so that another kind of vehicle mounts it anew and loads
  // its own list.
  const labels = useOptionRows(() =>
    car_type === undefined
      ? SecondHandApi.publishGoodsLabelList<GoodsLabel[]>({ type })
      : SecondHandApi.getCarLabelList<GoodsLabel[]>({ type, car_type }),
  )
  return (
    <FormPart title={isNeeded ? '标签' : '标签：'} hint={isNeeded ? '(必选)：' : undefined}>
      <RetryLink {...labels} />
      {labels.state === 'ready' && !labels.data.length && <Text style={look.hint}>后台暂未添加任何标签</Text>}
      <LabelChips labels={labels.data} chosen={chosen} onChoose={onChoose} />
    </FormPart>
  )
}
