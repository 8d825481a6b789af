// Whoever answers chats without looking at them: some shops, and a company that wants to see a résumé first.
import { FirmType } from '@/utils/numberings'
import { chatBetween, historyOf, sendMessage, type Message } from './chats'
import { note } from '../notes'
import { firmContactId, firmType, type Firm } from '../records/firms'
import { authorRecord } from '../records/people'
import { region } from '../region'
import type { User } from '../region/users'

function say(from: User, to: User, msgType: '1' | '3', content: unknown) {
  const { user_name, user_pic } = authorRecord(from.id)
  // As if written in a conversation that was opened from the list.
  sendMessage(from, to, { content, extend: { user_name, user_pic, msgType, fromType: '0', isRead: 'false' } })
}

note('chats', '314 榆钱便利店', 'a shop that answers by itself')
note(
  'chats',
  '506 一帧摄影工作室',
  'a company that answers by itself (by its job 2016), and asks for a résumé after two texts without one',
)

export const sendText = (from: User, to: User, text: string) => say(from, to, '1', text)

/** Two texts have come without a résumé, and nobody has asked for it yet. */
function lacksResume(messages: Message[], writer: User) {
  const written = messages.filter(({ senderId, body }) => senderId === writer.id && typeof body.content === 'string')
  const isSettled = messages.some(({ body }) => {
    const { deliver, look_status } = body.content as { deliver?: string; look_status?: string }
    return deliver || look_status
  })
  return written.length >= 2 && !isSettled
}

/** A firm's text comes once in each conversation, and so does its request for a résumé. */
export function answerItself(writer: User, contact: User) {
  const firms: Firm[] = [...region.shops, ...region.companies]
  const firm = firms.find(({ id, auto_reply }) => auto_reply && firmContactId(id) === contact.id)
  if (!firm?.auto_reply) return
  const messages = historyOf(chatBetween(writer, contact), writer)
  if (!messages.some(({ body }) => body.content === firm.auto_reply)) sendText(contact, writer, firm.auto_reply)
  else if (firmType(firm) === FirmType.company && lacksResume(messages, writer))
    say(contact, writer, '3', { look_status: '1', status: '2' })
}
