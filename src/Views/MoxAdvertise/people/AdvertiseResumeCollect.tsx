/*
 * Pages through the résumés that an employer has saved and draws each as a card with buttons to
 * invite the person or drop the entry. One line under the card depends on the kind of résumé:
 * part-time ones show name, settlement and region, the others the hoped-for job if there is one. A
 * press on the card opens the talent's detail page.
 */
import { StyleSheet } from 'react-native'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { Deeds } from '@/components/buttons/Deeds'
import { Cut, joined } from '@/components/cards/listing'
import { CardList } from '@/components/lists/CardList'
import { usePagedList } from '@/hooks/usePagedList'
import { toast } from '@/platform/overlays'
import { Pressable } from '@/platform/Pressable'
import { NavigationService } from '@/router/NavigationService'
import { SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import { isPartTimeResume } from '../codes'
import { DELETION } from './Received'
import { ResumeCard, type Person } from './ResumeCard'
import { usePeopleDeeds } from './usePeopleDeeds'

interface Collected extends Person {
  /**
   * Names the saved entry, not the résumé: it keys the list and is what the deletion sends.
   */
  collect_id: Id
  // Of part-time work
  resume_name?: string
  settlement_period?: string
  region_name?: string
}

/** The résumés that an employer has put aside. */
export default function AdvertiseResumeCollect() {
  const resumes = usePagedList((page, limit) => RecruitmentApi.resumeCollectList<Collected[]>({ page, limit }), [], {
    id: 'collect_id',
  })
  // These rows declare no `log_id`, so an invitation from here carries neither an application nor
  // a job name.
  const { invite, remove } = usePeopleDeeds(resumes)
  // The third argument runs after the deletion and shows the server's own message.
  const discard = remove(
    DELETION,
    ({ collect_id }) => RecruitmentApi.delCollectResume({ collect_id }),
    ({ msg }) => toast(msg),
  )
  return (
    <CardList
      {...resumes}
      draw={(resume) => (
        <Pressable role="link" style={styles.resume} onPress={() => open(resume)}>
          <ResumeCard item={resume} />
          {isPartTimeResume(resume.resume_type) ? (
            <Cut>{joined('    ', resume.resume_name, resume.settlement_period, resume.region_name)}</Cut>
          ) : (
            !!resume.hope_work && <Cut>期待职位：{resume.hope_work}</Cut>
          )}
        </Pressable>
      )}
      drawButtons={(resume) => <Deeds of={resume} deeds={[invite, discard]} />}
    />
  )
}

const open = ({ resume_id, resume_type }: Collected) =>
  NavigationService.navigate('AdvertiseTalentDetail', { resume_id, type: resume_type })

const styles = StyleSheet.create({ resume: { gap: SW(14) } })
