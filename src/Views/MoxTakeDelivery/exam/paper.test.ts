import { countWrong, isComplete, rightIds, type Choices, type ExamQuestion } from './paper'

const question = (id: number, answer: number | string): ExamQuestion => ({
  id,
  question_name: '',
  option_a: '',
  option_b: '',
  option_c: '',
  option_d: '',
  answer,
})
/** The last one's right answer is none of its options. */
const questions = [question(7, 1), question(3, '4'), question(0, 2), question(5, 5)]

test.each<[string, Choices, ids: string, wrong: number, complete: boolean]>([
  ['a blank paper', {}, '', 0, false],
  ['one that is begun', { 3: 'D', 0: 'C' }, '3', 1, false],
  ['all wrong', { 7: 'B', 3: 'B', 0: 'A', 5: 'A' }, '', 4, true],
  ['all that can be right', { 5: 'D', 0: 'B', 3: 'D', 7: 'A' }, '7,3,0', 1, true],
])('%s is marked', (_, choices, ids, wrong, complete) => {
  expect(rightIds(questions, choices)).toBe(ids)
  expect(countWrong(questions, choices)).toBe(wrong)
  expect(isComplete(questions, choices)).toBe(complete)
})
