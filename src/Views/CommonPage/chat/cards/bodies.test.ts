import type { ChatCard } from '../message'
import { bodiesOf, resumeWords } from './bodies'

// As cards come back from the server: all texts.
const resume = { id: '4001', user_name: '小孟', fromType: '3', status: '1', deliver: '1', is_full_time_resume: 'false' }
const invitation = { ...resume, status: '2', deliver: '', talen_status: '2', job_id: '2001', job_name: '店员' }
const job = { job_id: '2001', job_name: '店员' }

test.each<[what: string, card: ChatCard, sentFrom: unknown, bodies: string[]]>([
  ['second-hand goods', { fromType: '1', goods_id: '5' }, '1', ['secondhand']],
  ['a professional service', { fromType: '2', service_type: '3' }, '2', ['service']],
  ['a home service', { fromType: 4, service_id: 7 }, 4, ['homeService']],
  ['goods', { fromType: '5', shopFromType: '1' }, '5', ['goods']],
  ['a shop', { fromType: '5', shopFromType: '2' }, '5', []],
  ['a carpool', { fromType: '7', type: '1' }, '7', ['carpool']],
  ['a house', { fromType: '8', homeFromType: '6', type: '4' }, '8', ['house']],
  ['a house that is wanted', { fromType: '8', homeFromType: '5' }, '8', ['houseWanted']],
  ['a route', { fromType: '9', id: '7501' }, '9', ['route']],
  ['a job', { ...job, fromType: '3', position_type: '1' }, '3', ['job']],
  ["a general worker's job", { ...job, fromType: '3', position_type: '2' }, '3', ['job']],
  ['a job without a kind', { ...job, fromType: '3', position_type: '' }, '3', ['job']],
  ["an employer's job", { ...job, communication_status: '1', position_type: '5' }, '0', ['job']],
  ["somebody's who looks for work", { fromType: '6', user_name: '小孟', talent_type: '1' }, '6', ['talent']],
  ['the same in a chat from the list', { ...resume, fromType: 0, showJob: true }, 0, ['talent']],
  ['a delivered résumé', resume, '3', ['resume']],
  ['one that an employer sends', { ...resume, status: '2', deliver: '2' }, '6', ['resume']],
  ['one in a chat about a company', { ...resume, fromType: '10', status: '' }, '10', ['resume']],
  ['an invitation', invitation, '6', ['interview']],
  ['an invitation by a seeker who hires too', { ...invitation, status: '1' }, '3', ['interview']],
  ['a request for a résumé', { look_status: '1', status: '1' }, '3', ['resumeRequest']],
  ['a request beside a résumé', { ...resume, look_status: '1' }, '3', ['resumeRequest', 'resume']],
  ['its refusal', { look_status: '2', status: '1' }, '3', ['refusal']],
  ['a company', { company_type: '1', firm_id: '501' }, '10', ['company']],
  ['a place', { address_type: '1', address: '青澜大道' }, '0', ['place']],
  ['a place in a chat about anything else', { address_type: '1' }, '5', []],
  ['nothing of these', { status: '', deliver: '' }, '0', []],
  ['no fields', {}, undefined, []],
])('the card of %s', (_, card, sentFrom, bodies) => {
  expect(bodiesOf(card, sentFrom)).toEqual(bodies)
})

test.each([
  [{ deliver: '1', is_full_time_resume: 'false' }, 1, '已投递', '兼职简历'],
  [{ deliver: 1, is_full_time_resume: true }, undefined, '', '全职简历'],
  [{ deliver: '2', is_full_time_resume: '' }, '1', '已发送', ''],
])('the résumé %j reads in a chat of type %s', (card, chatResumeType, state, kind) => {
  expect(resumeWords(card, chatResumeType)).toEqual({ state, kind })
})
