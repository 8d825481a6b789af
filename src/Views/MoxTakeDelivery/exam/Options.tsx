import { StyleSheet, View } from 'react-native'
import { Text } from '../../../components/basics/Text'
import { Pressable } from '../../../platform/Pressable'
import { color, look } from '../../../styles'
import { SH, ST, SW } from '../../../utils/ScreenUtils'
import { LETTERS, optionsOf, type ExamQuestion, type Letter } from './paper'

interface Props {
  question: ExamQuestion
  chosen?: Letter
  choose(letter: Letter): void
}

/** What a question can be answered with. The last choice counts. */
export const Options = ({ question, chosen, choose }: Props) => (
  <View role="radiogroup">
    {optionsOf(question).map((option, i) => {
      const letter = LETTERS[i]
      const isChosen = letter === chosen
      return (
        <Pressable
          key={letter}
          role="radio"
          aria-checked={isChosen}
          style={({ pressed }) => [styles.option, pressed && styles.pressed]}
          onPress={() => choose(letter)}
        >
          <View style={[styles.badge, isChosen && styles.chosen]}>
            <Text style={[look.body, styles.letter, isChosen && styles.chosenLetter]}>{letter}</Text>
          </View>
          <Text style={[look.body, styles.text]}>{option}</Text>
        </Pressable>
      )
    })}
  </View>
)

const styles = StyleSheet.create({
  option: { flexDirection: 'row', alignItems: 'center', gap: SW(24), minHeight: SH(96), paddingVertical: SH(14) },
  pressed: { opacity: 0.6 },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: SW(60),
    height: SW(60),
    borderWidth: 1,
    borderColor: color.btnBorderColor,
    borderRadius: SW(30),
  },
  chosen: { borderColor: color.themeColor, backgroundColor: color.themeColor },
  letter: { color: color.textGrayColorFirst },
  chosenLetter: { fontWeight: '700', color: color.white },
  text: { flex: 1, lineHeight: ST(42) },
})
