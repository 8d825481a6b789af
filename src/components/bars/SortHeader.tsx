import { headings, TabRow } from './tabs'

const ORDERS = ['default', 'up', 'down']

interface Heading {
  name: string
  isSelect?: boolean
  /** It opens a panel of choices in place of sorting. */
  hasChild?: boolean
  isOpen?: boolean
  /** 0 not sorted, 1 up, 2 down; with any other there is no arrow. */
  sort?: number
}

interface Props {
  list: Heading[]
  /** Gets the heading's place in the list. */
  handleClickTab?(position: number): void
}

/** The headings by which a list is sorted. */
export const SortHeader = ({ list, handleClickTab }: Props) => (
  <TabRow
    look={headings}
    tabs={list.map((heading) => ({ text: heading.name, isActive: !!heading.isSelect, icon: arrowOf(heading) }))}
    onPress={(position) => handleClickTab?.(position)}
  />
)

function arrowOf({ hasChild, isOpen, sort = -1 }: Heading) {
  const arrow = hasChild ? (isOpen ? 'sup' : 'sdown') : ORDERS[sort]
  return arrow && `/scondHandMarket/${arrow}.png`
}
