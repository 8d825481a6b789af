/*
 * Shows form rows, a category list and an address row, with plain local state in place of a form
 * hook. Values go down as props and come back through callbacks, whose setters draw the rows
 * again. Nothing here is checked or sent. The category and address samples print what their
 * callback reported in a Text with a testID, so the outcome can be read from the page.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { AddressRow as Address } from '@/components/lists/AddressRow'
import { CategorySelectList as Categories } from '@/components/lists/CategorySelectList'
import { DropdownSelect } from '@/components/forms/DropdownSelect'
import { FormPart } from '@/components/forms/FormPart'
import { FormRow } from '@/components/forms/FormRow'
import { RowLink } from '@/components/forms/RowButton'
import { NumberFields } from '@/components/forms/NumberFields'
import { QuantityStepper } from '@/components/forms/QuantityStepper'
import { Text } from '@/components/basics/Text'
import { TextAreaField } from '@/components/forms/TextAreaField'
import { TextField } from '@/components/forms/TextField'
import { color, CommonStyles, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'

/** A form with every kind of row. */
export function FormRows() {
  const [phone, setPhone] = useState('')
  const [text, setText] = useState('')
  const [years, setYears] = useState('')
  const [place, setPlace] = useState('')
  // Kept as text, like the other values, because the stepper's callback is the string setter
  // itself.
  const [weight, setWeight] = useState('1')
  const [size, setSize] = useState({ 长: '4.2', 宽: '', 高: '' })
  // Gives one side its value and its change handler. Typing 2 into 宽 turns { 长: '4.2', 宽: '', 高:
  // '' } into { 长: '4.2', 宽: '2', 高: '' }.
  const sideOf = (name: keyof typeof size) => ({
    value: size[name],
    // A state setter replaces the whole object, so the other two sides are copied in first;
    // without the spread they would be lost.
    onChangeText: (side: string) => setSize({ ...size, [name]: side }),
  })
  // Takes the place of a location picker: one press fills in a fixed address, long enough to show
  // how the row copes with it.
  const link = (
    <RowLink onPress={() => setPlace('澄溪市临禾区青澜街道云杉里一期东门岗亭旁边的快递柜')}>选择位置</RowLink>
  )
  // The price field has a defaultValue and no state, so its edits stay within the field. The
  // description's limit of 200 stands in three places, the hint, maxLength and the counter, which
  // must be changed together.
  return (
    <View style={CommonStyles.containerBox}>
      <FormRow title="联系电话：">
        <TextField
          value={phone}
          onChangeText={setPhone}
          placeholder="请输入手机号"
          keyboardType="phone-pad"
          maxLength={11}
        />
      </FormRow>
      <FormRow title="价格：" right={<Text style={look.body}>面议</Text>}>
        <TextField defaultValue="一个很长很长的内容，长到一行也放不下，只能左右滚动" />
      </FormRow>
      <FormRow title="货物重量(kg)：">
        <QuantityStepper label="重量" least={0} quantity={weight} onChange={setWeight} />
      </FormRow>
      <FormRow title="购买年限：">
        <DropdownSelect labelName={years} clickBox={() => setYears('一年以内，九成新以上')} />
      </FormRow>
      <FormRow title="物品位置：" right={link}>
        {place}
      </FormRow>
      <FormRow title="营业执照统一信用代码：">
        <TextField placeholder="请输入" />
      </FormRow>
      <FormPart title="货物尺寸(米)：">
        <NumberFields fields={{ 长: sideOf('长'), 宽: sideOf('宽'), 高: sideOf('高') }} />
      </FormPart>
      <FormPart title="文字描述：" hint="最多200字">
        <View style={styles.panel}>
          <TextAreaField
            title="输入内容......"
            value={text}
            maxLength={200}
            getText={({ nativeEvent }) => setText(nativeEvent.text)}
          />
          <Text style={[look.hint, styles.counter]}>{text.length}/200</Text>
        </View>
      </FormPart>
    </View>
  )
}

export function CategorySelectList() {
  // The initializer runs once per mount, so the list keeps its identity when a choice renders this
  // component again.
  const [list] = useState(() =>
    ['数码', '家具', '母婴'].map((category_name, i) => ({ category_id: i, category_name, select: 2 })),
  )
  const [chosen, setChosen] = useState('')
  return (
    <>
      <Categories list={list} selectTo={(_, name) => setChosen(name)} />
      <Text testID="chosen">{chosen}</Text>
    </>
  )
}

/**
 * The setter itself is the callback, so the first argument the row reports becomes the text below
 * it, which is empty until then.
 */
export function AddressRow() {
  const [address, setAddress] = useState('')
  return (
    <>
      <Address addressInfo={{ name: '临禾花园', address: '临禾区青澜街道 8 号' }} selectAddress={setAddress} />
      <Text testID="address">{address}</Text>
    </>
  )
}

const styles = StyleSheet.create({
  panel: {
    height: SH(260),
    marginBottom: SH(30),
    padding: SW(24),
    borderRadius: SW(16),
    backgroundColor: color.inputBackground,
  },
  counter: { textAlign: 'right' },
})
