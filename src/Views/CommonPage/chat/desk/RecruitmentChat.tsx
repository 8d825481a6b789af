import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import type { Answer } from '../../../../api/client/operation'
import { RecruitmentApi } from '../../../../api/RecruitmentApi'
import { Text } from '../../../../components/basics/Text'
import { OutlinedPill } from '../../../../components/buttons/small'
import { Line } from '../../../../components/cards/listing'
import { ChatFromType } from '../../../../components/chat/openChat'
import { Icon } from '../../../../components/media/Picture'
import { playReallyCall } from '../../../../components/modules/ModuleHelpers'
import { useOptions } from '../../../../components/pickers/useOptions'
import { REST_TIME } from '../../../../hooks/rows'
import { useAction, type Deed } from '../../../../hooks/useAction'
import { useScreen } from '../../../../hooks/useScreen'
import { askFor } from '../../../../router/screens'
import { look } from '../../../../styles'
import { ChatMsgType } from '../../../../utils/ChatMsgType'
import { SH, SW } from '../../../../utils/ScreenUtils'
import { int, type Id } from '../../../../utils/values'
import { ChatDesk } from '../cards/ChatDesk'
import type { BodyProps } from '../ChatPages'
import { ChatBody } from '../components/ChatBody'
import type { ChatCard } from '../message'
import { askFrom } from './askFrom'
import { Deliver, ownResume } from './ownResume'
import { PeersResume } from './PeersResume'
import { useEmployersDesk } from './useEmployersDesk'
import { useSides } from './useSides'

/** By whom a chat was begun: its `message_type`. */
const Begun = { bySeeker: 1, byEmployer: 2 } as const

interface Tool {
  title: string
  icon?: string
  run: Deed<Answer>
}

/** Some always stand above the field, and `more` come in a sheet. */
interface Desk {
  buttons: Tool[]
  more: Tool[]
}

/** Where a seeker and an employer get from the first word to the interview. */
export default function RecruitmentChat({ chat, item, pending, ...about }: BodyProps) {
  const { id, customData, message_type = 0, chatResumeType, fair_id, log_id } = about
  const { job_id, company_phone }: { job_id?: Id; company_phone?: string } = { ...customData }
  const fromType = int(about.fromType)
  const isAboutJob = fromType === ChatFromType.job

  const { isSeeker, isEmployer, isSettled, peer } = useSides(chat.peer?.id)
  const isFirms = isEmployer && !!peer.resume_id
  const resume_id = (fromType === ChatFromType.resume ? id : peer.resume_id)!

  const sendText = (text: string) => chat.sendMsg(ChatMsgType.text, text)
  const sendCard = async (card: ChatCard) => void (await chat.sendMsg(ChatMsgType.card, card))
  const sendResume = (card: ChatCard) => sendCard({ ...card, fromType, status: message_type })

  const own = ownResume({ job_id, sendCard: sendResume })
  const show = () => own.send(Deliver.toPeer)
  const deliver = () => own.send(Deliver.toJob)
  const call = async () => playReallyCall(peer.phone || company_phone)
  const seekers: Desk = {
    buttons: [{ title: '发送简历', run: show }, ...(job_id ? [{ title: '投递简历', run: deliver }] : [])],
    more: [{ title: '打电话', icon: '/MoxAdvertise/home/phone.png', run: call }],
  }
  const { isFullTime } = peer
  const firms = useEmployersDesk({ when: isFirms, resume_id, isFullTime, fair_id, log_id, sendCard, sendResume })
  const desk: Desk | undefined = isSeeker && peer.isFirm ? seekers : firms

  const screen = useScreen()
  const hasGreeted = useRef(false) // what failed of the sides is asked for anew, and settles again
  const greet = useEffectEvent(() => {
    if (hasGreeted.current) return
    hasGreeted.current = true
    if (int(message_type) === Begun.bySeeker) {
      void item.send()
      void sendText('我对你们公司这个职位感兴趣，可以先聊聊。')
      if (isSeeker) void askFor(screen, own.sendFirst)
    } else if (int(message_type) === Begun.byEmployer) {
      item.hide()
      void sendText('你好，我看你的简历很符合我司招聘职位要求，有时间聊聊吗？')
    }
  })
  const isFirst = !!chat.isNew && isSettled
  useEffect(() => {
    if (isFirst) greet()
  }, [isFirst])

  const [isPutAway, setIsPutAway] = useState(false)
  const remindsOfPeer = fromType === ChatFromType.conversation && isFirms && peer.isShown && !isPutAway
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
      if (phrase) await sendText(phrase.content)
    })

  const act = useAction()
  const isResting = useRef(false)
  /** What is pressed twice would reach the other one twice. */
  function press(deed: Tool['run']) {
    if (isResting.current) return
    isResting.current = true
    setTimeout(() => (isResting.current = false), REST_TIME)
    act(deed)
  }
  const chooseTool = () =>
    act(async () => (await askFrom('更多功能', desk!.more, (tool) => <ToolRow {...tool} />))?.run())

  const answers = {
    chatResumeType,
    suressClick: () => press(show),
    rejectClick: () => press(() => sendCard({ look_status: 2, status: message_type })),
  }
  return (
    <ChatDesk value={answers}>
      <ChatBody
        chat={chat}
        above={isAboutJob ? pending : remindsOfPeer && <PeersResume resume_id={resume_id} hide={putAway} />}
        below={
          <>
            {!isAboutJob && pending}
            {desk && (
              <Line style={styles.buttons}>
                {desk.buttons.map(({ title, run }) => (
                  <OutlinedPill key={title} title={title} onPress={() => press(run)} />
                ))}
              </Line>
            )}
          </>
        }
        bar={{ moreFunction: !!desk, isShowClick: chooseTool, sendTextClick: choosePhrase }}
        focusText={isAboutJob ? undefined : putAway}
      />
    </ChatDesk>
  )
}

const ToolRow = ({ title, icon = '' }: Tool) => (
  <Line style={styles.tool}>
    <Icon picture={icon} width={64} />
    <Text style={look.body}>{title}</Text>
  </Line>
)

const styles = StyleSheet.create({
  buttons: { paddingHorizontal: SW(30), paddingVertical: SH(16), columnGap: SW(20) },
  tool: { columnGap: SW(24) },
})
