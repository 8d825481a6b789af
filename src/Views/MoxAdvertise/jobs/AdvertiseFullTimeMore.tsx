/*
 * Lets the user pick further conditions, one from each group. A tap changes only the local `more`;
 * the store is written on confirming or resetting. A page shows just the groups that `pageChoices`
 * gives for its `type`, yet every loaded group is saved, so a condition chosen for another list
 * outlives a visit here.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { PageHeader } from '@/components/bars/PageHeader'
import { ResetConfirmBar } from '@/components/bars/ResetConfirmBar'
import { Page } from '@/components/basics/Page'
import { FormPlaceholder } from '@/components/basics/Placeholders'
import { OptionGroup } from '@/components/forms/OptionGroup'
import { useRows } from '@/hooks/useLoad'
import { useScreen } from '@/hooks/useScreen'
import { t } from '@/i18n'
import { AppActions } from '@/store/AppActions'
import { AppStore } from '@/store/AppStore'
import { SW } from '@/utils/ScreenUtils'
import { int, isSame, type Id } from '@/utils/values'
import { groupsOf, pageChoices, type MoreGroup, type MoreRecord } from '../components/moreOptions'

/**
 * Any other type falls back to the translated general title.
 */
const TITLES: Record<number, string> = { 1: '全职招聘', 2: '兼职招聘' }

/** The choice that was made for a list before, or else the first. */
const chosenIn = (more: MoreRecord, { field, options, idKey }: MoreGroup) => more[field] || (options[0]?.[idKey] ?? '')

interface Props {
  /** 1 full-time, 2 part-time work. */
  type?: Id
  /**
   * Called after the new choice is in the store, so that a list reading it there finds it.
   */
  refreshData?(): void
}

/** Further conditions of a list of jobs. The store keeps them, for other lists too. */
export default function AdvertiseFullTimeMore({ type, refreshData }: Props) {
  const { close } = useScreen()
  const groups = useRows(() => groupsOf(pageChoices()), [])
  // Read once as the starting value; later changes in the store don't reach an open page.
  const [more, setMore] = useState<MoreRecord>(AppStore.getState().EventReducer.moxAdvertise.bathFullTimeMore)
  const shown = pageChoices(type).map(({ field }) => field)

  /** What isn't shown is kept as well. */
  const save = (more: MoreRecord) => {
    // A group without a choice is saved with the id of its first option, or '' if it has no
    // options; a stored 0 or '' counts as no choice too. Before the groups are loaded this would
    // write an empty record over the store, and the bar with the buttons appears only once they
    // are ready.
    const whole = groups.data.map((group) => [group.field, chosenIn(more, group)])
    AppStore.dispatch(AppActions.bathFullSaveMore(Object.fromEntries(whole)))
  }
  // Takes effect in the store at once, for hidden groups as well, but neither closes the page nor
  // refreshes the list. `save` is given `{}` because `more` still holds the old choice until the
  // next render.
  const reset = () => {
    setMore({})
    save({})
  }
  const sure = () => {
    save(more)
    close()
    refreshData?.()
  }
  return (
    <>
      <PageHeader navTitle={TITLES[int(type)] ?? t('bathFullTime')} showLeftBtn type={2} />
      <Page {...groups.page} skeleton={<FormPlaceholder />} style={styles.page}>
        {groups.data
          .filter(({ field, options }) => shown.includes(field) && options.length)
          .map((group) => (
            <OptionGroup
              key={group.field}
              title={group.label}
              list={group.options}
              nameIndex={group.nameKey}
              index={group.options.findIndex((option) => isSame(option[group.idKey], chosenIn(more, group)))}
              handleClick={(place) => setMore({ ...more, [group.field]: group.options[place][group.idKey] })}
            />
          ))}
      </Page>
      {groups.state === 'ready' && (
        <View style={styles.foot}>
          <ResetConfirmBar handleRest={reset} handleSure={sure} />
        </View>
      )}
    </>
  )
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: SW(30) },
  foot: { paddingBottom: SW(40) },
})
