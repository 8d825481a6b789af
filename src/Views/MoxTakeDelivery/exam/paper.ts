import { int, type Id } from '@/utils/values'

/** It comes with its right answer: the phone marks the paper. */
export interface ExamQuestion {
  id: Id
  question_name: string
  option_a: string
  option_b: string
  option_c: string
  option_d: string
  /** The right option, from 1 on. */
  answer: Id
}

export const LETTERS = ['A', 'B', 'C', 'D'] as const
export type Letter = (typeof LETTERS)[number]

export const optionsOf = ({ option_a, option_b, option_c, option_d }: ExamQuestion) => [
  option_a,
  option_b,
  option_c,
  option_d,
]

/** What has been chosen so far, by the id of the question. */
export type Choices = Partial<Record<Id, Letter>>

const isRight = ({ id, answer }: ExamQuestion, choices: Choices) =>
  !!choices[id] && choices[id] === LETTERS[int(answer) - 1]

export const isWrong = (question: ExamQuestion, choices: Choices) =>
  !!choices[question.id] && !isRight(question, choices)

export const isComplete = (questions: ExamQuestion[], choices: Choices) =>
  questions.length > 0 && questions.every(({ id }) => choices[id])

export const countWrong = (questions: ExamQuestion[], choices: Choices) =>
  questions.filter((question) => isWrong(question, choices)).length

/** As they are handed in. */
export const rightIds = (questions: ExamQuestion[], choices: Choices) =>
  questions
    .filter((question) => isRight(question, choices))
    .map(({ id }) => id)
    .join(',')
