import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics/Text'
import { Pressable } from '@/platform/Pressable'
import { color, look } from '@/styles'
import { lineOf, SH, SW } from '@/utils/ScreenUtils'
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

const BADGE = SW(60)
const LINE = SW(42)

const styles = StyleSheet.create({
  option: { flexDirection: 'row', gap: SW(24), paddingVertical: SH(18) },
  pressed: { opacity: 0.6 },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: BADGE,
    height: BADGE,
    borderWidth: 1,
    borderColor: color.btnBorderColor,
    borderRadius: BADGE / 2,
  },
  chosen: { borderColor: color.themeColor, backgroundColor: color.themeColor },
  letter: { color: color.textGrayColorFirst },
  chosenLetter: { fontWeight: '700', color: color.white },
  // Its first line stands beside the letter.
  text: { flex: 1, paddingTop: (BADGE - LINE) / 2, lineHeight: lineOf(LINE) },
})
