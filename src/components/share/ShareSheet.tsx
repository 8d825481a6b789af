/*
 * Runs a share from the choice of a channel to its end. A press goes through the login to `share`,
 * which prepares the card and then splits: social apps get the card, while the token and the
 * poster are handled here. Each wait may outlast the sheet, so `isOpen` is asked before acting on
 * an answer. The poster, once set, takes the place of the sheet within the same presentation.
 */
import { useEffect, useRef, useState, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { CommonApi } from '@/api/CommonApi'
import { askLogin } from '@/hooks/askLogin'
import { present } from '@/hooks/present'
import { useAction } from '@/hooks/useAction'
import { Pressable } from '@/platform/Pressable'
import { look } from '@/styles'
import { SH, ST, SW } from '@/utils/ScreenUtils'
import { withWaiting } from '@/utils/waiting'
import { Text } from '../basics/Text'
import { BottomSheet } from '../dialogs/BottomSheet'
import { Icon } from '../media/Picture'
import { channelsFor, ShareChannel, type Channel } from './channels'
import { handOverToken } from './handOverToken'
import { prepareShare, type ShareRecord } from './prepareShare'
import { loadShareDomain } from './shareDomain'
import { SheetCancelButton } from './SheetCancelButton'

interface Listeners {
  /** The link was handed over, the token copied or the poster saved. Whether anyone gets it, the app never learns. */
  shareSuccess?(channel: Channel['id']): void
  /** The link is complete, and the channel about to act. */
  handleShare?(channel: Channel['id']): void
}

/**
 * `cancelBtn` ends the whole presentation, and with it a poster that is showing; openShareSheet
 * then calls `closed`.
 */
interface Props extends Listeners {
  parameter: ShareRecord
  cancelBtn(): void
}

/** Offers the ways to share something, until the sheet closes itself. A guest who chooses one is sent to the login. */
export const openShareSheet = (parameter: ShareRecord, { closed, ...on }: Listeners & { closed?(): void } = {}) =>
  void present<void>((close) => <ShareSheet {...on} parameter={parameter} cancelBtn={close} />, undefined).then(closed)

function ShareSheet({ parameter, cancelBtn, shareSuccess, handleShare }: Props) {
  const { tokenParameter, posterData } = parameter
  const act = useAction()
  const [poster, setPoster] = useState<ReactNode>()
  // A ref and not a state, because a running `share` must see the present value and not that of
  // its own render. The effect sets it, so it becomes true again if React runs the effect a second
  // time.
  const isOpen = useRef(false)
  useEffect(() => {
    isOpen.current = true
    void loadShareDomain()
    return () => void (isOpen.current = false)
  }, [])

  function finish(channel: Channel['id']) {
    shareSuccess?.(channel)
    cancelBtn()
  }

  // Only the token and the poster have no `send`, so whatever is not the token here is the poster.
  async function share({ id, send }: Channel) {
    const card = await prepareShare(parameter)
    if (!isOpen.current) return // the user has given up meanwhile
    handleShare?.(id)
    if (!send) return id === ShareChannel.token ? copyToken(card.linkUrl) : showPoster(card.linkUrl)
    // The success is reported and the sheet closed before the card leaves, as `send` returns
    // nothing that could be waited for.
    finish(id)
    send(card)
  }

  async function copyToken(share_url: string) {
    const answer = await CommonApi.createToken<{ share_token: string }>({ share_url, ...tokenParameter })
    if (!isOpen.current) return
    // The refusal is handed back through `share` to `act`, and the sheet stays open, without a
    // report of success.
    if (answer.code !== 200) return answer
    await handOverToken(answer.data.share_token)
    finish(ShareChannel.token)
  }

  async function showPoster(qrCodeKeywords: string) {
    if (!posterData?.type) return
    const { SharePoster } = await import('./SharePoster')
    // Saving brings the channels back, so another can be chosen; closing the poster, by contrast,
    // ends everything through `cancelBtn`.
    const success = () => {
      setPoster(undefined)
      shareSuccess?.(ShareChannel.poster)
    }
    setPoster(
      <SharePoster
        type={posterData.type}
        posterData={{ ...posterData, qrCodeKeywords }}
        success={success}
        toClose={cancelBtn}
      />,
    )
  }

  // The login comes before any request of the share. If it is declined, the sheet closes and
  // nothing is prepared.
  const choose = (channel: Channel) =>
    act(async () => {
      if (await askLogin({ source_page_title_login: '分享' })) return withWaiting('正在处理...', () => share(channel))
      cancelBtn()
    })

  // This return has to stay below all hooks, whose order React requires to be the same in each
  // render.
  if (poster) return poster
  return (
    <BottomSheet onBack={cancelBtn} onOutside={cancelBtn}>
      <Pressable accessible={false} tabIndex={-1} style={styles.panel} onPress={() => cancelBtn()}>
        <View style={styles.grid}>
          {channelsFor(parameter).map((channel) => (
            <ChannelButton key={channel.id} {...channel} onPress={() => choose(channel)} />
          ))}
        </View>
        <SheetCancelButton title="取消" cancelBtn={cancelBtn} />
      </Pressable>
    </BottomSheet>
  )
}

const ChannelButton = ({ text, icon, onPress }: Channel & { onPress(): void }) => (
  <Pressable role="button" style={({ pressed }) => [styles.channel, pressed && styles.pressed]} onPress={onPress}>
    <Icon picture={icon} width={100} />
    <Text numberOfLines={1} style={[look.secondary, styles.text]}>
      {text}
    </Text>
  </Pressable>
)

/**
 * A channel is a fifth of the width, so nine fill a row of five and one of four.
 */
const styles = StyleSheet.create({
  panel: { paddingHorizontal: SW(20), paddingTop: SH(48), paddingBottom: SH(40) },
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: SH(32) },
  channel: { width: '20%', alignItems: 'center', gap: SH(12) },
  text: { lineHeight: ST(34) }, // Latin letters alone would stand higher
  pressed: { opacity: 0.6 },
})
