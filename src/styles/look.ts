import { StyleSheet } from 'react-native'
import { ST } from '@/utils/ScreenUtils'
import { color } from './color'

/** Texts by the role they play on a page: `style={[look.hint, styles.line]}`. */
export const look = StyleSheet.create({
  title: { fontSize: ST(36), color: color.textGrayColor, fontWeight: '700' },
  heading: { fontSize: ST(32), color: color.textGrayColor, fontWeight: '700' },
  cardTitle: { fontSize: ST(28), color: color.textGrayColor, fontWeight: '700' },
  body: { fontSize: ST(28), color: color.textGrayColor },
  secondary: { fontSize: ST(24), color: color.textGrayColorFirst },
  /** Also a unit. */
  hint: { fontSize: ST(24), color: color.textGrayColorTwo },
  /** Also a count of sales. */
  time: { fontSize: ST(20), color: color.textGrayColorTwo },
  price: { fontSize: ST(36), color: color.orange, fontWeight: '700' },
  link: { fontSize: ST(28), color: color.themeColor, fontWeight: '700' },
})
