// What those who look for work have seen, kept and blocked, and which firms have taken an interest in them.
import { deliveries, sentBy, Stage } from './deliveries'
import { marks } from './marks'
import { firmFollowers, firmOfJob, type Firm } from './records/firms'
import { collectedJobs } from './records/jobDetail'
import { talentFollowers } from './records/resumeDetail'
import { region } from './region'
import { sampleUser, type User } from './region/users'

export const browsedJobs = marks()

export const blockedFirms = marks()

/** Which firms have opened a résumé of a person. */
export const resumeReaders = marks()

type Marks = ReturnType<typeof marks>

const firmsOf = (ids: number[]) => {
  const firms: Firm[] = [...region.companies, ...region.shops]
  return ids.flatMap((id) => firms.find((firm) => firm.id === id) ?? [])
}

/** The firms that have marked a person. Households do so too, but are no companies. */
export const firmsOn = (list: Marks, user: User) => firmsOf(list.on(user.id))

/** The firms that a person has marked. */
export const firmsBy = (list: Marks, user: User) => firmsOf(list.of(user))

// What the region's own seekers come with

const seeker = sampleUser('jobSeeker')

/** Marks what comes last first, so that the lists stand as they are written. */
const markAll = (list: Marks, ids: number[]) => ids.reverse().forEach((id) => list.set(seeker, id, true))

markAll(collectedJobs, [2049, 2073, 2081, 2032, 2095, 2053])
markAll(browsedJobs, [...collectedJobs.of(seeker), ...sentBy(seeker).map(({ job }) => job.id)])
markAll(firmFollowers, [517, 511, 509, 303, 510])
markAll(blockedFirms, [523, 530, 313, 524, 502, 503, 507, 513, 515, 519, 520, 522])

// Whoever has answered a résumé or follows its owner has opened it.
for (const { resume, job, stage } of deliveries.toReversed()) {
  const firm = firmOfJob(job)
  if (firm && stage !== Stage.waiting) resumeReaders.set(firm, resume.person_id, true)
}
for (const firm of firmsOf([521, 302, 511, 517])) {
  talentFollowers.set(firm, seeker.id, true)
  resumeReaders.set(firm, seeker.id, true)
}
