import { SecondHandApi } from '@/api/SecondHandApi'
import { present } from '@/hooks/present'
import { NavigationService } from '@/router/NavigationService'
import type { Id } from '@/utils/values'
import { RowLink } from '../forms/RowButton'
import { CarModelPicker } from './CarModelPicker'
import { useOptions } from './useOptions'

interface Kind {
  label_name: string
  classify_id: Id
}
const loadKinds = () => SecondHandApi.vehicleNonBrandList<Kind[]>({ type: 2 })

interface Props {
  isMotor: boolean
  onModel(id: Id, name: string): void
}

/** Ends a form's row with a vehicle's model: of a motor vehicle by its make, of any other from a short list. */
export function VehicleModelLink({ isMotor, onModel }: Props) {
  const chooseAmong = useOptions(loadKinds, '车型', { when: !isMotor })
  const chooseKind = () =>
    chooseAmong(async (kinds) => {
      const kind = await present<Kind | undefined>(
        (answer) => (
          <CarModelPicker<Kind> modalVisible list={kinds} handleSelect={answer} closeModal={() => answer(undefined)} />
        ),
        undefined,
      )
      if (kind) onModel(kind.classify_id, kind.label_name)
    })
  const chooseSeries = () =>
    NavigationService.navigate('SelectVehicle', {
      refreshData: ({ id, classify_name }) => onModel(id, classify_name),
    })
  return <RowLink onPress={isMotor ? chooseSeries : chooseKind}>选择车型</RowLink>
}
