import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { DeliverOrderApi } from '@/api/DeliverOrderApi'
import { EmptyView } from '@/components/basics/EmptyView'
import { Page } from '@/components/basics/Page'
import { FormPlaceholder } from '@/components/basics/Placeholders'
import { Text } from '@/components/basics/Text'
import { JoinedButtons } from '@/components/buttons/JoinedButtons'
import { SmallButton } from '@/components/buttons/small'
import { useRest } from '@/components/buttons/useRest'
import { Gap } from '@/components/cards/listing'
import { confirm } from '@/components/dialogs/confirm'
import { useAction } from '@/hooks/useAction'
import { useRows } from '@/hooks/useLoad'
import { useKept, useScreen } from '@/hooks/useScreen'
import { toast } from '@/platform/overlays'
import { color, CommonStyles, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { isOne, type Id } from '@/utils/values'
import { AnswerCard } from './AnswerCard'
import { Options } from './Options'
import { countWrong, isComplete, rightIds, type Choices, type ExamQuestion } from './paper'

const BLANK = { choices: {} as Choices, at: 0, falseNum: 0 }

/** The exam in the rules that couriers keep to. The phone marks it, the server says who has passed. */
export default function TdTestList() {
  const exam = useRows(() => DeliverOrderApi.questionList<ExamQuestion[]>(), [])
  const questions = exam.data
  const [{ choices, at, falseNum }, setPaper] = useState(BLANK)
  useKept(Object.keys(choices).length > 0)
  const change = (news: Partial<typeof BLANK>) => setPaper((paper) => ({ ...paper, ...news }))
  const [isCardOpen, setIsCardOpen] = useState(false)
  const act = useAction()
  const { close } = useScreen()

  /** The wrong answers are counted when the user goes on, not at once. */
  const goOn = () => change({ at: at + 1, falseNum: countWrong(questions, choices) })
  const handIn = () =>
    act(
      async () => {
        if (!isComplete(questions, choices)) return toast('您还有未完成的试题哦~')
        change({ falseNum: countWrong(questions, choices) })
        const ids = rightIds(questions, choices)
        const answer = await DeliverOrderApi.submitTestPaper<{ is_again_answer?: Id }>({ ids })
        if (answer.code !== 200 || !isOne(answer.data?.is_again_answer)) return answer
        if (await confirm('您未通过考试，是否重新作答？')) setPaper(BLANK)
        else close()
      },
      () => {
        toast('您已完成答题！')
        close()
      },
    )

  const question = questions.at(at)
  const isLast = at === questions.length - 1
  // Whoever goes on quickly would hand in the paper by one press too many.
  const isResting = useRest(String(isLast))
  const back = { title: '上一题', ground: color.white, ink: color.themeColor, onPress: () => change({ at: at - 1 }) }
  const on = isLast ? { title: '交卷', onPress: isResting ? undefined : handIn } : { title: '下一题', onPress: goOn }

  return (
    <View style={CommonStyles.container}>
      <View style={styles.paper}>
        <Page key={at} {...exam.page} skeleton={<FormPlaceholder />} style={styles.question}>
          {question ? (
            <>
              <Text style={look.heading}>
                {at + 1}.{question.question_name}
              </Text>
              <Options
                question={question}
                chosen={choices[question.id]}
                choose={(letter) => change({ choices: { ...choices, [question.id]: letter } })}
              />
            </>
          ) : (
            <EmptyView style={styles.empty} />
          )}
        </Page>
        {question && (
          <JoinedButtons
            buttons={[...(at > 0 ? [back] : []), { ...on, ground: color.themeColor }]}
            style={[styles.buttons, at === 0 && styles.single]}
          />
        )}
        {isCardOpen && (
          <AnswerCard
            questions={questions}
            choices={choices}
            choose={(at) => {
              change({ at })
              setIsCardOpen(false)
            }}
            close={() => setIsCardOpen(false)}
          />
        )}
      </View>
      <View role="toolbar" style={styles.foot}>
        <Text style={look.body}>
          共：{Math.min(at + 1, questions.length)} / {questions.length}
        </Text>
        {falseNum > 0 && <Text style={[look.body, styles.wrong]}>答错：{falseNum}</Text>}
        <Gap />
        <SmallButton onPress={question ? () => setIsCardOpen(!isCardOpen) : undefined}>
          <Text style={[look.link, !question && styles.resting]}>答题卡</Text>
        </SmallButton>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  paper: { flex: 1 },
  question: { gap: SH(20), padding: SW(30) },
  empty: { marginTop: SH(160) },
  buttons: {
    alignSelf: 'center',
    width: SW(480),
    height: SH(80),
    marginVertical: SH(24),
    borderWidth: 1,
    borderColor: color.themeColor,
    borderRadius: SH(40),
  },
  single: { width: SW(240) },
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SW(30),
    height: SH(100),
    paddingHorizontal: SW(30),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: color.borderGray,
    backgroundColor: color.white,
  },
  wrong: { color: color.red },
  resting: { color: color.btnBorderColor },
})
