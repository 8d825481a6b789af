/*
 * Lets the user set several list conditions in one bottom sheet and resolves with the ids to send.
 * While the sheet is open it works on positions within the option lists; on confirming, these go
 * to the store and are also turned into a record of ids for the caller. The next sheet begins from
 * the stored positions, whichever list opens it.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { ResetConfirmBar } from '@/components/bars/ResetConfirmBar'
import { BottomSheet } from '@/components/dialogs/BottomSheet'
import { OptionGroup } from '@/components/forms/OptionGroup'
import { present } from '@/hooks/present'
import { AppActions } from '@/store/AppActions'
import { AppStore } from '@/store/AppStore'
import { SW } from '@/utils/ScreenUtils'
import type { MoreGroup, MoreRecord } from './moreOptions'

const { dispatch, getState } = AppStore

/** The store keeps positions, the same ones for every list. */
const PLACES = {
  education_id: 'educationIndex',
  report_duty_id: 'reportDutyIndex',
  sex: 'sexIndex',
  update_time_id: 'updateTimeIndex',
} as const
/**
 * The cast hides from the compiler that only the four fields of PLACES have a position, so groups
 * passed here must use those fields.
 */
const placeOf = ({ field }: MoreGroup) => PLACES[field as keyof typeof PLACES]

export const FIRST_PLACES = { educationIndex: 0, sexIndex: 0, updateTimeIndex: 0, reportDutyIndex: 0 }

interface Props {
  groups: MoreGroup[]
  handleSure(more: MoreRecord): void
  closeDialog(): void
}

/** Further conditions of a list, each with one option chosen. It begins with those that were last confirmed anywhere. */
function MoreFilterDialog({ groups, handleSure, closeDialog }: Props) {
  // Read once, when the sheet opens. Choices stay local until confirmed, so closing the sheet
  // leaves the store as it was.
  const [places, setPlaces] = useState(getState().EventReducer.moxAdvertise.moreDialog)
  /** What the list hides for now stays. */
  const reset = () => setPlaces({ ...places, ...Object.fromEntries(groups.map((group) => [placeOf(group), 0])) })
  const sure = () => {
    dispatch(AppActions.moreDalogSave(places))
    // Positions become ids here: with sexIndex 1 and a second option whose sex_id is 7, the record
    // gets sex: 7. An empty option list, or a position beyond its end, gives an empty text.
    const chosen = groups.map((group) => [group.field, group.options[places[placeOf(group)]]?.[group.idKey] ?? ''])
    handleSure(Object.fromEntries(chosen))
  }
  return (
    <BottomSheet onBack={closeDialog} onOutside={closeDialog}>
      <ScrollView contentContainerStyle={styles.panel}>
        {groups.map(
          (group) =>
            group.options.length > 0 && (
              <OptionGroup
                key={group.field}
                title={group.label}
                list={group.options}
                nameIndex={group.nameKey}
                index={places[placeOf(group)]}
                handleClick={(place) => setPlaces({ ...places, [placeOf(group)]: place })}
              />
            ),
        )}
      </ScrollView>
      <View style={styles.foot}>
        <ResetConfirmBar handleRest={reset} handleSure={sure} />
      </View>
    </BottomSheet>
  )
}

/** Ends with the chosen options, or with nothing. */
export const askMore = (groups: MoreGroup[]) =>
  present<MoreRecord | undefined>(
    (answer) => <MoreFilterDialog groups={groups} handleSure={answer} closeDialog={() => answer(undefined)} />,
    undefined,
  )

const styles = StyleSheet.create({ panel: { paddingHorizontal: SW(30) }, foot: { paddingBottom: SW(40) } })
