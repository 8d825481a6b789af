import { bottomInset } from '@/platform/insets'
import { system } from '@/platform/system'
import { SH } from '@/utils/ScreenUtils'

/** What the shell leaves free below every page, in points. */
export const footRoom = system === 'ios' && bottomInset ? SH(34) : bottomInset

/**
 * Lengths and fonts in units of the design's canvas, to be scaled where they are used; those that differ by system are
 * points. Agreed on with the designers: keep also what no screen uses yet.
 */
export const size = {
  marginTop: 10,
  marginLeft: 10,
  marginBotton: 10,
  marginRight: 15,
  padding: 10,
  containerLeft: 30,
  containerRight: 30,
  containerTop: 30,
  containerBottom: 30,
  backImgWidth: 20,
  backImgHeight: 36,
  navImageWidth: 25,
  borderWidth: 1,
  lineWidth: 0.8,
  navHeight: system === 'ios' ? 64 : 56,
  navStatusBarHeight: system === 'ios' ? 20 : 0,
  navContentHeight: system === 'ios' ? 44 : 56,
  tabBar: 49,
  bottonBtnHeight: 44,
  cellHeight: 44,
  navImageHeight: 25,
  eightFont: 16,
  nineFont: 18,
  tenFont: 20,
  elevenTeenFont: 22,
  twelvefFont: 24,
  threeTenFont: 26,
  textFont: 28,
  fiveTeenFont: 30,
  sixTeenFont: 32,
  sevenTeenFont: 34,
  eightTeenFont: 36,
  ninTeenFont: 38,
  twentyFont: 40,
  twentyTwoFont: 44,
  twentyFourFont: 48,
  twentySevenFont: 54,
  thirtyFont: 60,
  fortyFont: 80,
  sevenWeight: '700' as const,
  fiveWeight: '500' as const,
  fourWeight: '400' as const,
  fontOpacity: 0.8,
  modalOpacity: 0.3,
  taOpacity: 0.1,
  searchImgWidth: 32,
  searchImgHeight: 28,
  moreImgWidth: 12,
  moreImgHeight: 22,
}
