import { region } from '../region'

// The town knows its classes by name. The wire wants ids: a name has the same one wherever it stands.
const names = [...new Set([...region.shops.flatMap(({ classes }) => classes), ...region.goods.map((one) => one.class)])]

const idOf = (name: string) => 801 + names.indexOf(name)

/** A filter that is empty, 0 or left out lets every class through. */
export const isClass = (name: string, wanted?: string) => !Number(wanted) || idOf(name) === Number(wanted)

/** Each class once, with its id in the named field. */
export const classRecords = (classes: string[], field: string) =>
  [...new Set(classes)].map((name) => ({ [field]: idOf(name), classify_name: name }))
