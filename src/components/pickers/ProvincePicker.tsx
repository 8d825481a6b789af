import type { Id } from '@/utils/values'
import { WheelOverlay } from './WheelOverlay'

interface Props {
  provinceList: { province_id: Id; province_name: string }[]
  sureSelect(id: Id, name: string): void
  closePicker(): void
}

/** Asks for a province. It is open while it is rendered. */
export const ProvincePicker = ({ provinceList, sureSelect, closePicker }: Props) => (
  <WheelOverlay
    data={provinceList.map(({ province_name }) => province_name)}
    title="请选择省份"
    onSure={([name], [index]) => sureSelect(provinceList[index].province_id, name)}
    onCancel={closePicker}
  />
)
