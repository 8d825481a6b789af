/*
 * Draws a person looking for work as a pressable row that leads to their details. The kind of work
 * decides the layout: part-time work shows job, payment and region, other work shows experience,
 * education and the hoped-for job. The same type is handed on to the detail page, so both must be
 * given the same kind. On request the row also holds a button to contact the talent.
 */
import { StyleSheet } from 'react-native'
import { Text } from '@/components/basics/Text'
import { SmallButton } from '@/components/buttons/small'
import { Pinned, Wage } from '@/components/cards/JobCards'
import { card, Cut, Gap, joined, Line, Pill, Tag } from '@/components/cards/listing'
import { Photo } from '@/components/media/Picture'
import { t } from '@/i18n'
import { Pressable } from '@/platform/Pressable'
import { NavigationService } from '@/router/NavigationService'
import { color, look } from '@/styles'
import { ResumeKind } from '@/utils/numberings'
import { SW } from '@/utils/ScreenUtils'
import { int, isOne, type Id } from '@/utils/values'
import { useTalentContact, type Contact } from './useTalentContact'

/**
 * Includes the fields of Contact, so that the whole talent can be passed on when the contact
 * button is pressed.
 */
export interface Talent extends Contact {
  user_pic?: string
  user_name?: string
  is_top_info?: Id
  /** Such as "新简历". */
  time_label?: string
  money_area?: string
  /** The age. */
  year?: Id
  experience_name?: string
  education?: string
  /**
   * Outside part-time work the sex is shown only if this is above 0; the part-time layout doesn't
   * look at it.
   */
  sex_id?: Id
  sex?: string
  create_time?: string
  login_time_info?: string
  hope_job?: string
  /** Of part-time work: the job, how it is paid and where. */
  time_job_name?: string
  settle_name?: string
  region_name?: string
}

interface Props {
  userItem: Talent
  /** A `ResumeKind`: part-time work has a layout of its own. */
  type?: Id
  /** 2 offers to call the talent. */
  btnType?: number
  /** 2 names of part-time work the job alone. */
  selectType?: number
}

/** Somebody who looks for work. */
export function TalentCard({ userItem: talent, type, btnType, selectType }: Props) {
  const { resume_id, sex, hope_job, time_job_name } = talent
  // The type may come as a number or as a text, so it is converted before the strict comparison.
  const isPartTime = int(type) === ResumeKind.partTime
  // 28 becomes "28岁". Without an age the value stays undefined, where the template alone would
  // write "undefined岁".
  const age = talent.year && `${talent.year}岁`
  // For part-time work, selectType 2 gives "期待职位:" and the job, and other values give job, payment
  // and region with spaces between. Otherwise the hoped-for job follows its translated label. A
  // missing job leaves the labelled forms without their label too.
  const wishes = isPartTime
    ? selectType === 2
      ? time_job_name && `期待职位:${time_job_name}`
      : joined(' ', time_job_name, talent.settle_name, talent.region_name)
    : hope_job && `${t('expectedPosition')}：${hope_job}`

  return (
    <Pressable
      role="link"
      style={[card.column, card.hairline]}
      onPress={() => NavigationService.navigate('AdvertiseTalentDetail', { resume_id, type })}
    >
      <Line>
        <Photo uri={talent.user_pic} style={styles.avatar} />
        {isOne(talent.is_top_info) && <Pinned />}
        <Cut style={look.cardTitle}>{talent.user_name}</Cut>
        <Gap />
        <Text style={look.hint}>期望：</Text>
        <Wage>{talent.money_area}</Wage>
      </Line>
      <Line>
        <Cut>
          {isPartTime
            ? joined(' | ', sex, age)
            : joined(' | ', age, talent.experience_name, talent.education, int(talent.sex_id) > 0 && sex)}
        </Cut>
        {!!talent.time_label && (
          <Tag style={[card.outlinedTag, talent.time_label === '新简历' && styles.new]}>{talent.time_label}</Tag>
        )}
        <Gap />
        {!isPartTime && <Text style={look.time}>{talent.create_time}</Text>}
      </Line>
      <Line>
        <Cut>{wishes}</Cut>
        <Gap />
        <Text style={look.time}>{talent.login_time_info}</Text>
        {btnType === 2 && <ContactButton talent={talent} />}
      </Line>
    </Pressable>
  )
}

/**
 * A component of its own, so that the contact hook runs only in rows that show the button; a hook
 * can't be called conditionally within the card.
 */
function ContactButton({ talent }: { talent: Talent }) {
  const contact = useTalentContact()
  return (
    <SmallButton onPress={() => contact(talent)}>
      <Pill>联系TA</Pill>
    </SmallButton>
  )
}

const styles = StyleSheet.create({
  avatar: { width: SW(56), height: SW(56), borderRadius: SW(28) },
  new: { color: color.themeColor, borderColor: color.themeColor },
})
