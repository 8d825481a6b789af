/*
 * Adds the rows that a vehicle has beyond other goods: its type, model and colour, then either the
 * details of a motor vehicle or the year of purchase. It holds no state of its own and reads and
 * writes the form through the `PostEditing` it is given. `car_type` steers the rest, and changing
 * it resets the model and the labels.
 */
import { StyleSheet } from 'react-native'
import { SecondHandApi } from '@/api/SecondHandApi'
import { Text } from '@/components/basics/Text'
import { Chip } from '@/components/forms/Chip'
import { FormRow } from '@/components/forms/FormRow'
import { Radio, Radios } from '@/components/forms/Radio'
import { TextRow } from '@/components/forms/TextRow'
import { ChoiceRow } from '@/components/pickers/ChoiceRow'
import { VehicleModelLink } from '@/components/pickers/VehicleModelLink'
import { look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { CarType } from '../codes'
import { NO_MODEL, type PostEditing } from './usePostForm'

const nameKey = 'label_name'
/**
 * Spread into a `ChoiceRow`, with `load` handed over uncalled. `idKey` is also the name of a field
 * in the form, which `named` pairs with the one for the text: `buy_year_id` with `buy_year`.
 */
const buyYear = { subject: '购买年限', load: SecondHandApi.buyYearSelectList, idKey: 'buy_year_id', nameKey }
const licence = {
  subject: '上牌时间',
  load: SecondHandApi.licenseTimeSelectList,
  idKey: 'car_license_time_id',
  nameKey,
}
const mileage = {
  subject: '公里数',
  load: SecondHandApi.kilometerNumSelectList,
  idKey: 'car_kilometer_num_id',
  nameKey,
}

/** What a new kind of vehicle takes back. */
const NOTHING = { ...NO_MODEL, isAnyModel: false, label_id: [] }

/** What only vehicles have. */
export function VehicleRows({ form, change, typed, choice, named }: PostEditing) {
  // The "不限" chip exists only while this is false. `NOTHING` therefore sets `isAnyModel` back on a
  // change of type: left at true, it would hide the link to the models from a motor vehicle, which
  // has no chip to undo it.
  const isMotor = form.car_type === CarType.motor
  // While true, no model can be picked. The chip clears the model whichever way it flips, so a
  // name doesn't stay on show next to "不限".
  const { isAnyModel } = form
  return (
    <>
      <FormRow title="车辆类型：">
        <Radios>
          <Radio label="非机动车" {...choice('car_type', CarType.light, NOTHING)} />
          <Radio label="机动车" {...choice('car_type', CarType.motor, NOTHING)} />
        </Radios>
      </FormRow>
      <FormRow
        title="车型："
        right={
          !isAnyModel && (
            <VehicleModelLink
              isMotor={isMotor}
              onModel={(car_classify, car_classify_name) => change({ car_classify, car_classify_name })}
            />
          )
        }
      >
        {!isMotor && (
          <Chip label="不限" isChosen={isAnyModel} onPress={() => change({ ...NO_MODEL, isAnyModel: !isAnyModel })} />
        )}
        <Text style={[look.body, styles.model, !isMotor && styles.apart]}>{form.car_classify_name}</Text>
      </FormRow>
      <TextRow title="颜色：" placeholder="选填" {...typed('car_color')} />
      {isMotor ? (
        <>
          <ChoiceRow label="上牌时间：" {...licence} {...named('car_license_time_id', 'car_license_time')} />
          <ChoiceRow label="公里数：" {...mileage} {...named('car_kilometer_num_id', 'car_kilometer_num')} />
          <TextRow title="排放量：" placeholder="必填" {...typed('car_emissions')} />
        </>
      ) : (
        <ChoiceRow label="购买年限：" {...buyYear} {...named('buy_year_id', 'buy_year')} />
      )}
    </>
  )
}

/**
 * `apart` keeps the model's name off the chip, and is left out where there is no chip.
 */
const styles = StyleSheet.create({ model: { flex: 1 }, apart: { marginLeft: SW(16) } })
