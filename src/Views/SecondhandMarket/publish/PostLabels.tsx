import { SecondHandApi } from '../../../api/SecondHandApi'
import { Text } from '../../../components/basics/Text'
import { Chip, Chips } from '../../../components/forms/Chip'
import { FormPart } from '../../../components/forms/FormPart'
import { RowLink } from '../../../components/forms/RowButton'
import { useOptionRows } from '../../../components/pickers/useOptions'
import { look } from '../../../styles'
import { isSame, type Id } from '../../../utils/values'

interface Label {
  label_id: Id
  label_name: string
}

interface Props {
  /** Of a vehicle. */
  car_type?: number
  isNeeded: boolean
  chosen: Id[]
  /** Gets them in the order of the list. */
  onChoose(chosen: Id[]): void
}

/** For forms, which have no "不限". */
const type = 2

export function PostLabels({ car_type, isNeeded, chosen, onChoose }: Props) {
  const labels = useOptionRows(() =>
    car_type === undefined
      ? SecondHandApi.publishGoodsLabelList<Label[]>({ type })
      : SecondHandApi.getCarLabelList<Label[]>({ type, car_type }),
  )
  const isChosen = ({ label_id }: Label) => chosen.some((id) => isSame(id, label_id))
  const flip = (pressed: Label) =>
    onChoose(labels.data.filter((label) => isChosen(label) !== (label === pressed)).map(({ label_id }) => label_id))

  return (
    <FormPart title={isNeeded ? '标签' : '标签：'} hint={isNeeded ? '(必选)：' : undefined}>
      {labels.state === 'failed' && <RowLink onPress={labels.reload}>加载失败，点此重试</RowLink>}
      {labels.state === 'ready' && !labels.data.length && <Text style={look.hint}>后台暂未添加任何标签</Text>}
      <Chips>
        {labels.data.map((label) => (
          <Chip key={label.label_id} label={label.label_name} isChosen={isChosen(label)} onPress={() => flip(label)} />
        ))}
      </Chips>
    </FormPart>
  )
}
