// A résumé on its way to a job.
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { ResumeStage } from '@/utils/numberings'
import { Refusal, serveUser } from '../answers'
import { control } from '../controls'
import { deliver, deliveryTo, refuse } from '../state/deliveries'
import { invite, ownAddress, send } from '../state/invitations'
import { firmOfJob } from '../records/firms'
import { openJobs } from '../records/jobs'
import { resumesOf } from '../records/resumes'
import { byId, dayText, region, timeOf } from '../region'
import { sampleUser } from '../region/users'

// The job is looked up among all jobs, not just the open ones, so a delivery can still be found
// once its job has closed.
serveUser(RecruitmentApi.checkIsSendResume, ({ job_id }, user) => ({
  is_send_resume: deliveryTo(byId(region.jobs, job_id), user) ? 1 : 2,
}))

serveUser(RecruitmentApi.addDeliveryResume, ({ resume_id, job_id }, user) => {
  // The résumé has to be one of the user's own and the job an open one. A false from deliver is no
  // error: it goes out as is_can_send 2.
  const hasRoom = deliver(user, byId(resumesOf(user), resume_id), byId(openJobs(), job_id))
  return { is_can_send: hasRoom ? 1 : 2 }
})

/**
 * A control runs without a signed-in user, so its answers concern this one's deliveries.
 */
const seeker = sampleUser('jobSeeker')

control<{ job_id: number; answer: Exclude<keyof typeof ResumeStage, 'all'> }>('answerDelivery', {
  group: 'jobs',
  title: 'Answer the résumé that the job seeker has delivered',
  hint: 'Jobs 2023 and 2013 have yet to look at theirs.',
  fields: { job_id: 2023, answer: ['seen', 'invited', 'refused'] },
  run({ job_id, answer }) {
    const delivery = deliveryTo(byId(region.jobs, job_id), seeker)
    if (!delivery) throw new Refusal(400, 'Nothing was delivered to this job')
    const { resume, job } = delivery
    const firm = firmOfJob(job)
    if (answer === 'refused') return refuse(delivery)
    // An invitation needs a firm to send it. If firmOfJob finds none, an answer of invited merely
    // sets the stage, just as seen does.
    if (answer !== 'invited' || !firm) return void (delivery.stage = ResumeStage[answer])
    // The interview falls two days from now at ten.
    const time = `${dayText(timeOf('+2d'))}  10:00`
    send(invite({ firm, resume, job, time, address: ownAddress(firm), remarks: '请带身份证', delivery }))
  },
})
