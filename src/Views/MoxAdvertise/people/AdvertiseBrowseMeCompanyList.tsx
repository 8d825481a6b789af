/*
 * Shows an employer the job seekers who either follow the company or have looked at its jobs. The
 * `type` parameter settles this once, and the title, the list call and the delete call all follow
 * from that choice. The paged rows feed both the cards and the buttons from `usePeopleDeeds`, so a
 * deletion or an invitation acts on the same list that is drawn. A press on a card opens the
 * résumé, or says in a toast that there is none yet.
 */
import { StyleSheet } from 'react-native'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { Text } from '@/components/basics/Text'
import { Deeds } from '@/components/buttons/Deeds'
import { Cut, Gap, Line } from '@/components/cards/listing'
import { CardList } from '@/components/lists/CardList'
import { usePagedList } from '@/hooks/usePagedList'
import { useShellTitle } from '@/hooks/useShellTitle'
import { t } from '@/i18n'
import { toast } from '@/platform/overlays'
import { Pressable } from '@/platform/Pressable'
import { NavigationService } from '@/router/NavigationService'
import { look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { int, isOne, type Id } from '@/utils/values'
import { ResumeCard, type Person } from './ResumeCard'
import { usePeopleDeeds } from './usePeopleDeeds'

interface Interested extends Person {
  /**
   * Identifies the row in the paged list and is what the delete call sends.
   */
  log_id: Id
  /** The job that they have looked at. */
  browse_work?: string
  log_time?: string
}

/** With `type` 1 the seekers who follow the company, else those who have looked at its jobs. */
export default function AdvertiseBrowseMeCompanyList({ type }: { type?: Id }) {
  const isAboutFollowers = isOne(type)
  useShellTitle(t(isAboutFollowers ? 'focusOnMy' : 'whoSee'))
  const people = usePagedList(
    (page, limit) =>
      RecruitmentApi[isAboutFollowers ? 'firmFollowMe' : 'browseMeCompanyList']<Interested[]>({ page, limit }),
    [isAboutFollowers],
    {
      id: 'log_id',
    },
  )
  // Their `log_id` is that of a look or a follow, while an invitation would take it for an application.
  const deeds = usePeopleDeeds<Interested>(people)
  // The shared `run` sends a job name only along with a `log_id`, so blanking the id on a copy
  // drops both. The row itself keeps its id, which `discard` still needs.
  const invite = { ...deeds.invite, run: (one: Interested) => deeds.invite.run({ ...one, log_id: '' }) }
  // Chosen by the same flag as the list call, so that a `log_id` goes back to the counterpart of
  // the list it came from.
  const discard = deeds.remove('您确认要删除此项内容吗？', ({ log_id }) =>
    RecruitmentApi[isAboutFollowers ? 'delFirmFollowMeLog' : 'delFirmSeeMeLog']({ log_id }),
  )

  return (
    <CardList
      {...people}
      draw={(person) => (
        <Pressable role="link" style={styles.person} onPress={() => open(person)}>
          <ResumeCard item={person} />
          <Cut>期待职位：{person.hope_work || '未填写'}</Cut>
          {!isAboutFollowers && (
            <Line>
              <Cut>浏览职位：{person.browse_work}</Cut>
              <Gap />
              <Text style={look.time}>{person.log_time}</Text>
            </Line>
          )}
        </Pressable>
      )}
      drawButtons={(person) => <Deeds of={person} deeds={[hasResume(person) && invite, discard]} />}
    />
  )
}

/**
 * An id of 0 means that no résumé was written. Such a person gets no invite button, but their
 * entry can still be deleted.
 */
const hasResume = ({ resume_id }: Interested) => int(resume_id) !== 0

const open = (person: Interested) =>
  hasResume(person)
    ? NavigationService.navigate('AdvertiseTalentDetail', { resume_id: person.resume_id, type: person.resume_type })
    : toast('该求职者尚未创建简历~')

const styles = StyleSheet.create({ person: { gap: SW(14) } })
