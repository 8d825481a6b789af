/*
 * Lists the system messages of one module, or of all, and makes those that lead somewhere
 * pressable. `actionOf` chooses what a press does: an invitation is put to the user as a question
 * and its answer sent, another message follows its link, and the rest stay plain text. After an
 * answer, accepted by the server or not, the list is loaded again, so the cards show the server's
 * state and not a local guess.
 */
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { tellFailure } from '@/api/client/ApiClient'
import { CommonApi } from '@/api/CommonApi'
import { Paragraph } from '@/components/basics/Placeholders'
import { Text } from '@/components/basics/Text'
import { jumpDirection, type JumpRecord } from '@/components/links/LinkDispatcher'
import { PagedList } from '@/components/lists/PagedList'
import { Icon } from '@/components/media/Picture'
import { useAction } from '@/hooks/useAction'
import { usePagedList } from '@/hooks/usePagedList'
import { toast } from '@/platform/overlays'
import { Pressable } from '@/platform/Pressable'
import { color, CommonStyles, look } from '@/styles'
import { AppEvents, emitEvent } from '@/utils/AppEvents'
import { ST, SW } from '@/utils/ScreenUtils'
import { int, type Id } from '@/utils/values'
import { answerInvitation, isInvitation, type Invitation } from './invitation'

/**
 * One record serves both uses: `jumpDirection` reads it as a link, and `answerInvitation` as an
 * invitation.
 */
type SystemMessage = JumpRecord & Invitation & { send_time?: string; message_title?: string }

interface Params {
  /** A `MessageModule`; without it those of all lines. */
  modular_type?: Id
  /** The local news name it, and nothing depends on it. */
  type?: Id
}

export default function SystemMsg({ modular_type }: Params) {
  // Pages are fetched for the current `modular_type`, which is also the dependency of the list;
  // `id` names the field that tells messages apart.
  const messages = usePagedList(
    (page, limit) => CommonApi.getSystemMessageList<SystemMessage[]>({ page, limit, modular_type }),
    [modular_type],
    { id: 'id' },
  )
  const act = useAction()
  // The list has marked them as read.
  useEffect(() => () => emitEvent(AppEvents.UPDATE_MSG), [])

  // The question to the user is part of the action itself, so `act` covers the whole time from the
  // press to the server's answer.
  const answer = (message: SystemMessage) =>
    act(
      () => answerInvitation(message),
      ({ msg }) => {
        // The list is refreshed because an answered invitation may no longer ask anything; its
        // card would otherwise still offer the question.
        toast(msg)
        messages.refresh()
      },
      (refusal) => {
        tellFailure(refusal)
        messages.refresh() // it may have been answered elsewhere
      },
    )

  // Invitations are tried first, as they need an answer and not a link. A message that fits
  // neither case yields undefined, and `MessageCard` takes that as "not pressable".
  function actionOf(message: SystemMessage) {
    if (isInvitation(message)) return () => answer(message)
    // The text "0" stands for a message that leads nowhere.
    if (message.confirm_type === 0 && int(message.jump_id)) return () => void jumpDirection(message)
  }

  return (
    <View style={CommonStyles.greyContainer}>
      <PagedList
        {...messages}
        contentContainerStyle={styles.list}
        skeleton={
          <View style={[styles.card, styles.still]}>
            <Paragraph widths={[40, 100, 70]} />
          </View>
        }
        renderList={({ item }) => <MessageCard message={item} onPress={actionOf(item)} />}
      />
    </View>
  )
}

/**
 * `onPress` alone decides how the card behaves: without it there is no button role, no arrow, and
 * the card isn't offered as one element to a screen reader.
 */
const MessageCard = ({ message, onPress }: { message: SystemMessage; onPress?(): void }) => (
  <>
    <Text style={[look.hint, styles.time]}>{message.send_time}</Text>
    <Pressable role={onPress && 'button'} accessible={!!onPress} style={styles.card} onPress={onPress}>
      <View style={CommonStyles.flexCenter}>
        <Text style={[look.cardTitle, styles.title]}>{message.message_title || '系统提醒'}</Text>
        {onPress && <Icon picture="/moxBenefits/more.png" width={15} height={25} />}
      </View>
      <Text style={[CommonStyles.fourTeenTextTextH, styles.content]}>{message.content}</Text>
    </Pressable>
  </>
)

/**
 * The placeholder card has no time above it, so `still` keeps that room free: 76 is the 30 and 16
 * of the margins of `time` plus 30 for its line.
 */
const styles = StyleSheet.create({
  list: { paddingHorizontal: SW(30), paddingBottom: SW(20) },
  time: { marginTop: SW(30), marginBottom: SW(16), textAlign: 'center' },
  card: { rowGap: SW(12), padding: SW(24), borderRadius: SW(16), backgroundColor: color.white },
  still: { marginTop: SW(76) },
  title: { flex: 1, marginRight: SW(16) },
  content: { lineHeight: ST(40) },
})
