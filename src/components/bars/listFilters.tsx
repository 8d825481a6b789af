import { useState } from 'react'
import type { Id } from '@/utils/values'
import { useChoice, type Choice } from '../pickers/ChoiceChip'
import { RegionPicker, type Region } from '../pickers/RegionPicker'
import { FilterHeading } from './FilterBar'
import type { Heading, ListFilter } from './useListFilters'

// The conditions that several lines' lists have.

type Level = 'province' | 'city' | 'region' | 'street'
type Area = Partial<Region>
const LEVELS: Level[] = ['province', 'city', 'region', 'street']
const areaOf = (by: 'id' | 'name', region: Area) =>
  Object.fromEntries(LEVELS.map((level) => [`${level}_${by}`, region[`${level}_${by}`] ?? '']))

/** Some lists want the area's ids, others its names. */
const area = (by: 'id' | 'name'): ListFilter => ({
  none: areaOf(by, {}),
  draw: (heading) => <AreaHeading {...heading} by={by} />,
})
export const areaById = area('id')
export const areaByName = area('name')

/** "全部" of a district's streets reads as the district. */
export const smallestOf = (region: Region) =>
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

export interface Named {
  /** The heading reads the same, whatever was chosen. */
  keepsTitle?: boolean
}

/** One of the server's options. */
export const option = (choice: Choice, named: Named = {}): ListFilter => ({
  draw: (heading) => <OptionHeading {...heading} {...choice} {...named} />,
})

/** Options that the app knows by itself, each name with its id. */
export function fixedOption(label: string, ids: Record<string, Id>) {
  const list = Object.entries(ids).map(([name, id]) => ({ id, name }))
  const answer = { code: 200, msg: '', data: list, list, count: list.length }
  return option({ label, title: '选择', load: async () => answer, idKey: 'id', nameKey: 'name' })
}

function OptionHeading({ name, isActive, choose, keepsTitle, ...choice }: Heading & Choice & Named) {
  const ask = useChoice(choice, choose)
  const title = (isActive && !keepsTitle && name) || choice.label
  return <FilterHeading title={title} isActive={isActive} onPress={() => ask(name)} />
}
