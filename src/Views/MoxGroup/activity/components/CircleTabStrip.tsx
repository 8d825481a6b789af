/*
 * Draws the two comment tabs in a row of equal widths. A title's place in `TITLES` is its tab
 * number: with `activeIndex` 1 the second is marked, so reordering the titles would mark the wrong
 * one.
 */
import { TabRow } from '../../../../components/bars/tabs'
import { t } from '../../../../i18n'
import { SH, ST, SW } from '../../../../utils/ScreenUtils'

/** In the order of `CommentTab`. */
const TITLES = [t('replyToMe'), '我的评论']

const look = {
  row: { height: SH(96), paddingHorizontal: 0 },
  tab: { flex: 1 },
  active: { fontSize: ST(34) },
  line: { alignSelf: 'center', width: SW(48), height: SH(6), marginTop: SH(6) },
} as const

export const CircleTabStrip = ({
  activeIndex,
  handleClick,
}: {
  activeIndex: number
  handleClick(tab: number): void
}) => (
  <TabRow
    look={look}
    tabs={TITLES.map((text, tab) => ({ text, isActive: tab === activeIndex }))}
    onPress={handleClick}
  />
)
