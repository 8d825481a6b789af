import { region } from '../region'

const shopOf = new Map(region.shops.map((shop) => [shop.id, shop]))

/** In two levels: what goods are is told by their shop and by themselves. */
const goodsPaths = region.goods.map((goods) => [shopOf.get(goods.shop_id)!.classes[0], goods.class])
const servicePaths = region.services.map(({ classes }) => classes)

// The town knows its classes by name. The wire wants ids: a name has the same one wherever it stands.
const names = [
  ...new Set([
    ...region.shops.flatMap(({ classes }) => classes),
    ...region.goods.map((one) => one.class),
    ...servicePaths.flat(),
  ]),
]

export const classIdOf = (name: string) => 801 + names.indexOf(name)
export const classNameOf = (id?: string) => names[Number(id) - 801] as string | undefined

/** A filter that is empty, 0 or left out lets every class through. */
export const isClass = (name: string, wanted?: string) => !Number(wanted) || classIdOf(name) === Number(wanted)

/** The same for several, of which one is enough: they come as a list, a single one also as its value. */
export const isOneOf = (names: string[], wanted: string | string[] = []) => {
  const ids = [wanted].flat().filter(Number)
  return !ids.length || names.some((name) => ids.some((id) => isClass(name, id)))
}

/** Each class once, with its id in the named field. */
export const classRecords = (classes: string[], field: string) =>
  [...new Set(classes)].map((name) => ({ [field]: classIdOf(name), classify_name: name }))

/** The first level, each class with those below it. */
const treeOf = (paths: string[][]) =>
  classRecords(
    paths.map(([first]) => first),
    'classify_id',
  ).map((first) => ({
    ...first,
    children: classRecords(
      paths.filter((path) => path[0] === first.classify_name).map((path) => path[1]),
      'classify_id',
    ),
  }))

/** What goods and home services can be. */
export const classTrees = { goods: treeOf(goodsPaths), services: treeOf(servicePaths) }
