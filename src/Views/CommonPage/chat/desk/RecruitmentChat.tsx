/*
 * Surrounds the shared chat body with what a job chat needs: tools, ready phrases, a greeting and
 * a reminder of the peer. The roles from useSides decide nearly all of it: which desk applies,
 * whose résumé is meant and whether a greeting may go out. Texts go straight to `chat.sendMsg`,
 * while cards first pass a filter for double presses, and résumé cards get `fromType` and `status`
 * before that. Tools and the answer to a résumé request run through `act`.
 */
import { useMemo, useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { Text } from '@/components/basics/Text'
import { OutlinedPill } from '@/components/buttons/small'
import { Line } from '@/components/cards/listing'
import { ChatFromType } from '@/components/chat/openChat'
import { Icon } from '@/components/media/Picture'
import { useOptions } from '@/components/pickers/useOptions'
import { REST_TIME } from '@/hooks/rows'
import { useAction } from '@/hooks/useAction'
import { look } from '@/styles'
import { ChatMsgType } from '@/utils/ChatMsgType'
import { SH, SW } from '@/utils/ScreenUtils'
import { int, isSame, type Id } from '@/utils/values'
import { isAnswer } from '../cards/bodies'
import { CardDeeds } from '../cards/CardDeeds'
import type { BodyProps } from '../ChatPages'
import { ChatBody, type Chat } from '../components/ChatBody'
import { bodyOf, idOf, type ChatCard } from '../message'
import { askFrom } from './askFrom'
import type { Desk } from './Desk'
import { PeersResume } from './PeersResume'
import { seekersDesk } from './seekersDesk'
import { useEmployersDesk } from './useEmployersDesk'
import { useGreeting } from './useGreeting'
import { useSides } from './useSides'

/** Where a seeker and an employer get from the first word to the interview. */
export default function RecruitmentChat({ chat, item, pending, ...about }: BodyProps) {
  const { id, customData, message_type = 0, chatResumeType, fair_id, log_id } = about
  const { job_id, company_phone }: { job_id?: Id; company_phone?: string } = { ...customData }
  const fromType = int(about.fromType)
  const isAboutJob = fromType === ChatFromType.job

  const { isSeeker, isEmployer, isSettled, peer } = useSides(chat.peer?.id)
  // An employer counts only once the peer has a résumé; without one there is neither desk nor
  // reminder.
  const isFirms = isEmployer && !!peer.resume_id
  // May still be undefined despite the `!`, for a seeker or before the peer has loaded. The
  // employer's desk and the reminder wait for `isFirms`.
  const resume_id = (fromType === ChatFromType.resume ? id : peer.resume_id)!

  const sendText = (text: string) => chat.sendMsg(ChatMsgType.text, text)
  const sendCard = useCardSender(chat.sendMsg)
  // `fromType` and `status` come last, so they replace fields of the same name in the card.
  const sendResume = (card: ChatCard) => sendCard({ ...card, fromType, status: message_type })

  // With `||` an empty number also gives way to the company's.
  const phone = peer.phone || company_phone
  const { desk: seekers, show, sendFirst } = seekersDesk({ job_id, phone, sendResume })
  const { isFullTime } = peer
  const firms = useEmployersDesk({ when: isFirms, resume_id, isFullTime, fair_id, log_id, sendCard, sendResume })
  const desk = isFirms ? firms : isSeeker && peer.isFirm ? seekers : undefined

  // Waits for the user's role: the greeting runs only once, and started too early it would miss a
  // seeker's `sendFirst`.
  const isFirst = !!chat.isNew && isSettled
  useGreeting({ when: isFirst, message_type, item, sendText, sendResume: isSeeker ? sendFirst : undefined })

  const [isPutAway, setIsPutAway] = useState(false)
  const remindsOfPeer = fromType === ChatFromType.conversation && isFirms && peer.isShown && !isPutAway
  // Puts away both the object's card and the résumé reminder. In a chat about a job it isn't
  // handed on as `focusText`, so the card above stays.
  const putAway = () => {
    item.hide()
    setIsPutAway(true)
  }

  const askPhrases = () =>
    RecruitmentApi.getCopyWritingList<{ content: string }[]>({ type: isSeeker ? 2 : 1, message_type: 2 })
  const withPhrases = useOptions(askPhrases, '常用语', { when: !!desk })
  const choosePhrase = () =>
    withPhrases(async (phrases) => {
      const phrase = await askFrom('常用语', phrases, ({ content }) => <Text style={look.body}>{content}</Text>)
      if (phrase) void sendText(phrase.content)
    })

  const act = useAction()
  // A sheet closed without a choice gives undefined, and `?.` then runs nothing.
  const chooseTool = () =>
    act(async () => (await askFrom('更多功能', desk!.more, (tool) => <ToolRow {...tool} />))?.run())

  const { msgList } = chat
  const answeredBy = useMemo(() => {
    // `msgList` runs from oldest to newest, so findLast gives the user's latest answer card.
    // Answers from the peer have flow 'in' and don't count.
    const answer = msgList.findLast((message) => message.flow === 'out' && isAnswer(bodyOf(message)?.content))
    return answer && idOf(answer)
  }, [msgList])
  const deeds = {
    chatResumeType,
    answeredBy,
    suressClick: () => act(show),
    rejectClick: () => sendCard({ look_status: 2, status: message_type }),
  }
  return (
    <CardDeeds value={deeds}>
      <ChatBody
        chat={chat}
        above={isAboutJob ? pending : remindsOfPeer && <PeersResume resume_id={resume_id} hide={putAway} />}
        below={
          <>
            {!isAboutJob && pending}
            {desk && (
              <Line style={styles.buttons}>
                {desk.buttons.map(({ title, run }) => (
                  <OutlinedPill key={title} title={title} onPress={() => act(run)} />
                ))}
              </Line>
            )}
          </>
        }
        bar={{ moreFunction: !!desk, isShowClick: chooseTool, sendTextClick: choosePhrase }}
        focusText={isAboutJob ? undefined : putAway}
      />
    </CardDeeds>
  )
}

/** Cards go out in line, as texts do. What is pressed twice goes out once. */
function useCardSender(sendMsg: Chat['sendMsg']) {
  const last = useRef<{ card: ChatCard; at: number }>(undefined)
  return (card: ChatCard) => {
    const before = last.current
    // Stored even when the press is dropped, so the wait starts anew each time. With the same card
    // at 0, 0.6 and 1.2 times REST_TIME only the first goes out, as the third is compared with the
    // second. Only the last card is remembered: A, B, A in quick succession are all sent.
    last.current = { card, at: Date.now() }
    const isPressedTwice = before && last.current.at - before.at < REST_TIME && isSame(before.card, card)
    if (!isPressedTwice) void sendMsg(ChatMsgType.card, card)
  }
}

const ToolRow = ({ title, icon }: Desk['more'][number]) => (
  <Line style={styles.tool}>
    <Icon picture={icon} width={64} />
    <Text style={look.body}>{title}</Text>
  </Line>
)

const styles = StyleSheet.create({
  buttons: { paddingHorizontal: SW(30), paddingVertical: SH(16), columnGap: SW(20) },
  tool: { columnGap: SW(24) },
})
