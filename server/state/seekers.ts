// What those who look for work have seen, kept and blocked, and which firms have taken an interest in them.
import { ResumeStage } from '@/utils/numberings'
import { sentBy } from './deliveries'
import { marks } from './marks'
import { firmFollowers, firmOfJob, type Firm } from '../records/firms'
import { collectedJobs } from '../records/jobDetail'
import { talentFollowers } from '../records/resumeDetail'
import { shownResumes, type Resume } from '../records/resumes'
import { firmOf } from './recruiters'
import { region } from '../region'
import { sampleUser, type User } from '../region/users'

export const browsedJobs = marks()

export const blockedFirms = marks()

export const resumeReaders = marks()

/** By firms and households. */
export const collectedResumes = marks()

type Marks = ReturnType<typeof marks>

const firmsOf = (ids: number[]) => {
  const firms: Firm[] = [...region.companies, ...region.shops]
  return ids.flatMap((id) => firms.find((firm) => firm.id === id) ?? [])
}

/** The firms that have marked a person. Households do so too, but are no companies. */
export const firmsOn = (list: Marks, user: User) => firmsOf(list.on(user.id))

/** The firms that a person has marked. */
export const firmsBy = (list: Marks, user: User) => firmsOf(list.of(user))

/** Whether others may read it. Nobody is found by a firm that they have blocked. */
export function isOpenTo({ person_id, isDraft, isOff }: Resume, reader?: User) {
  const firm = reader && firmOf(reader)
  return !isDraft && !isOff && !(firm && blockedFirms.has({ id: person_id }, firm.id))
}

export const resumesFor = (reader?: User) => shownResumes().filter((resume) => isOpenTo(resume, reader))

/** The firms that have opened a résumé of a person: to look at it, or to answer it. */
export function readersOf(user: User) {
  const answered = sentBy(user).filter(({ stage }) => stage !== ResumeStage.waiting)
  return [...new Set([...firmsOn(resumeReaders, user), ...answered.flatMap(({ job }) => firmOfJob(job) ?? [])])]
}

// What the region's own seekers come with

const seeker = sampleUser('jobSeeker')

/** Marks what comes last first, so that the lists stand as they are written. */
const markAll = (list: Marks, ids: number[]) => ids.reverse().forEach((id) => list.set(seeker, id, true))

markAll(collectedJobs, [2049, 2073, 2081, 2032, 2095, 2053])
markAll(browsedJobs, [...sentBy(seeker).map(({ job }) => job.id), ...collectedJobs.of(seeker)])
markAll(firmFollowers, [517, 511, 509, 303, 510])
markAll(blockedFirms, [523, 530, 313, 524, 502, 503, 507, 513, 515, 519, 520, 522])

// And who has taken an interest in the employer's company, or it in them
const [company] = firmsOf([501])
for (const id of [4012, 4002, 4009]) collectedResumes.set(company, id, true)
for (const id of [1113, 1023, 1015]) talentFollowers.set(company, id, true)
for (const person of region.people.filter(({ id }) => [1008, 1015, 1023, 1058].includes(id))) {
  if (person !== seeker) firmFollowers.set(person as User, company.id, true)
  browsedJobs.set(person as User, 2003, true)
}

for (const firm of firmsOf([521, 302, 511, 517])) {
  talentFollowers.set(firm, seeker.id, true)
  resumeReaders.set(firm, seeker.id, true)
}
