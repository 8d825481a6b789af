import { ScrollView, StyleSheet } from 'react-native'
import { Text } from '@/components/basics/Text'
import { useBackKey } from '@/hooks/useBackKey'
import { Pressable } from '@/platform/Pressable'
import { color, look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { isWrong, type Choices, type ExamQuestion } from './paper'

interface Props {
  questions: ExamQuestion[]
  choices: Choices
  /** Gets a question's position. */
  choose(at: number): void
  close(): void
}

/** All questions by their numbers: what is still open, answered or wrong. It covers the question. */
export function AnswerCard({ questions, choices, choose, close }: Props) {
  useBackKey(close)
  return (
    <ScrollView style={styles.card} contentContainerStyle={styles.numbers}>
      {questions.map((question, at) => {
        const isAnswered = !!choices[question.id]
        return (
          <Pressable
            key={at}
            role="button"
            style={({ pressed }) => [
              styles.number,
              isAnswered && styles.answered,
              isWrong(question, choices) && styles.wrong,
              pressed && styles.pressed,
            ]}
            onPress={() => choose(at)}
          >
            <Text style={[look.body, { color: isAnswered ? color.white : color.themeColor }]}>{at + 1}</Text>
          </Pressable>
        )
      })}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  card: { ...StyleSheet.absoluteFill, backgroundColor: color.white },
  numbers: { flexDirection: 'row', flexWrap: 'wrap', gap: SW(32), padding: SW(30) },
  number: {
    alignItems: 'center',
    justifyContent: 'center',
    // Six fill a line.
    width: SW(84),
    height: SW(84),
    borderWidth: 1,
    borderColor: color.themeColor,
    borderRadius: SW(80),
  },
  answered: { borderColor: color.clear, backgroundColor: 'rgba(255, 100, 0, 0.48)' },
  wrong: { backgroundColor: color.red },
  pressed: { opacity: 0.6 },
})
