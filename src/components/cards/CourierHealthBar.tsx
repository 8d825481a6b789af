import { StyleSheet, type StyleProp, type TextStyle } from 'react-native'
import { look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { int, type Id } from '@/utils/values'
import { Text } from '../basics/Text'
import { card } from './listing'

/** What a courier has noted of today. The two checks: 1 = done, 2 = not. */
export interface HealthLog {
  temperature?: Id
  is_vaccine?: Id
  is_nuclein?: Id
}

interface Props {
  content?: HealthLog
  style?: StyleProp<TextStyle>
}

const VACCINE = ['', '已接种', '未接种']
const TEST = ['', '已完成', '未完成']

/** Draws nothing while there is no note of today. */
export const CourierHealthBar = ({ content, style }: Props) =>
  !!content &&
  Object.keys(content).length > 0 && (
    <Text style={[look.secondary, styles.line, style]}>
      捎货员今日体温{content.temperature}， {VACCINE[int(content.is_vaccine)]}疫苗，{TEST[int(content.is_nuclein)]}
      核酸检测
    </Text>
  )

const styles = StyleSheet.create({
  line: {
    ...card.hairline,
    borderBottomWidth: 0,
    borderTopWidth: StyleSheet.hairlineWidth,
    paddingTop: SW(14),
  },
})
