/*
 * Shows chips, radios, option groups, pickers, small buttons and text areas, each wired to just
 * enough local state to react to a press. Simple samples keep the chosen label, index or text in
 * useState and pass it back down, so the shown component displays what its parent holds. The
 * picker samples run on the edit form hook instead, with lists that imitate server answers and a
 * save that does nothing. Labels and choices are shared between samples, but their state is not.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Chip as Word, Chips } from '@/components/forms/Chip'
import { FloatingContactButton as Contact } from '@/components/buttons/FloatingContactButton'
import { CountedTextArea as Counted } from '@/components/forms/CountedTextArea'
import { FormRow } from '@/components/forms/FormRow'
import { OptionGroup as Options } from '@/components/forms/OptionGroup'
import { Radio as Dot, Radios } from '@/components/forms/Radio'
import { ReasonPicker as Reasons } from '@/components/forms/ReasonPicker'
import { ChoiceChip as Chooser, type Choice } from '@/components/pickers/ChoiceChip'
import { ChoiceRow as ChooserRow } from '@/components/pickers/ChoiceRow'
import { VehicleModelLink as ModelLink } from '@/components/pickers/VehicleModelLink'
import { TextPanel as Panel } from '@/components/forms/TextPanel'
import { PictureButton as Picture } from '@/components/buttons/PictureButton'
import { DeleteButton, FilledPill, OutlinedPill, SignButton } from '@/components/buttons/small'
import { Text } from '@/components/basics/Text'
import { useEditForm } from '@/hooks/useEditForm'
import { color, CommonStyles, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'

/**
 * The last entry repeats ten characters four times, 40 in all, to show how a label too long for
 * its row behaves.
 */
const LABELS = ['近地铁', '南北通透', '满五唯一', '随时看房', '带车位', '一个很长很长的标签，'.repeat(4)]
/**
 * Wrapped in objects because OptionGroup is told through nameIndex which field holds the text.
 */
const EDUCATION = ['不限', '初中及以下', '高中', '中专/技校', '大专', '本科', '硕士'].map((education) => ({
  education,
}))

export function Chip() {
  // A label missing from the record reads as undefined and counts as not chosen, so its first
  // press turns it to true. Several labels can be on at once.
  const [chosen, setChosen] = useState<Record<string, boolean>>({ 南北通透: true })
  return (
    <View style={CommonStyles.boxPadding}>
      <Chips>
        {LABELS.map((label) => (
          <Word
            key={label}
            label={label}
            isChosen={chosen[label]}
            onPress={() => setChosen({ ...chosen, [label]: !chosen[label] })}
          />
        ))}
      </Chips>
    </View>
  )
}

export function OptionGroup() {
  const [one, setOne] = useState<number | string>('')
  const [several, setSeveral] = useState([1, 3])
  // Works on indexes and keeps the order of pressing: from [1, 3], pressing 1 leaves [3], and
  // pressing 5 then gives [3, 5]. The group receives them joined as "3,5", whereas the single
  // choice passes one index.
  const toggle = (i: number) => setSeveral(several.includes(i) ? several.filter((at) => at !== i) : [...several, i])
  return (
    <View style={[CommonStyles.boxPadding, styles.groups]}>
      <Options title="学历" list={EDUCATION} nameIndex="education" index={one} handleClick={setOne} />
      <Options
        title="学历（多选）"
        list={EDUCATION}
        nameIndex="education"
        index={several.join()}
        handleClick={toggle}
      />
    </View>
  )
}

/** A list as the server would answer it, after so many milliseconds. */
function listOf(names: string[], delay = 0): Omit<Choice, 'label'> {
  // Ids are the positions in the list, so the first choice has id 0. Code that tests an id for
  // truth would take it for no choice.
  const list = names.map((set_name, id) => ({ id, set_name }))
  const answer = { code: 200, msg: '', list, data: [], count: list.length }
  // setTimeout hands its third argument to resolve, so the promise settles with the answer once
  // the delay is over. The delay counts from the call of load, and the promise does not reject.
  return { load: () => new Promise((resolve) => setTimeout(resolve, delay, answer)), idKey: 'id', nameKey: 'set_name' }
}

/**
 * Every choice needs two form fields, one for the id and one for the name shown. Field is derived
 * from these keys, so a misspelt field in CHOICES fails to compile.
 */
const EMPTY = { renovation_id: '', renovation: '', floor_id: '', floor: '', right_id: '', right: '' }
type Field = keyof typeof EMPTY
/**
 * Supplies the hook's save and after steps with stubs; the samples exercise the fields without
 * sending anything.
 */
const noForm = { save: async () => undefined, after() {} }
/**
 * The load functions are made once here, and both picker samples use the same ones. Each row ties
 * an id field and a name field to the list that fills them.
 */
const CHOICES: [id: Field, name: Field, Choice][] = [
  ['renovation_id', 'renovation', { label: '装修', ...listOf(['毛坯', '简装', '精装']) }],
  ['floor_id', 'floor', { label: '所在层', subject: '楼层', ...listOf(['1层', '2层', '3层'], 2000) }],
  ['right_id', 'right', { label: '产权', ...listOf([]) }],
]

/** One list is there, one comes late, one is empty. */
export function ChoiceChip() {
  // named binds a choice to its pair of fields. The line below the chips prints the id fields,
  // which the chips themselves do not show.
  const { form, named } = useEditForm({ empty: EMPTY, ...noForm })
  return (
    <View style={CommonStyles.containerBox}>
      <FormRow title="房屋：">
        <Chips>
          {CHOICES.map(([id, name, choice]) => (
            <Chooser key={id} {...choice} {...named(id, name)} />
          ))}
        </Chips>
      </FormRow>
      <Text testID="chosen" style={look.hint}>
        {CHOICES.map(([id]) => `${id}=${form[id]} `)}
      </Text>
    </View>
  )
}

export function ChoiceRow() {
  // Adds a text field to the shared empty form, since the panel is bound through typed to a single
  // field and not to a pair.
  const { named, typed } = useEditForm({ empty: { ...EMPTY, text: '' }, ...noForm })
  return (
    <View style={CommonStyles.containerBox}>
      {CHOICES.map(([id, name, choice]) => (
        <ChooserRow key={id} {...choice} {...named(id, name)} placeholder={`请选择${choice.label}`} />
      ))}
      <Panel title="自我介绍" placeholder="请填写自我介绍......" {...typed('text')} />
    </View>
  )
}

export function VehicleModelLink() {
  // The first argument of onModel is ignored; the name alone is kept and becomes the content of
  // the row.
  const [model, setModel] = useState('')
  return (
    <FormRow title="车型：" right={<ModelLink isMotor={false} onModel={(_, name) => setModel(name)} />}>
      {model}
    </FormRow>
  )
}

export function PictureButton() {
  // Holds the label of the last press. The disabled button has a handler too, so a press that got
  // through would show up as 微信 in the text below.
  const [pressed, setPressed] = useState('')
  return (
    <View style={[CommonStyles.boxPadding, CommonStyles.flexCenter, styles.buttons]}>
      <Picture label="返回" picture="/home/back.png" width={20} height={36} onPress={() => setPressed('返回')} />
      <Picture label="扫一扫" picture="/home/News/saoma2x.png" onPress={() => setPressed('扫一扫')} />
      <Picture label="微信" picture="/home/weChatIcon.png" width={96} disabled onPress={() => setPressed('微信')} />
      <Text style={look.secondary}>{pressed}</Text>
    </View>
  )
}

export function SmallButton() {
  // Pressing the same button twice leaves the text unchanged, so the second press cannot be seen.
  const [pressed, setPressed] = useState('')
  return (
    <View style={[CommonStyles.boxPadding, CommonStyles.flexCenter, styles.buttons]}>
      <SignButton title="编辑" picture="/MoxAdvertise/user/editIcon.png" onPress={() => setPressed('编辑')} />
      <DeleteButton onPress={() => setPressed('删除')} />
      <OutlinedPill title="申诉" onPress={() => setPressed('申诉')} />
      <FilledPill title="重新发布" onPress={() => setPressed('重新发布')} />
      <Text style={look.secondary}>{pressed}</Text>
    </View>
  )
}

export function Radio() {
  // One string for both radios makes them exclude each other: choosing 求购 ends the match for 出售 in
  // the same render.
  const [chosen, setChosen] = useState('出售')
  return (
    <View style={CommonStyles.containerBox}>
      <FormRow title="发布类型：">
        <Radios>
          {['出售', '求购'].map((label) => (
            <Dot key={label} label={label} isChosen={chosen === label} onPress={() => setChosen(label)} />
          ))}
        </Radios>
      </FormRow>
    </View>
  )
}

export function ReasonPicker() {
  // Starts undefined, not 0, because 0 would be a valid pick.
  const [picked, setPicked] = useState<number>()
  return (
    <View style={CommonStyles.containerBox}>
      <Reasons reasons={LABELS.map((reason) => ({ reason }))} picked={picked} onSelect={setPicked} />
    </View>
  )
}

export function CountedTextArea() {
  // The text goes through this state on each change. The limit of 80 is passed to the component
  // and not applied here.
  const [text, setText] = useState('')
  return (
    <View style={CommonStyles.boxPadding}>
      <Counted
        title="输入内容......"
        maxLength={80}
        value={text}
        getText={({ nativeEvent }) => setText(nativeEvent.text)}
      />
    </View>
  )
}

export const FloatingContactButton = () => (
  <View style={styles.page}>
    <Contact type={2} lowest={20} />
  </View>
)

/**
 * groups follows boxPadding in the style array, so its zero replaces the top padding and leaves
 * the other sides alone.
 */
const styles = StyleSheet.create({
  groups: { paddingTop: 0 },
  buttons: { gap: SW(60) },
  page: { height: SH(400), backgroundColor: color.white },
})
