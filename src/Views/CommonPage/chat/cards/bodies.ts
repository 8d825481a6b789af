import { ChatFromType, HomeFromType } from '@/components/chat/openChat'
import { int, isOne, isRecord } from '@/utils/values'
import type { ChatCard } from '../message'

export type ItemBody =
  'secondhand' | 'service' | 'job' | 'homeService' | 'goods' | 'carpool' | 'house' | 'houseWanted' | 'route' | 'talent'
export type RecruitmentBody = 'company' | 'resumeRequest' | 'resume' | 'interview' | 'refusal' | 'place'
export type Body = ItemBody | RecruitmentBody

const { conversation, job, shop, resume, company } = ChatFromType
const ABOUT_WORK: number[] = [conversation, job, resume, company]

/** Whether seekers and employers may meet in chats of this kind. */
export const isAboutWork = (fromType: unknown) => ABOUT_WORK.includes(int(fromType))

/** Of a shop's cards: its `shopFromType`. */
const GOODS = 1
/** A request for a résumé, refused: its `look_status`. */
const REFUSED = 2

/** Whether the field says something. "false" and "0" do. */
export const has = (value: unknown) => value !== undefined && value !== null && value !== ''

const isTrue = (value: unknown) => String(value) === 'true'

type Condition = [body: Body, holds: boolean]

/** What a card shows: mostly one thing, at times more, or nothing. `sentFrom` is the kind of the chat it comes from. */
export function bodiesOf(card: ChatCard, sentFrom: unknown): Body[] {
  // Of the other one's résumé, which may say anything else besides.
  if (isTrue(card.showJob) || isOne(card.showJob)) return ['talent']

  const kind = int(card.fromType)
  const isWanted = int(card.homeFromType) === HomeFromType.hirePurchase
  const isJob = has(card.position_type) || (has(card.job_id) && !isInvitation(card))
  const isRecruiting = !isJob && isAboutWork(sentFrom)
  const conditions: Condition[] = [
    ['secondhand', kind === ChatFromType.secondHand],
    ['service', kind === ChatFromType.professionalService],
    ['job', isJob],
    ...(isRecruiting ? recruitment(card) : []),
    ['homeService', kind === ChatFromType.homeService],
    ['goods', kind === shop && int(card.shopFromType) === GOODS],
    ['carpool', kind === ChatFromType.carpool],
    ['house', kind === ChatFromType.house && !isWanted],
    ['houseWanted', kind === ChatFromType.house && isWanted],
    ['route', kind === ChatFromType.carrier],
  ]
  const bodies = conditions.flatMap(([body, holds]) => (holds ? body : []))
  // No field marks the card of somebody who looks for work: it is what is left.
  return !bodies.length && isRecruiting && kind === resume ? ['talent'] : bodies
}

/** Whether the card answers a request for a résumé: with one, or with a no. */
export const isAnswer = (card: unknown) => isRecord(card) && (has(card.deliver) || int(card.look_status) === REFUSED)

const isInvitation = (card: ChatCard) => int(card.talen_status) === 2

function recruitment(card: ChatCard): Condition[] {
  const answer = int(card.look_status)
  const isSeekers = isOne(card.status) && has(card.user_name) && answer !== REFUSED && int(card.fromType) !== shop
  const isSent = (has(card.id) || has(card.goods_id)) && has(card.deliver)
  return [
    ['company', isOne(card.company_type)],
    ['resumeRequest', answer === 1],
    ['resume', (isSeekers || isSent) && !isInvitation(card)],
    ['interview', isInvitation(card)],
    ['refusal', answer === REFUSED],
    ['place', has(card.address_type)],
  ]
}

/** What a résumé's card says of it. A delivery is told only where the chat is about one: `chatResumeType` 1. */
export const resumeWords = ({ deliver, is_full_time_resume }: ChatCard, chatResumeType: unknown) => ({
  state: !isOne(deliver) ? '已发送' : isOne(chatResumeType) ? '已投递' : '',
  kind: !has(is_full_time_resume) ? '' : isTrue(is_full_time_resume) ? '全职简历' : '兼职简历',
})
