/*
 * Draws a left-aligned row of headings by handing each `type_name`, with whether it is the active
 * one, to the shared `TabRow` in a fixed look.
 */
import { TabRow } from '../../../components/bars/tabs'
import { color } from '../../../styles'
import { SH, ST, SW } from '../../../utils/ScreenUtils'

const look = {
  row: { justifyContent: 'flex-start', columnGap: SW(40) },
  text: { color: color.textGrayColorFirst },
  active: { fontSize: ST(34), color: color.themeColor },
  line: { width: SW(44), height: SH(4) },
} as const

interface Props {
  TopTabList: { type_name: string }[]
  /**
   * Compared with positions in the list, counted from 0; an index outside it leaves no heading
   * active.
   */
  activeIndex: number
  /** Gets the tab's place. */
  handleClick(index: number): void
}

/** The headings of what stands below them, from the left. */
export const HouseTabRow = ({ TopTabList, activeIndex, handleClick }: Props) => (
  <TabRow
    look={look}
    tabs={TopTabList.map(({ type_name }, index) => ({ text: type_name, isActive: index === activeIndex }))}
    onPress={handleClick}
  />
)
