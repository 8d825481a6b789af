import { useEffect, useEffectEvent, useState } from 'react'
import { answerOf } from '@/api/client/ApiClient'
import { CommonApi } from '@/api/CommonApi'
import type { Answer } from '@/api/client/operation'
import { rowsOf } from '@/hooks/rows'
import { int, type Id } from '@/utils/values'
import { WheelPanel } from './WheelPanel'

export interface Region {
  province_id: number
  province_name: string
  city_id: number
  city_name: string
  region_id: number
  region_name: string
  street_id: number
  street_name: string
  allAddressInfo: string
}

interface Props {
  /** 1: every list begins with "全部", to filter by; 2: real regions only. */
  isAll: Id
  modalVisible: boolean
  closePicker(): void
  handleSure(region: Region): void
}

interface Place {
  id: number
  name: string
}
/** One list of places and the position chosen in it. */
interface Level {
  places: Place[]
  at: number
}

const PROVINCE = 0
const LEVELS = [
  { kind: 'province', ask: (_: number, type: Id) => CommonApi.getProvince<object[]>({ type }) },
  { kind: 'city', ask: (province_id: number, type: Id) => CommonApi.getCity<object[]>({ province_id, type }) },
  { kind: 'region', ask: (city_id: number, type: Id) => CommonApi.getRegion<object[]>({ city_id, type }) },
  { kind: 'street', ask: (region_id: number, type: Id) => CommonApi.getStreet<object[]>({ region_id, type }) },
]
const ALL = { id: 0, name: '全部' }
const NOWHERE = { id: 0, name: '' }

/** An answer without a list says that there are none. */
const placesOf = (kind: string, answer: Answer<object[]>): Place[] =>
  (rowsOf(answer) as Record<string, Id>[]).map((row) => ({
    id: int(row[`${kind}_id`]),
    name: `${row[`${kind}_name`]}`,
  }))

const chosenOf = ({ places, at }: Level) => places[at] ?? NOWHERE

/** Whose parts the level below these holds; the provinces have no parent. */
const parentOf = (levels: Level[]) => (levels.length ? chosenOf(levels[levels.length - 1]).id : 0)

/** Nothing is asked below "全部", which holds for all lower levels, nor below a place that has no parts. */
function complete(levels: Level[]) {
  const filled = [...levels]
  while (filled.length > 1 && filled.length < LEVELS.length && !parentOf(filled)) {
    const { name } = chosenOf(filled[filled.length - 1])
    filled.push({ places: name ? [ALL] : [], at: 0 })
  }
  return filled
}

const regionOf = (province: Place, city: Place, region: Place, street: Place): Region => ({
  province_id: province.id,
  province_name: province.name,
  city_id: city.id,
  city_name: city.name,
  region_id: region.id,
  region_name: region.name,
  street_id: street.id,
  street_name: street.name,
  allAddressInfo: province.name + city.name + region.name + street.name,
})

/** Asks for a province, then for a city, a district and a street of it. Its choices outlive hiding. */
export function RegionPicker({ isAll, modalVisible, closePicker, handleSure }: Props) {
  const [isCityStage, setIsCityStage] = useState(false)
  const [levels, setLevels] = useState<Level[]>([])

  // Levels are there from the top down to the last one answered. The next one is asked for as soon as its parent is known.
  const next = levels.length
  const parent = parentOf(levels)
  const isWaiting = next < LEVELS.length && (next === PROVINCE || parent > 0)
  const ask = useEffectEvent(() => answerOf(LEVELS[next].ask(parent, isAll)))
  useEffect(() => {
    if (!isWaiting) return
    void ask().then((answer) => {
      if (answer?.code !== 200) return
      const level = { places: placesOf(LEVELS[next].kind, answer), at: 0 }
      // By now the user may have chosen another parent.
      setLevels((above) => (above.length === next && parentOf(above) === parent ? complete([...above, level]) : above))
    })
    // Opening it, and going to the cities, asks again for what could not be had.
  }, [isWaiting, next, parent, modalVisible, isCityStage])

  if (!modalVisible) return null

  // Another wheel may just have emptied this one.
  const choose = (level: number, at: number) =>
    setLevels((now) => (now[level] ? complete([...now.slice(0, level), { ...now[level], at }]) : now))
  const shown = isCityStage ? [1, 2, 3] : [PROVINCE]
  const [province, city, region, street] = LEVELS.map((_, i) => (levels[i] ? chosenOf(levels[i]) : NOWHERE))

  const isShut = isCityStage ? isWaiting : !levels[PROVINCE]?.places.length
  const sure = () => {
    if (isCityStage) handleSure(regionOf(province, city, region, street))
    else if (province.id) setIsCityStage(true)
    else handleSure({ ...regionOf(province, NOWHERE, NOWHERE, ALL), allAddressInfo: ALL.name })
  }
  return (
    <WheelPanel
      title={isCityStage ? '选择城市' : province.name}
      leftText={isCityStage ? '切换' : '取消'}
      columns={shown.map((level) => levels[level]?.places.map(({ name }) => name) ?? [])}
      chosen={shown.map((level) => levels[level]?.at ?? 0)}
      isShut={isShut}
      onChange={(column, at) => choose(shown[column], at)}
      onLeft={() => (isCityStage ? setIsCityStage(false) : closePicker())}
      onSure={sure}
    />
  )
}
