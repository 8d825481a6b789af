import { useState } from 'react'
import { RecruitmentApi } from '../../../api/RecruitmentApi'
import { FilterHeading } from '../../../components/bars/FilterBar'
import { useChoice, type Choice } from '../../../components/pickers/ChoiceChip'
import { RegionPicker, type Region } from '../../../components/pickers/RegionPicker'
import { useOptions } from '../../../components/pickers/useOptions'
import { NavigationService } from '../../../router/NavigationService'
import { AppStore } from '../../../store/AppStore'
import { askMore } from './MoreFilterDialog'
import { groupsOf, moreOf, pageChoices, type MoreChoice, type MoreRecord } from './moreOptions'
import type { Heading, JobFilter } from './useJobFilters'
import { askWorkFunction, type WorkFunctionNode } from './WorkFunctionPicker'

// The conditions of the line's lists.

type Level = 'province' | 'city' | 'region' | 'street'
type Area = Partial<Region>
const LEVELS: Level[] = ['province', 'city', 'region', 'street']
const areaOf = (by: 'id' | 'name', region: Area) =>
  Object.fromEntries(LEVELS.map((level) => [`${level}_${by}`, region[`${level}_${by}`] ?? '']))

/** Some lists want the area's ids, others its names. */
const area = (by: 'id' | 'name'): JobFilter => ({
  none: areaOf(by, {}),
  draw: (heading) => <AreaHeading {...heading} by={by} />,
})
export const areaById = area('id')
export const areaByName = area('name')

/** "全部" of a district's streets reads as the district. */
const smallestOf = (region: Region) =>
  LEVELS.map((level) => region[`${level}_name`]).findLast((name) => name && name !== '全部') ?? region.street_name

function AreaHeading({ name, isActive, choose, by }: Heading & { by: 'id' | 'name' }) {
  const [isPicking, setIsPicking] = useState(false)
  const sure = (region: Region) => {
    setIsPicking(false)
    choose(areaOf(by, region), smallestOf(region))
  }
  return (
    <>
      <FilterHeading title={name || '区域'} isActive={isActive} onPress={() => setIsPicking(true)} />
      <RegionPicker isAll={1} modalVisible={isPicking} closePicker={() => setIsPicking(false)} handleSure={sure} />
    </>
  )
}

interface Named {
  /** The heading reads the same, whatever was chosen. */
  keepsTitle?: boolean
}

/** One of the server's options. */
export const option = (choice: Choice, named: Named = {}): JobFilter => ({
  draw: (heading) => <OptionHeading {...heading} {...choice} {...named} />,
})

function OptionHeading({ name, isActive, choose, keepsTitle, ...choice }: Heading & Choice & Named) {
  const ask = useChoice(choice, choose)
  const title = (isActive && !keepsTitle && name) || choice.label
  return <FilterHeading title={title} isActive={isActive} onPress={() => ask(name)} />
}

interface Functions extends Named {
  /** 1 those of lasting work, 2 of gigs. */
  job_type?: 1 | 2
}

const askFunctions = (job_type = 1) => RecruitmentApi.workTradeList<WorkFunctionNode[]>({ type: 1, job_type })

/** A function of the tree, such as a trade's speciality. */
export const workFunction = (functions: Functions = {}): JobFilter => ({
  draw: (heading) => <FunctionHeading key={functions.job_type} {...heading} {...functions} />,
})

function FunctionHeading({ name, isActive, choose, keepsTitle, job_type }: Heading & Functions) {
  const open = useOptions(() => askFunctions(job_type), '职位')
  const ask = () =>
    open(async (tree) => {
      const leaf = await askWorkFunction(tree)
      if (leaf) choose(leaf.specialty_id, leaf.specialty_name)
    })
  return <FilterHeading title={(isActive && !keepsTitle && name) || '职位'} isActive={isActive} onPress={ask} />
}

/** Functions chosen on a page of their own. */
export const industry: JobFilter = {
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
export const moreInDialog = (shown: MoreChoice[], all = shown): JobFilter => ({
  none: moreOf(all),
  sent: (chosen: MoreRecord) => moreOf(all, shown, chosen),
  draw: (heading) => <DialogHeading key={shown.length} {...heading} shown={shown} />,
})

function DialogHeading({ value, isActive, choose, shown }: Heading & { shown: MoreChoice[] }) {
  const open = useOptions(() => groupsOf(shown), '更多')
  const ask = () =>
    open(async (groups) => {
      const chosen = await askMore(groups)
      if (chosen) choose({ ...(value as MoreRecord), ...chosen })
    })
  return <FilterHeading title="更多" isActive={isActive} onPress={ask} />
}

/** Further conditions on a page of their own, which keeps them in the store. */
export const moreOnPage = (type?: 1 | 2): JobFilter => ({
  none: moreOf(pageChoices()),
  sent: (chosen: MoreRecord) => moreOf(pageChoices(), pageChoices(type), chosen),
  draw: (heading) => <PageHeading {...heading} type={type} />,
})

function PageHeading({ isActive, choose, type }: Heading & { type?: 1 | 2 }) {
  const refreshData = () => choose(AppStore.getState().EventReducer.moxAdvertise.bathFullTimeMore)
  const open = () => NavigationService.navigate('AdvertiseFullTimeMore', { type, refreshData })
  return <FilterHeading title="更多" isActive={isActive} onPress={open} />
}
