import { use, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { tellFailure } from '@/api/client/ApiClient'
import { Video } from '@/platform/Video'
import type { VideoHandle } from '@/platform/Video/types'
import { IsOnTop } from '@/router/screens'

/** A voice to listen to within a page. `player` is drawn anywhere on it, and shows nothing. It pauses under another screen. */
export function useVoice(uri?: string) {
  /** The voice that was last asked for: none is fetched before. */
  const [heard, setHeard] = useState<{ uri?: string; isPlaying: boolean }>()
  const handle = useRef<VideoHandle>(null)
  const isHeard = !!uri && heard?.uri === uri
  const isPlaying = isHeard && heard.isPlaying
  const play = (isPlaying: boolean) => setHeard({ uri, isPlaying })
  // Nobody could stop it under another screen.
  if (!use(IsOnTop) && isPlaying) play(false)

  const player = isHeard && (
    <View style={styles.unseen} pointerEvents="none">
      <Video
        key={uri}
        ref={handle}
        uri={uri}
        paused={!isPlaying}
        rate={1}
        volume={1}
        muted={false}
        repeat={false}
        fit="contain"
        controls={false}
        onLoad={() => {}}
        onProgress={() => {}}
        onPaused={(isPaused) => play(!isPaused)}
        onEnd={() => {
          handle.current?.seek(0)
          play(false)
        }}
        onError={() => {
          tellFailure()
          setHeard(undefined) // the next press fetches it anew
        }}
      />
    </View>
  )
  return { isPlaying, player, stop: () => isPlaying && play(false), toggle: () => play(!isPlaying) }
}

const styles = StyleSheet.create({ unseen: { position: 'absolute', width: 1, height: 1, opacity: 0 } })
