import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ShopManageApi } from '../../../../api/ShopManageApi'
import { FailedView } from '../../../../components/basics/EmptyView'
import { Text } from '../../../../components/basics/Text'
import { askPermission } from '../../../../components/dialogs/askPermission'
import { useCountdown } from '../../../../hooks/useCountdown'
import { useLoad } from '../../../../hooks/useLoad'
import { useScreen } from '../../../../hooks/useScreen'
import { LivePush } from '../../../../platform/LivePush'
import type { LivePushProps } from '../../../../platform/LivePush/types'
import { Pressable } from '../../../../platform/Pressable'
import { askFor } from '../../../../router/screens'
import { color, look } from '../../../../styles'
import { LiveStatus } from '../../../../utils/numberings'
import { SH, ST, SW } from '../../../../utils/ScreenUtils'
import { int } from '../../../../utils/values'
import type { LiveRecord } from '../LiveRecord'

/** Whoever has opened the room by mistake can leave before the show is put on air. */
const SECOND_THOUGHT_MS = 1000
const COUNTDOWN_MS = 4000

const FAILURES = {
  camera: '无法使用相机或麦克风，请检查权限后重试',
  stream: '直播画面已中断，观众暂时看不到您',
}

interface Props extends Pick<LivePushProps, 'camera'> {
  /** As it was when the room opened. */
  live: Partial<LiveRecord>
  /** The stream runs. */
  started: boolean
  start(): void
}

/** The picture of the anchor's camera, and what puts it on air. */
export function LivePushPanel({ live, camera, started, start }: Props) {
  const { live_id } = live
  const [wasOnAir] = useState(int(live.live_status) === LiveStatus.onAir)
  const [isMeant, setMeant] = useState(false)
  const [deadline, setDeadline] = useState(0)
  const [isAllowed, setAllowed] = useState(false)
  const [failure, setFailure] = useState<keyof typeof FAILURES>()
  const [turn, setTurn] = useState(0)
  const screen = useScreen()
  useEffect(() => {
    const asking = askFor(screen, async () => (await askPermission('camera')) && askPermission('microphone'))
    void asking.then((isGranted) => (isGranted ? setAllowed(true) : setFailure('camera')))
  }, [screen, turn])

  // Its address comes no other way: with that the server counts the show as on air.
  const opened = useLoad(() => ShopManageApi.shopStartLive<{ push_url: string }>({ live_id }), [live_id], {
    when: isMeant && !wasOnAir,
  })
  const rtmpURL = wasOnAir ? (live.push_url ?? '') : (opened.data.push_url ?? '')
  const seconds = useCountdown(deadline, start)
  const isCounting = seconds > 0 && seconds < COUNTDOWN_MS / 1000
  const hasCounted = !!deadline && !seconds

  const goOn = useEffectEvent(() => {
    setMeant(true)
    if (wasOnAir) start()
  })
  useEffect(() => {
    const thinking = setTimeout(() => goOn(), SECOND_THOUGHT_MS)
    return () => clearTimeout(thinking)
  }, [])

  function tryAgain() {
    setFailure(undefined)
    setTurn(turn + 1)
  }

  return (
    <View style={styles.stage}>
      {isAllowed && <LivePush key={turn} {...{ rtmpURL, camera }} started={started && !!rtmpURL} onFail={setFailure} />}
      {opened.state === 'failed' && (
        <View style={styles.notice}>
          <FailedView isSmall refusal={opened.refusal} retry={opened.reload} />
        </View>
      )}
      {failure && (
        <Pressable role="button" style={styles.notice} onPress={tryAgain}>
          <Text style={[look.body, styles.words]}>{FAILURES[failure]}</Text>
          <Text style={look.link}>点此重试</Text>
        </Pressable>
      )}
      {!!rtmpURL && !wasOnAir && !hasCounted && !failure && (
        <Pressable
          role="button"
          style={styles.start}
          onPress={() => deadline || setDeadline(Date.now() + COUNTDOWN_MS)}
        >
          <Text style={[styles.label, isCounting && styles.count]}>{isCounting ? seconds : '开始直播'}</Text>
        </Pressable>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  stage: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', backgroundColor: color.black },
  notice: {
    alignItems: 'center',
    gap: SH(16),
    width: SW(552),
    padding: SW(30),
    borderRadius: SW(16),
    backgroundColor: color.white,
  },
  words: { textAlign: 'center' },
  start: {
    position: 'absolute',
    bottom: SH(640),
    alignItems: 'center',
    justifyContent: 'center',
    width: SW(200),
    height: SW(200),
    borderRadius: SW(100),
    backgroundColor: 'rgba(25, 209, 227, 0.6)',
  },
  label: { fontSize: ST(32), fontWeight: '700', color: color.white },
  count: { fontSize: ST(80) },
})
