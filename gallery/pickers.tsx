/*
 * Opens each picker on sample choices and passes what was picked to the `close` of its Opener.
 * Some pickers are mounted only while `isOpen` holds, and so start afresh each time; others stay
 * mounted and are told through `modalVisible`. PickerQuestions takes another way: it awaits the
 * `ask` functions one after another inside an action and writes the answers to state.
 * DateSelectField has no Opener either and keeps its day itself.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { FormRow } from '@/components/forms/FormRow'
import { RowLink } from '@/components/forms/RowButton'
import { askDay, askOption, askSlot, askTime } from '@/components/pickers/ask'
import { CarModelPicker as CarModels } from '@/components/pickers/CarModelPicker'
import { CityPicker as Cities } from '@/components/pickers/CityPicker'
import { ClassifyPicker as Classes } from '@/components/pickers/ClassifyPicker'
import { DatePicker as Days } from '@/components/pickers/DatePicker'
import { DateRangeCalendar as Calendar } from '@/components/pickers/DateRangeCalendar'
import { DateSelectField as DateField } from '@/components/pickers/DateSelectField'
import { DateTimePicker as Times } from '@/components/pickers/DateTimePicker'
import { DaySlotPicker as Slots } from '@/components/pickers/DaySlotPicker'
import { PickerFrame as Picker } from '@/components/pickers/PickerFrame'
import { RegionPicker as Regions } from '@/components/pickers/RegionPicker'
import { ProvincePicker as Provinces } from '@/components/pickers/ProvincePicker'
import { SalaryAreaPicker as Salaries } from '@/components/pickers/SalaryAreaPicker'
import { useAction } from '@/hooks/useAction'
import { color } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { GoodsClassifyPicker } from '@/Views/LocalECommerce/components/classPickers'
import { Opener } from './Opener'

/**
 * PickerQuestions gets its answer as an index into this list, so the list shown and the list read
 * must be the same one.
 */
const YEARS = ['1年以内', '2年以内', '3年以内', '5年以内', '5年以上']

/**
 * The selection is an array of texts, not of indexes, and its text has to match an entry of
 * `YEARS` exactly; here it is the third.
 */
export const PickerFrame = () => (
  <Opener>
    {(isOpen, close) =>
      isOpen && (
        <Picker array={YEARS} title="购买年限" selectedValue={['3年以内']} sureSelect={close} closePicker={close} />
      )
    }
  </Opener>
)

/** Of goods. */
export const ClassSheet = () => (
  <Opener>
    {(isOpen, close) =>
      isOpen && (
        <GoodsClassifyPicker closeModal={close} handleSure={(_first, _second, ...names) => close(names.join(' '))} />
      )
    }
  </Opener>
)

/**
 * Given to both the day and the time question, so that the hours offered follow the same limits as
 * the days.
 */
const INTERVIEWS = { opens: 8, closes: 15, notice: 2 }

/** Pickers as questions within a deed. */
export function PickerQuestions() {
  const act = useAction()
  const [years, setYears] = useState('')
  const [time, setTime] = useState('')
  const [slot, setSlot] = useState('')
  const chooseYears = () =>
    act(async () => {
      // Passes the current choice along, which is an empty string before the first answer.
      const at = await askOption('购买年限', YEARS, years)
      // Compared with undefined because 0 is a real answer: a plain truth test would drop the
      // first entry, '1年以内'.
      if (at !== undefined) setYears(YEARS[at])
    })
  const chooseTime = () =>
    act(async () => {
      const day = await askDay(INTERVIEWS)
      // Without a day the `&&` stops here, so the time is never asked and `hour` is empty as well.
      // The row then keeps its former text, which changes only once both questions are answered.
      const hour = day && (await askTime(INTERVIEWS, day))
      if (hour) setTime(`${day}  ${hour}`)
    })
  const chooseSlot = () =>
    act(async () => {
      // Day and slot come back in one object, so a single check covers both, unlike the two
      // questions above.
      const chosen = await askSlot({})
      if (chosen) setSlot(`${chosen.day} ${chosen.slot}`)
    })
  return (
    <View style={styles.form}>
      <FormRow title="购买年限：" right={<RowLink onPress={chooseYears}>选择年限</RowLink>}>
        {years}
      </FormRow>
      <FormRow title="面试时间：" right={<RowLink onPress={chooseTime}>选择时间</RowLink>}>
        {time}
      </FormRow>
      <FormRow title="送达时间：" right={<RowLink onPress={chooseSlot}>选择时段</RowLink>}>
        {slot}
      </FormRow>
    </View>
  )
}

/**
 * The picker takes rows with a `money_area`, so each text is wrapped: '面议' becomes an object with
 * that one field.
 */
const SALARIES = ['面议', '3000元以下', '3000-5000元', '5000-8000元', '8000元以上'].map((money_area) => ({
  money_area,
}))
export const SalaryAreaPicker = () => (
  <Opener>
    {(isOpen, close) => isOpen && <Salaries moneyData={SALARIES} sureSelect={close} closePicker={close} />}
  </Opener>
)

const PROVINCES = [
  { province_id: 11, province_name: '云川省' },
  { province_id: 12, province_name: '临江省' },
  { province_id: 13, province_name: '南坪土家族苗族侗族布依族自治省' },
]
/**
 * Choosing closes with an object of id and name, dismissing with a fixed word, so the two endings
 * can be told apart.
 */
export const ProvincePicker = () => (
  <Opener>
    {(isOpen, close) =>
      isOpen && (
        <Provinces
          provinceList={PROVINCES}
          sureSelect={(id, name) => close({ id, name })}
          closePicker={() => close('关闭')}
        />
      )
    }
  </Opener>
)

/**
 * Makes the lowest level, which has no `children`.
 */
const street = (id: number, name: string) => ({ id, name })
/**
 * Three levels deep, with ids that extend their parent's: city 1 holds district 11, which holds
 * street 111. The last city has an empty `children`, so it has neither district nor street to
 * offer, and the long county name tries the width of a column.
 */
const CITIES = [
  {
    id: 1,
    name: '澄溪市',
    children: [
      { id: 11, name: '临禾区', children: [street(111, '青澜街道'), street(112, '云杉街道'), street(113, '东门街道')] },
      { id: 12, name: '南坪土家族苗族自治县', children: [street(121, '南坪土家族苗族自治县城关镇')] },
    ],
  },
  { id: 2, name: '松泉市', children: [{ id: 21, name: '松泉区', children: [street(211, '北湖街道')] }] },
  { id: 3, name: '新设市', children: [] },
]
/**
 * There are three ways out, each with its own answer: a choice, a switch of province and a
 * dismissal. The ids are spread beside `names`, so the answer is one flat object.
 */
export const CityPicker = () => (
  <Opener>
    {(isOpen, close) =>
      isOpen && (
        <Cities
          cityData={CITIES}
          sureSelect={(names, ids) => close({ names, ...ids })}
          exchangeProvince={() => close('切换')}
          closePicker={() => close('关闭')}
        />
      )
    }
  </Opener>
)

/**
 * Entries have no ids, so a choice is known by its texts and positions. '手作' has no second level
 * at all.
 */
const CLASSES = [
  { classify_name: '生鲜', children: [{ classify_name: '水果' }, { classify_name: '蔬菜' }] },
  { classify_name: '粮油', children: [{ classify_name: '大米' }, { classify_name: '菜籽油与其他食用植物油' }] },
  { classify_name: '手作', children: [] },
]
/**
 * One component takes two list shapes: a tree with `mode` set to "multline", plain strings without
 * it. Both report values together with indexes.
 */
export const ClassifyPicker = () => (
  <>
    <Opener title="两级">
      {(isOpen, close) => (
        <Classes
          mode="multline"
          list={CLASSES}
          modalVisible={isOpen}
          sureSelect={(values, indexes) => close({ values, indexes })}
          closePicker={close}
        />
      )}
    </Opener>
    <Opener title="一级">
      {(isOpen, close) => (
        <Classes
          list={['全国包邮', '满59元包邮']}
          modalVisible={isOpen}
          sureSelect={(values, indexes) => close({ values, indexes })}
          closePicker={close}
        />
      )}
    </Opener>
  </>
)

/**
 * The ids are positions and so start at 0, which makes the first model's id falsy.
 */
const MODELS = ['轻便电动车', '电动三轮车', '山地自行车', '可折叠的轻便双人电动自行车加长版'].map((label_name, id) => ({
  id,
  label_name,
}))
export const CarModelPicker = () => (
  <Opener>
    {(isOpen, close) => <CarModels list={MODELS} modalVisible={isOpen} handleSelect={close} closeModal={close} />}
  </Opener>
)

/**
 * The two differ in `isAll` alone, so any difference seen between them comes from that prop.
 */
export const RegionPicker = () => (
  <>
    <Opener>
      {(isOpen, close) => <Regions isAll={2} modalVisible={isOpen} closePicker={close} handleSure={close} />}
    </Opener>
    <Opener title="筛选">
      {(isOpen, close) => <Regions isAll={1} modalVisible={isOpen} closePicker={close} handleSure={close} />}
    </Opener>
  </>
)

export function DateSelectField() {
  // All three fields write to this one day. A date picked in any of them shows up as `currentDate`
  // in the first two; the third is given no date and only reports its pick.
  const [day, setDay] = useState('')
  return (
    <View style={styles.form}>
      <DateField currentDate={day} pickTime={setDay} />
      <DateField currentDate={day} timeType="next" pickTime={setDay} />
      <DateField hideVal timeType="pre" pickerTitleText="生日" pickTime={setDay} />
    </View>
  )
}

/**
 * `type` without a value means true. The first picker leaves it out, and that alone separates days
 * up to today from days from today on.
 */
export const DatePicker = () => (
  <>
    <Opener title="到今天">{(isOpen, close) => isOpen && <Days pickTime={close} closeDatePicker={close} />}</Opener>
    <Opener title="从今天起">
      {(isOpen, close) => isOpen && <Days type pickTime={close} closeDatePicker={close} />}
    </Opener>
  </>
)

/**
 * The limit is written as 24:00, the very end of 26 December, and not as 23:59. The second picker
 * has the same limit and adds `hourType` and `minutesType`, both true.
 */
export const DateTimePicker = () => (
  <>
    <Opener title="日期时间">
      {(isOpen, close) => (
        <Times modalVisible={isOpen} end_time="2046-12-26 24:00" handleSure={close} closePicker={close} />
      )}
    </Opener>
    <Opener title="时间">
      {(isOpen, close) => (
        <Times
          modalVisible={isOpen}
          end_time="2046-12-26 24:00"
          hourType
          minutesType
          handleSure={close}
          closePicker={close}
        />
      )}
    </Opener>
  </>
)

/**
 * `pickTime` may pass several arguments while the answer is one value, so they are gathered in an
 * array: a call with a day and a slot closes with both, in that order. Dismissing closes with a
 * word instead.
 */
export const DaySlotPicker = () => (
  <>
    <Opener title="时段">
      {(isOpen, close) =>
        isOpen && <Slots pickTime={(...answer) => close(answer)} closeDatePicker={() => close('关闭')} />
      }
    </Opener>
    <Opener title="时分">
      {(isOpen, close) =>
        isOpen && <Slots type={2} pickTime={(...answer) => close(answer)} closeDatePicker={() => close('关闭')} />
      }
    </Opener>
  </>
)

/**
 * Both callbacks go straight to `close`, so whatever the calendar passes becomes the answer.
 */
export const DateRangeCalendar = () => (
  <Opener>
    {(isOpen, close) => (
      <Calendar modalVisible={isOpen} title="自定义时间范围" setTimeSection={close} closeCalendar={close} />
    )}
  </Opener>
)

const styles = StyleSheet.create({ form: { paddingHorizontal: SW(30), backgroundColor: color.white } })
