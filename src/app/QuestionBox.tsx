import { ScrollView, StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics/Text'
import type { PopupOptions } from '@/platform/overlays'
import { Pressable } from '@/platform/Pressable'
import { color, CommonStyles, look } from '@/styles'
import { lineOf, SH, ST, SW } from '@/utils/ScreenUtils'

type Props = Pick<PopupOptions, 'title' | 'content' | 'btn' | 'style' | 'groupBtn'>

/** A heading, a message and buttons side by side. */
export const QuestionBox = ({ title, content, btn = [], style, groupBtn }: Partial<Props>) => (
  <View role="alertdialog" aria-label={title} style={[styles.box, style]}>
    <Text style={[look.heading, styles.centred]}>{title}</Text>
    {typeof content === 'string' ? (
      <ScrollView style={styles.message}>
        <Text style={[CommonStyles.fourTeenTextTextH, styles.centred, styles.text]}>{content}</Text>
      </ScrollView>
    ) : (
      content
    )}
    <View style={[styles.buttons, groupBtn]}>
      {btn.map((button, i) => (
        <Pressable
          key={i}
          role="button"
          hitSlop={SH(20)}
          style={[styles.button, button.style === 'active' && styles.active]}
          onPress={() => button.onPress?.()}
        >
          <Text style={[styles.label, button.style === 'active' && styles.activeLabel]}>{button.text}</Text>
        </Pressable>
      ))}
    </View>
  </View>
)

const styles = StyleSheet.create({
  box: { width: SW(552), padding: SW(40), borderRadius: SW(16), backgroundColor: color.white },
  centred: { textAlign: 'center' },
  message: { flexGrow: 0, maxHeight: SH(700), marginTop: SH(24) },
  text: { lineHeight: lineOf(SH(40)) },
  buttons: { flexDirection: 'row', justifyContent: 'space-evenly', gap: SW(16), marginTop: SH(50) },
  button: {
    flexShrink: 1,
    width: SW(184),
    height: SH(52),
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: color.themeColor,
    borderRadius: SH(26),
  },
  active: { backgroundColor: color.themeColor },
  label: { fontSize: ST(32), fontWeight: '700', color: color.themeColor, textAlign: 'center' },
  activeLabel: { color: color.white },
})
