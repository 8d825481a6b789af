/*
 * Draws the part that the employer's lists of people have in common: picture, name, hoped-for pay
 * and a line of facts. `Person` is the shape that the rows of those lists extend, and the card
 * reads nothing beyond it. It returns a fragment, so the spacing between its two lines comes from
 * the parent that holds it.
 */
import { StyleSheet } from 'react-native'
import { Wage } from '@/components/cards/JobCards'
import { Avatar, Cut, Gap, Line } from '@/components/cards/listing'
import { Text } from '@/components/basics/Text'
import { look } from '@/styles'
import { ResumeKind } from '@/utils/numberings'
import { SW } from '@/utils/ScreenUtils'
import { int, isOne, type Id } from '@/utils/values'
import { isPartTimeResume } from '../codes'

/** A person in the lists of an employer. */
export interface Person {
  /** 0 where they have written none. */
  resume_id: Id
  /** A `ResumeKind`. */
  resume_type?: Id
  user_pic?: string
  user_name?: string
  /** As the résumé has it. */
  resume_username?: string
  money_area?: string
  age?: Id
  /** 1 male. */
  sex?: Id
  experience_name?: string
  education?: string
  hope_work?: string
}

/**
 * Stands in for each missing fact, so the line keeps its number of parts.
 */
const UNTOLD = '未填写'

export const ResumeCard = ({ item }: { item: Person }) => {
  // An age of 28 gives `28岁`, while 0 counts as not told.
  const age = int(item.age) ? `${item.age}岁` : UNTOLD
  // A row without a type is treated as full-time. Part-time résumés show sex and age, as in `男  |
  // 28岁`; the others show age, experience and education.
  const facts = isPartTimeResume(item.resume_type ?? ResumeKind.fullTime)
    ? [isOne(item.sex) ? '男' : '女', age]
    : [age, item.experience_name || UNTOLD, item.education || UNTOLD]
  return (
    <>
      <Line>
        <Avatar uri={item.user_pic} />
        <Cut style={look.cardTitle}>{item.user_name || item.resume_username}</Cut>
        <Gap />
        <Text style={[look.hint, styles.hope]}>期望：</Text>
        {item.money_area ? <Wage>{item.money_area}</Wage> : <Text style={look.hint}>{UNTOLD}</Text>}
      </Line>
      <Cut>{facts.join('  |  ')}</Cut>
    </>
  )
}

const styles = StyleSheet.create({ hope: { marginLeft: SW(12) } })
