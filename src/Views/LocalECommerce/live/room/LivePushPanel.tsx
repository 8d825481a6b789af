/*
 * Shows the anchor's camera and leads its stream on air step by step: permissions, the address to
 * push to, a press on the button, the countdown, and then start, upon which the parent answers
 * with started. A show that was on air already when the panel mounted skips button and countdown.
 * A failure stops the pushing until a retry, which raises turn and so asks for the permissions
 * again and mounts a new LivePush.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ShopManageApi } from '@/api/ShopManageApi'
import { FailedView } from '@/components/basics/EmptyView'
import { Text } from '@/components/basics/Text'
import { askPermission } from '@/components/dialogs/askPermission'
import { useCountdown } from '@/hooks/useCountdown'
import { useLoad } from '@/hooks/useLoad'
import { useScreen } from '@/hooks/useScreen'
import { LivePush } from '@/platform/LivePush'
import type { LivePushProps } from '@/platform/LivePush/types'
import { Pressable } from '@/platform/Pressable'
import { askFor } from '@/router/screens'
import { color, look } from '@/styles'
import { LiveStatus } from '@/utils/numberings'
import { SH, ST, SW } from '@/utils/ScreenUtils'
import { int } from '@/utils/values'
import type { LiveRecord } from '../LiveRecord'

/** Whoever has opened the room by mistake can leave before the show is put on air. */
const SECOND_THOUGHT_MS = 1000
const COUNTDOWN_MS = 4000
const BEFORE_RETRY_MS = 5000

const FAILURES = {
  camera: '无法使用相机或麦克风，请检查权限',
  stream: '直播画面已中断，观众暂时看不到您',
}

interface Props extends Pick<LivePushProps, 'camera'> {
  live: Partial<LiveRecord>
  /** The anchor may want to leave: nothing begins meanwhile. */
  isWaiting: boolean
  /** The show is on air. */
  started: boolean
  start(): void
}

/** The picture of the anchor's camera, and what puts it on air. */
export function LivePushPanel({ live, camera, isWaiting, started, start }: Props) {
  const { live_id } = live
  // Kept as it was at mounting: a refresh that later reports the show as on air must not switch
  // this panel to the other path halfway.
  const [wasOnAir] = useState(int(live.live_status) === LiveStatus.onAir)
  const [isMeant, setMeant] = useState(false)
  // 0 until the start button is pressed. It tells a countdown that has run out from one that never
  // began, as seconds is 0 in both cases.
  const [deadline, setDeadline] = useState(0)
  const [isAllowed, setAllowed] = useState(false)
  const [failure, setFailure] = useState<keyof typeof FAILURES>()
  const [turn, setTurn] = useState(0)
  const screen = useScreen()
  // The microphone is asked for only once the camera is granted. A refusal of either shows the
  // camera failure, and LivePush isn't mounted before both are allowed.
  useEffect(() => {
    const asking = askFor(screen, async () => (await askPermission('camera')) && askPermission('microphone'))
    void asking.then((isGranted) => {
      setAllowed(isGranted)
      if (!isGranted) setFailure('camera')
    })
  }, [screen, turn])

  // The address in the record counts only for a show that was already on air; otherwise it is
  // fetched as soon as isMeant is set.
  const known = wasOnAir && live.push_url
  // The address comes no other way: with that the server counts the show as on air.
  const opened = useLoad(() => ShopManageApi.shopStartLive<{ push_url: string }>({ live_id }), [live_id], {
    when: isMeant && !known,
  })
  // As long as it is empty there is no start button, and LivePush isn't told to start.
  const rtmpURL = known || opened.data.push_url || ''
  // An open question hands the countdown 0 in place of the deadline. The deadline itself is kept,
  // so the time spent on the question isn't added to it.
  const seconds = useCountdown(isWaiting ? 0 : deadline, start)
  // COUNTDOWN_MS / 1000 is 4, so 3, 2 and 1 appear as digits, while at 4 the button still has its
  // label.
  const isCounting = seconds > 0 && seconds < COUNTDOWN_MS / 1000
  const hasCounted = !!deadline && !seconds

  // As an effect event it calls the latest start without making the timer below depend on it.
  const goOn = useEffectEvent(() => {
    setMeant(true)
    if (wasOnAir) start()
  })
  // A question clears the timer, and once it is declined the full second begins again. After
  // isMeant is set no further timer is started.
  useEffect(() => {
    if (isWaiting || isMeant) return
    const thinking = setTimeout(() => goOn(), SECOND_THOUGHT_MS)
    return () => clearTimeout(thinking)
  }, [isWaiting, isMeant])

  function tryAgain() {
    setFailure(undefined)
    setTurn(turn + 1)
  }
  // It tries again by itself: the anchor may have no hand free.
  const retry = useEffectEvent(tryAgain)
  // Only a broken stream is retried unasked, after 5 seconds; a camera failure waits for a press.
  // If the anchor presses first, failure changes and the cleanup drops the timer, so there is no
  // second retry.
  useEffect(() => {
    if (failure !== 'stream') return
    const pause = setTimeout(() => retry(), BEFORE_RETRY_MS)
    return () => clearTimeout(pause)
  }, [failure])

  // The push needs three things at once: started, an address and no failure. On the button,
  // deadline || lets only the first press set the time; further presses during the countdown don't
  // prolong it.
  return (
    <View style={styles.stage}>
      {isAllowed && (
        <LivePush key={turn} {...{ rtmpURL, camera }} started={started && !!rtmpURL && !failure} onFail={setFailure} />
      )}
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

/**
 * The start button is a circle, its radius of 100 being half of its width and height.
 */
const styles = StyleSheet.create({
  stage: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    paddingBottom: SH(500), // over this part lie the chat and the goods
    backgroundColor: color.black,
  },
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
