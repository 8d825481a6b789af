import { StyleSheet, View } from 'react-native'
import { Pressable } from '@/platform/Pressable'
import { color, CommonStyles } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { Text } from '../basics/Text'

interface Props {
  handleRest(): void
  handleSure(): void
}

/** Ends a panel of filters. */
export const ResetConfirmBar = ({ handleRest, handleSure }: Props) => (
  <View style={styles.pill}>
    <Pressable role="button" hitSlop={SH(12)} style={styles.half} onPress={() => handleRest()}>
      <Text style={[CommonStyles.twlefFontTextF, styles.label]}>重置</Text>
    </Pressable>
    <Pressable role="button" hitSlop={SH(12)} style={[styles.half, styles.sure]} onPress={() => handleSure()}>
      <Text style={[CommonStyles.twlefFontTextW, styles.label]}>确定</Text>
    </Pressable>
  </View>
)

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignSelf: 'center',
    width: SW(568),
    height: SH(64),
    marginTop: SH(40),
    borderWidth: SW(1),
    borderColor: color.themeColor,
    borderRadius: SH(32),
    overflow: 'hidden',
    backgroundColor: color.white,
  },
  half: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  sure: { backgroundColor: color.themeColor },
  label: { fontWeight: '700' },
})
