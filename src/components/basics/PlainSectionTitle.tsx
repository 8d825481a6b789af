import { StyleSheet, View } from 'react-native'
import { color, look } from '../../styles'
import { SH } from '../../utils/ScreenUtils'
import { Text } from './Text'

export const PlainSectionTitle = ({ leftTitle }: { leftTitle?: string }) => (
  <View style={styles.strip}>
    <Text role="heading" numberOfLines={1} style={look.heading}>
      {leftTitle}
    </Text>
  </View>
)

const styles = StyleSheet.create({
  strip: { height: SH(60), justifyContent: 'center', backgroundColor: color.white },
})
