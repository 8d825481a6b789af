/*
 * Builds filters for recruitment lists, each a heading to draw and, where needed, the value for
 * "nothing chosen" and a conversion of the choice into what is sent. A press on a heading loads
 * its options or goes straight to a page; the choice then comes back through the heading's choose.
 * Functions and further conditions can be picked in a sheet or on a separate page, so some
 * headings await an answer while others hand over a callback.
 */
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { FilterHeading } from '@/components/bars/FilterBar'
import type { Named } from '@/components/bars/listFilters'
import type { Heading, ListFilter } from '@/components/bars/useListFilters'
import { useOptions } from '@/components/pickers/useOptions'
import { NavigationService } from '@/router/NavigationService'
import { AppStore } from '@/store/AppStore'
import { askMore } from './MoreFilterDialog'
import { groupsOf, moreOf, pageChoices, type MoreChoice, type MoreRecord } from './moreOptions'
import { askWorkFunction, type WorkFunctionNode } from './WorkFunctionPicker'

// The conditions that only lists of the recruitment have.

interface Functions extends Named {
  /** 1 those of lasting work, 2 of gigs. */
  job_type?: 1 | 2
}

/**
 * Without a job_type the tree is that of lasting work.
 */
const askFunctions = (job_type = 1) => RecruitmentApi.workTradeList<WorkFunctionNode[]>({ type: 1, job_type })

/** A function of the tree, such as a trade's speciality. */
export const workFunction = (functions: Functions = {}): ListFilter => ({
  // The key gives each job_type a heading of its own, so state kept for one tree isn't carried
  // over to the other.
  draw: (heading) => <FunctionHeading key={functions.job_type} {...heading} {...functions} />,
})

function FunctionHeading({ name, isActive, choose, keepsTitle, job_type }: Heading & Functions) {
  const open = useOptions(() => askFunctions(job_type), '职位')
  const ask = () =>
    open(async (tree) => {
      const leaf = await askWorkFunction(tree)
      if (leaf) choose(leaf.specialty_id, leaf.specialty_name)
    })
  // The chosen name replaces the title only while the filter is active and the title needn't stay;
  // an empty name falls back to "职位".
  return <FilterHeading title={(isActive && !keepsTitle && name) || '职位'} isActive={isActive} onPress={ask} />
}

/** Functions chosen on a page of their own. */
export const industry: ListFilter = {
  // Nodes stay whole in the filter's value, as the page needs them to show what is chosen. Only
  // their ids are sent: nodes 3 and 5 become "3,5".
  sent: (chosen: WorkFunctionNode[]) => chosen.map(({ specialty_id }) => specialty_id).join(','),
  draw: (heading) => <IndustryHeading {...heading} />,
}

function IndustryHeading({ value = [], isActive, choose }: Heading) {
  const open = useOptions(() => askFunctions(), '职能')
  const ask = () =>
    open(async (list) =>
      NavigationService.navigate('AdvertiseSelectIndustry', {
        list,
        resultList: value as WorkFunctionNode[],
        isMultiple: false,
        getResultData: choose,
      }),
    )
  return <FilterHeading title="职能" isActive={isActive} onPress={ask} />
}

/** Further conditions in a dialog. Those of `all` that it doesn't show are sent empty. */
export const moreInDialog = (shown: MoreChoice[], all = shown): ListFilter => ({
  none: moreOf(all),
  // If all has education and sex but only sex is shown, { education_id: 3, sex: 1 } is sent as {
  // education_id: '', sex: 1 }. The choices are compared as objects, so shown must contain the
  // very ones in all.
  sent: (chosen: MoreRecord) => moreOf(all, shown, chosen),
  draw: (heading) => <DialogHeading key={shown.length} {...heading} shown={shown} />,
})

function DialogHeading({ value, isActive, choose, shown }: Heading & { shown: MoreChoice[] }) {
  const open = useOptions(() => groupsOf(shown), '更多')
  const ask = () =>
    open(async (groups) => {
      const chosen = await askMore(groups)
      // Merged over the former value, so fields that this dialog doesn't ask for are kept. Closing
      // the dialog gives undefined and changes nothing.
      if (chosen) choose({ ...(value as MoreRecord), ...chosen })
    })
  return <FilterHeading title="更多" isActive={isActive} onPress={ask} />
}

/** Further conditions on a page of their own, which keeps them in the store. */
export const moreOnPage = (type?: 1 | 2): ListFilter => ({
  none: moreOf(pageChoices()),
  // With type 2 education and experience aren't shown, so they are sent as empty texts even if the
  // store still holds a choice for them.
  sent: (chosen: MoreRecord) => moreOf(pageChoices(), pageChoices(type), chosen),
  draw: (heading) => <PageHeading {...heading} type={type} />,
})

function PageHeading({ isActive, choose, type }: Heading & { type?: 1 | 2 }) {
  // Reads the store when the page calls back, not when the heading is drawn; the page must
  // therefore have saved its conditions before it calls.
  const refreshData = () => choose(AppStore.getState().EventReducer.moxAdvertise.bathFullTimeMore)
  const open = () => NavigationService.navigate('AdvertiseFullTimeMore', { type, refreshData })
  return <FilterHeading title="更多" isActive={isActive} onPress={open} />
}
