/*
 * Draws a left-aligned row of three tabs and marks the one whose position in `TITLES` equals
 * `articleIndex`, an index that the owner keeps.
 */
import { TabRow } from '../../../../components/bars/tabs'
import { SH, SW } from '../../../../utils/ScreenUtils'

/** In the order of `UserTab`. */
const TITLES = ['动态', '相册', '视频']

const look = {
  row: { justifyContent: 'flex-start', columnGap: SW(50), height: SH(100) },
} as const

export const UserPageTabs = ({
  articleIndex,
  handleClick,
}: {
  articleIndex: number
  handleClick(tab: number): void
}) => (
  <TabRow
    look={look}
    tabs={TITLES.map((text, tab) => ({ text, isActive: tab === articleIndex }))}
    onPress={handleClick}
  />
)
