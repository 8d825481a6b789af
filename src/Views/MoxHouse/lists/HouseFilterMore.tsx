/*
 * Lets the user pick further conditions for a list of homes and hands them back in one object. Two
 * groups are fixed here, the others are loaded together for the given kind of home. What is chosen
 * is kept as ids by field and turned into places among the options for display and for each press.
 * Nothing reaches the caller before the confirm button, which calls callBack and then closes the
 * screen.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { quietly } from '@/api/client/ApiClient'
import type { Answer } from '@/api/client/operation'
import { HouseOptionApi } from '@/api/HouseOptionApi'
import { ResetConfirmBar } from '@/components/bars/ResetConfirmBar'
import { Page } from '@/components/basics/Page'
import { FormPlaceholder } from '@/components/basics/Placeholders'
import { OptionGroup } from '@/components/forms/OptionGroup'
import { rowsOf } from '@/hooks/rows'
import { useRows } from '@/hooks/useLoad'
import { useScreen } from '@/hooks/useScreen'
import { SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import { placesIn, press, type HouseMoreFilter, type MoreGroup } from './moreFilter'

type Option = Record<string, Id>
type AskedGroup = Omit<MoreGroup, 'options'> & { load(): Promise<Answer<Option[]>> }

/**
 * The place of a name becomes its id: '不限' is 0, '个人' 1 and '房产经纪人' 2, so the order of the names
 * decides what is sent.
 */
const numbered = (names: string[]) => ({
  options: names.map((name, id) => ({ id, name })),
  idKey: 'id',
  nameKey: 'name',
})

const FIXED: MoreGroup[] = [
  { title: '房屋来源', field: 'house_mold', ...numbered(['不限', '个人', '房产经纪人']) },
  { title: '是否带有视频', field: 'is_has_video', ...numbered(['不限', '视频看房']) },
]

const asked = (house_type: Id): AskedGroup[] => [
  {
    title: '朝向',
    field: 'orientation_id',
    load: () => HouseOptionApi.selectOrientationList(),
    idKey: 'id',
    nameKey: 'set_name',
  },
  {
    title: '装修',
    field: 'renovation_id',
    load: () => HouseOptionApi.selectRenovationList({ type: 1 }),
    idKey: 'renovation_id',
    nameKey: 'renovation_name',
  },
  {
    title: '产权',
    field: 'property_right_id',
    load: () => HouseOptionApi.selectPropertyRightList(),
    idKey: 'property_right_id',
    nameKey: 'property_right_name',
  },
  {
    title: '标签',
    field: 'label_id',
    load: () => HouseOptionApi.selectLabelList({ type: 1, house_type }),
    idKey: 'label_id',
    nameKey: 'label_name',
    hasSeveral: true,
  },
  {
    title: '类型',
    field: 'type_id',
    load: () => HouseOptionApi.selectTypeList(),
    idKey: 'type_id',
    nameKey: 'type_name',
  },
]

/** A list that fails leaves its group empty; only without any is there nothing to choose from. */
async function askGroups(house_type: Id) {
  // Promise.all keeps the order of the groups, so answers[i] belongs to groups[i] whichever
  // request ends first.
  const groups = asked(house_type)
  const answers = await Promise.all(groups.map(({ load }) => quietly(load)))
  // One success is enough to stand for the whole page. Without any, the first answer is passed on,
  // so that its failure is what the page gets to show.
  const answer = answers.find((one) => one?.code === 200) ?? answers[0]
  const list: MoreGroup[] = groups.map((group, i) => ({ ...group, options: rowsOf(answers[i]) }))
  return answer && { ...answer, data: list, list }
}

interface Props {
  /** As the server counts kinds. */
  house_type: Id
  /** What was chosen before. */
  more?: HouseMoreFilter
  noDecorate?: boolean
  noPropertyRight?: boolean
  callBack(more: HouseMoreFilter): void
}

/** Further filters of a list of homes. */
export default function HouseFilterMore({ house_type, more = {}, noDecorate, noPropertyRight, callBack }: Props) {
  const { close } = useScreen()
  const groups = useRows(() => askGroups(house_type), [house_type])
  // Read once, at the start: later changes stay in this state, and leaving without confirming
  // drops them.
  const [chosen, setChosen] = useState(more)
  // A flag that is not set leaves false or undefined here, which equals no field and so hides
  // nothing.
  const hidden = [noDecorate && 'renovation_id', noPropertyRight && 'property_right_id']
  // Groups without options are dropped too, because placesIn falls back to place 0 and idsAt would
  // then read an option that is not there.
  const shown = [...FIXED, ...groups.data].filter(({ field, options }) => options.length && !hidden.includes(field))

  // For options with the ids 3, 4 and 5, the places [2, 0] give '5,3', the form that placesIn
  // splits again.
  const idsAt = ({ options, idKey }: MoreGroup, places: number[]) => places.map((at) => options[at][idKey]).join()
  const sure = () => {
    const labels = shown.find(({ hasSeveral }) => hasSeveral)
    // The order matters: the spread comes last, so a shown label group replaces the empty label_id
    // with its ids, while label_ids carries places. Groups that are not shown add no field of
    // their own.
    callBack({
      label_id: '',
      label_ids: labels ? placesIn(labels, chosen).join() : '0',
      ...Object.fromEntries(shown.map((group) => [group.field, idsAt(group, placesIn(group, chosen))])),
    })
    close()
  }
  return (
    <>
      <Page {...groups.page} skeleton={<FormPlaceholder />} style={styles.page}>
        {shown.map((group) => {
          // A field without a choice, as after a reset to {}, gives [0], so the first option looks
          // chosen.
          const places = placesIn(group, chosen)
          const choose = (place: number) =>
            setChosen({ ...chosen, [group.field]: idsAt(group, group.hasSeveral ? press(places, place) : [place]) })
          return (
            <OptionGroup
              key={group.field}
              title={group.title}
              list={group.options}
              nameIndex={group.nameKey}
              index={places.join()}
              handleClick={choose}
            />
          )
        })}
      </Page>
      {groups.state === 'ready' && (
        <View style={styles.foot}>
          <ResetConfirmBar handleRest={() => setChosen({})} handleSure={sure} />
        </View>
      )}
    </>
  )
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: SW(30), paddingBottom: SW(30) },
  foot: { paddingBottom: SW(40) },
})
