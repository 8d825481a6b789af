/*
 * Runs `nextStep` over a table of cases. A row names a résumé's state, the job kinds and presses
 * it holds for, the facts as the server would tell them, and the one step that must come out. The
 * check crosses the kinds with the presses, so a row claims that neither makes a difference within
 * its lists; where one does, the case is split into several rows.
 */
import { JobKind } from '@/utils/numberings'
import { ActionBarCode } from '../codes'
import { nextStep, type Approach, type Facts } from './nextStep'

const { phone, chat, main } = ActionBarCode
const { fullTime, worker, partTime, quick, shop } = JobKind
/**
 * NaN equals no `JobKind`, so `isPartTime` is false for it and such a job goes the way of lasting
 * work.
 */
const NO_KIND = NaN

/**
 * There is no `completion_ratio` here, so `nextStep` takes the branch that comes before the résumé
 * itself is asked for.
 */
const published = { is_have_resume: 1, is_release: 1, is_send_resume: 2 }
/**
 * The ratio is a string and the minimum a number on purpose: both go through `Number`, and 80 >=
 * 80 is just enough, while 79 gives 'completeResume'.
 */
const ready = { is_have_resume: 1, is_release: 1, completion_ratio: '80', resume_min_completion: 80 }
const approved = { is_entry: 1, examine_status: '2' }

test.each<[string, number[], Approach[], Facts, ReturnType<typeof nextStep>]>([
  // Part-time work and quick jobs: a résumé on the shelf.
  ['none', [partTime, quick], [phone, chat], { part_time_resume_num: 0, odd_job_resume_num: '0' }, 'createResume'],
  ['off the shelf', [partTime, quick], [phone, chat], { under_part_time_resume_num: 1 }, 'showResume'],
  ['on the shelf', [partTime, quick], [phone, chat], { part_time_resume_num: '1' }, 'reach'],
  ['for quick jobs', [quick], [phone, chat], { part_time_resume_num: 0, odd_job_resume_num: 1 }, 'reach'],
  ['for quick jobs, off the shelf', [quick], [phone, chat], { under_odd_job_resume_num: '1' }, 'showResume'],
  ['for quick jobs', [partTime], [phone, chat], { odd_job_resume_num: 1, under_odd_job_resume_num: 1 }, 'createResume'],

  // Lasting work: a delivery first.
  ['none', [fullTime, worker, shop, NO_KIND], [phone, chat, main], { is_have_resume: 2 }, 'createResume'],
  ['not delivered', [fullTime, worker, shop, NO_KIND], [phone, chat], published, 'deliverFirst'],
  ['unpublished', [fullTime], [phone, chat], { ...published, is_release: 2 }, 'deliverFirst'],
  ['an employer’s', [fullTime], [phone, chat], { ...published, ...approved }, 'deliverFirst'],
  ['delivered', [fullTime, worker, shop, NO_KIND], [phone, chat, main], { ...published, is_send_resume: 1 }, 'reach'],
  ['delivered this week', [fullTime], [phone, main], { ...published, is_week_send: '1' }, 'reach'],

  // The delivery itself.
  ['an employer’s', [fullTime, shop], [main], { ...published, ...approved }, 'refuseEmployer'],
  ['an employer’s as a seeker', [fullTime], [main], { ...published, ...approved, current_identity: 1 }, 'checkResume'],
  ['of an employer in review', [fullTime], [main], { ...published, is_entry: 1, examine_status: 1 }, 'checkResume'],
  ['unpublished', [fullTime, NO_KIND], [main], { ...published, is_release: 2 }, 'publishResume'],
  ['published', [fullTime, worker, shop, NO_KIND], [main], published, 'checkResume'],
  ['just complete enough', [fullTime, shop], [phone, chat, main], ready, 'deliver'],
  ['too short', [fullTime, shop], [phone, chat, main], { ...ready, completion_ratio: 79 }, 'completeResume'],
  ['completed', [fullTime, shop], [phone, chat, main], { ...ready, isBack: true }, 'deliverNow'],
  ['completed, but unpublished', [fullTime], [main], { ...ready, is_release: 2, isBack: true }, 'publishResume'],
  ['written anew after a delivery', [fullTime], [phone, main], { ...ready, is_week_send: 1, isBack: true }, 'reach'],
  ['still too short', [fullTime], [phone, chat, main], { ...ready, completion_ratio: 0, isBack: true }, 'stop'],
  ['still not there', [fullTime], [phone, chat, main], { ...ready, is_have_resume: 2, isBack: true }, 'stop'],
])('a résumé %s, for a job of kind %j and press %j', (_, kinds, presses, facts, step) => {
  // Four kinds and three presses give twelve steps.
  const steps = kinds.flatMap((kind) => presses.map((press) => nextStep(kind, press, facts)))
  // As sets, the twelve shrink to one if they agree; a single other step makes the set larger and
  // fails the row.
  expect(new Set(steps)).toEqual(new Set([step]))
})
