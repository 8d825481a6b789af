/*
 * Pages through the talents that an employer follows, each with a button to get in touch. The name
 * and picture form the link to the detail page, while the contact button sits beside that link, so
 * that pressing one does not set off the other. Contacting is left to `useTalentContact`, which
 * receives the whole row.
 */
import { StyleSheet } from 'react-native'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { Text } from '@/components/basics/Text'
import { SmallButton } from '@/components/buttons/small'
import { Avatar, Cut, Gap, joined, Line, Pill } from '@/components/cards/listing'
import { CardList } from '@/components/lists/CardList'
import { usePagedList } from '@/hooks/usePagedList'
import { Pressable } from '@/platform/Pressable'
import { NavigationService } from '@/router/NavigationService'
import { look } from '@/styles'
import { ResumeKind } from '@/utils/numberings'
import type { Id } from '@/utils/values'
import { useTalentContact } from '../components/useTalentContact'

interface Followed {
  /**
   * Doubles as the key of the row, so a résumé must appear only once in this list.
   */
  resume_id: Id
  user_pic?: string
  user_name?: string
  /**
   * Missing or 0, it adds no text to the line of facts, because the `岁` is appended only behind
   * the `&&` check.
   */
  age?: Id
  experience_name?: string
  education?: string
  log_time?: string
  /**
   * Not drawn on the card; it travels with the row to `contact`.
   */
  user_phone?: string
}

/** The talents that an employer follows. */
export default function AdvertiseTalentFollow() {
  const talents = usePagedList((page, limit) => RecruitmentApi.talentFollowList<Followed[]>({ page, limit }), [], {
    id: 'resume_id',
  })
  // Everyone in this list is followed already, which the hook is told once for all rows.
  const contact = useTalentContact({ isFollowed: true })
  return (
    <CardList
      {...talents}
      draw={(talent) => (
        <>
          <Line>
            <Pressable role="link" style={styles.who} onPress={() => open(talent)}>
              <Line>
                <Avatar uri={talent.user_pic} />
                <Cut style={look.cardTitle}>{talent.user_name}</Cut>
              </Line>
            </Pressable>
            <Gap />
            <SmallButton onPress={() => contact(talent)}>
              <Pill>联系TA</Pill>
            </SmallButton>
          </Line>
          <Line>
            <Cut>{joined('  |  ', talent.age && `${talent.age}岁`, talent.experience_name, talent.education)}</Cut>
            <Gap />
            <Text style={look.time}>{talent.log_time}</Text>
          </Line>
        </>
      )}
    />
  )
}

/**
 * The rows carry no résumé type, so the detail page is always asked for the full-time kind.
 */
const open = ({ resume_id }: Followed) =>
  NavigationService.navigate('AdvertiseTalentDetail', { resume_id, type: ResumeKind.fullTime })

const styles = StyleSheet.create({ who: { flexShrink: 1 } })
