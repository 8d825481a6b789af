import { Icon } from '../media/Picture'
import { ChoiceArrow, FilterBar, FilterHeading } from './FilterBar'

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
  <FilterBar role="tablist">
    {list.map((heading, position) => (
      <FilterHeading
        key={position}
        role="tab"
        title={heading.name}
        isActive={!!heading.isSelect}
        sign={signOf(heading)}
        onPress={() => handleClickTab?.(position)}
      />
    ))}
  </FilterBar>
)

function signOf({ hasChild, isOpen, sort = -1 }: Heading) {
  if (hasChild) return <ChoiceArrow isUp={isOpen} />
  return sort in ORDERS && <Icon picture={`/scondHandMarket/${ORDERS[sort]}.png`} width={13} height={16} />
}
