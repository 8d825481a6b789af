import { Image, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { AppConfig } from '../../config/AppConfig'
import { CommonStyles } from '../../styles'
import { SH, SW } from '../../utils/ScreenUtils'
import { int, type Id } from '../../utils/values'
import { Text } from './Text'

const TEXTS: Record<number, string> = {
  1: '还没有评论，赶紧来评论吧！',
  2: '已经被下架了哦，换个看看吧~',
}

interface Props {
  notFoundType?: Id
  style?: StyleProp<ViewStyle>
}

/** Stands where there is nothing to show. */
export const EmptyView = ({ notFoundType, style }: Props) => (
  <View style={[CommonStyles.contentCenter, style]}>
    <Image source={{ uri: `${AppConfig.rootImg}/common/notFound.png` }} style={styles.picture} />
    <Text style={[CommonStyles.fourTeenTextText, styles.text]}>{TEXTS[int(notFoundType)] ?? '数据努力更新中！'}</Text>
  </View>
)

const styles = StyleSheet.create({
  picture: { width: SW(200), height: SW(172) },
  text: { marginTop: SH(30) },
})
