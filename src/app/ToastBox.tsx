import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics/Text'
import { Icon } from '@/components/media/Picture'
import { CommonStyles } from '@/styles'
import { lineOf, SH, SW } from '@/utils/ScreenUtils'

/** The dark box of toasts and of what the app is busy with. */
export const ToastBox = ({ icon, title }: { icon?: 'loading'; title?: string }) => (
  <View role="status" style={styles.box}>
    {icon === 'loading' && <Icon picture="/common/loading.gif" width={90} style={styles.icon} />}
    <Text style={[CommonStyles.fourTeenTextTextThree, styles.text]}>{title || '正在处理...'}</Text>
  </View>
)

const styles = StyleSheet.create({
  box: {
    maxWidth: '80%',
    alignItems: 'center',
    paddingHorizontal: SW(36),
    paddingVertical: SH(22),
    borderRadius: SW(16),
    backgroundColor: 'rgba(0, 0, 0, 0.78)',
  },
  icon: { marginBottom: SH(16) },
  text: { lineHeight: lineOf(SH(40)), textAlign: 'center' },
})
