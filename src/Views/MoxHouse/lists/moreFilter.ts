import { isSame, type Id } from '@/utils/values'

/** The further filters, as they are sent. */
export type HouseMoreFilter = Record<string, Id>

/** What can be chosen for one of them. The first option stands for all. */
export interface MoreGroup {
  title: string
  field: string
  options: Record<string, Id>[]
  idKey: string
  nameKey: string
  hasSeveral?: boolean
}

/** The positions of what is chosen, or else the first. */
export function placesIn({ field, options, idKey }: MoreGroup, more: HouseMoreFilter) {
  const ids = String(more[field] ?? '').split(',')
  const places = ids.map((id) => options.findIndex((option) => isSame(option[idKey], id)))
  return orFirst(places.filter((place) => place >= 0))
}

/** What is chosen after a press, where there may be several: the first excludes all others. */
export function press(places: number[], pressed: number) {
  const others = places.filter((place) => place && place !== pressed)
  return orFirst(pressed === 0 ? [] : places.includes(pressed) ? others : [...others, pressed])
}

const orFirst = (places: number[]) => (places.length ? places : [0])
