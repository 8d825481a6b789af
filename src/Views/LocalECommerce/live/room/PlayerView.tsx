import { useEffect, useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import { PictureButton } from '@/components/buttons/PictureButton'
import { Video } from '@/platform/Video'
import type { VideoHandle } from '@/platform/Video/types'
import { SH, SW } from '@/utils/ScreenUtils'

/**
 * After so long without a new picture the stream is asked for again, after an error sooner. What was under way is then lost,
 * so until it plays each time gets twice as long: a slow line needs that to begin.
 */
const STANDSTILL_MS = 8000
const LONGEST_MS = 60_000
const PAUSE_MS = 2000
/** A browser that jumps back further replays what it has kept. Phones count from the oldest piece: small steps are usual. */
const REPLAY_SECONDS = 30

interface Props {
  uri: string
  /** Its first picture is here. */
  onPrepared(): void
}

/** Plays a stream that may not have begun yet, and may break off: it asks again until it is taken away. */
export function PlayerView({ uri, onPrepared }: Props) {
  const [turn, setTurn] = useState(0)
  const [muted, setMuted] = useState(false)
  const player = useRef<VideoHandle>(null)
  const time = useRef(0)
  const patience = useRef(STANDSTILL_MS)
  const nextTry = useRef(0)
  const tryIn = (pause: number) => void (nextTry.current = performance.now() + pause)
  const askAgain = () => setTurn((before) => before + 1)

  useEffect(() => {
    time.current = 0
    tryIn(patience.current)
    patience.current = Math.min(2 * patience.current, LONGEST_MS)
    const watching = setInterval(() => {
      if (performance.now() > nextTry.current) setTurn((before) => before + 1)
    }, 500)
    return () => clearInterval(watching)
  }, [uri, turn])

  function note(seconds: number) {
    if (seconds < time.current - REPLAY_SECONDS) return askAgain()
    if (seconds !== time.current) tryIn((patience.current = STANDSTILL_MS))
    time.current = seconds
  }
  /** The line works, but there may be nothing to play yet. */
  function retrySoon() {
    patience.current = STANDSTILL_MS
    tryIn(PAUSE_MS)
  }
  /** Browsers give no sound to a page on which nobody has pressed anything yet. What a call has paused stands still. */
  function pause(isPaused: boolean) {
    if (!isPaused || muted || time.current) return
    setMuted(true)
    askAgain()
  }

  return (
    <>
      <Video
        key={`${uri} ${turn}`}
        ref={player}
        uri={uri}
        fit="cover"
        {...{ muted, paused: false, rate: 1, volume: 1, repeat: false, controls: false }}
        onLoad={onPrepared}
        onProgress={note}
        onPaused={pause}
        onEnd={askAgain}
        onError={retrySoon}
      />
      {muted && (
        <PictureButton
          label="打开声音"
          picture="/video/muted.png"
          width={40}
          style={styles.sound}
          onPress={() => setMuted(false)}
        />
      )}
    </>
  )
}

const styles = StyleSheet.create({
  sound: {
    position: 'absolute',
    top: SH(220),
    right: SW(24),
    width: SW(72),
    height: SW(72),
    borderRadius: SW(36),
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
})
