import { quietly, tellFailure } from '@/api/client/ApiClient'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { Text } from '@/components/basics/Text'
import { Gap, Line } from '@/components/cards/listing'
import { useLoad, useRows } from '@/hooks/useLoad'
import { toast } from '@/platform/overlays'
import { look } from '@/styles'
import { isSame, type Id } from '@/utils/values'
import { useInterviewInvite } from '@/Views/MoxAdvertise'
import type { ChatCard } from '../message'
import { askFrom } from './askFrom'
import type { Desk } from './Desk'
import { firmCard, jobCard, placeCard, type Firm, type FirmJob } from './firmCards'
import { resumeCard } from './resumeCard'

interface Options {
  /** The user is an employer, and the other one has a résumé. */
  when: boolean
  /** Which the two talk about, and whether it is for full-time work. */
  resume_id: Id
  isFullTime: boolean
  /** The job fair that has brought them together, and the résumé's delivery. */
  fair_id?: Id
  log_id?: Id
  sendCard(card: ChatCard): void
  sendResume(card: ChatCard): void
}

/** What an employer can do for the other one, up to the interview. Nothing until the own firm is known. */
export function useEmployersDesk({
  when,
  resume_id,
  isFullTime,
  fair_id,
  log_id,
  sendCard,
  sendResume,
}: Options): Desk | undefined {
  const { data: firm } = useLoad(() => quietly(() => RecruitmentApi.companySettledDetail<Firm>()), [], { when })
  const firm_id = firm.id
  const jobs = useRows(
    () => quietly(() => RecruitmentApi.getCompanyJobList<FirmJob[]>({ firm_id, page: 1, limit: 1000 })),
    [firm_id],
    { when: firm_id !== undefined },
  )
  const inviteTalent = useInterviewInvite()

  async function invite() {
    const invitation = await inviteTalent({ resume_id, fair_id, log_id })
    if (!invitation) return
    const { interview_time, address_info, job_id, job_name } = invitation
    const money_area = jobs.data.find((job) => isSame(job.job_id, job_id))?.money_area ?? '面议'
    const interview = { interview_time, address_info, job_id, job_name, money_area }
    sendResume({ ...(await resumeCard(resume_id, isFullTime)), deliver: '', talen_status: 2, ...interview })
  }

  async function sendJob() {
    if (jobs.state === 'failed') {
      jobs.reload()
      return tellFailure()
    }
    if (!jobs.data.length) return toast('职位为空，发布职位再试')
    const job = await askFrom('请选择你要发送的职位', jobs.data, (row) => <JobRow job={row} />)
    if (job) sendCard(jobCard(job))
  }

  const sendPlace = async () => sendCard(placeCard(firm))

  if (firm_id === undefined) return undefined
  // Most have jobs: a button that came with them would move the other one from under the finger.
  const hasNoJobs = jobs.state === 'ready' && !jobs.data.length
  return {
    buttons: [...(hasNoJobs ? [] : [{ title: '邀面试', run: invite }]), { title: '发位置', run: sendPlace }],
    more: [
      { title: '发送职位', icon: '/MoxAdvertise/home/xinxi.png', run: sendJob },
      { title: '发送企业', icon: '/MoxAdvertise/home/sfxx.png', run: async () => sendCard(firmCard(firm)) },
      { title: '邀请面试', icon: '/MoxAdvertise/home/ms.png', run: invite },
      { title: '发送位置', icon: '/MoxAdvertise/home/wz.png', run: sendPlace },
    ],
  }
}

const JobRow = ({ job }: { job: FirmJob }) => (
  <>
    <Text style={look.cardTitle}>{job.job_name}</Text>
    <Line>
      <Text style={look.secondary}>{job.money_area}</Text>
      <Gap />
      <Text style={look.link}>沟通此职位</Text>
    </Line>
  </>
)
