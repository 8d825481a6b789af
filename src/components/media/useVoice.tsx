import { use, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { tellFailure } from '../../api/client/ApiClient'
import { Video } from '../../platform/Video'
import type { VideoHandle } from '../../platform/Video/types'
import { IsOnTop } from '../../router/screens'

/** A voice to listen to within a page. `player` is drawn anywhere on it, and shows nothing. */
export function useVoice(uri?: string) {
  const [playing, setPlaying] = useState<string>()
  const handle = useRef<VideoHandle>(null)
  const isPlaying = !!uri && playing === uri
  // Nobody could stop it under another screen.
  if (!use(IsOnTop) && isPlaying) setPlaying(undefined)

  const stop = () => setPlaying(undefined)
  function rewind() {
    handle.current?.seek(0)
    stop()
  }
  const player = !!uri && (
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
        onPaused={(isPaused) => setPlaying(isPaused ? undefined : uri)}
        onEnd={rewind}
        onError={() => {
          if (isPlaying) tellFailure()
          stop()
        }}
      />
    </View>
  )
  return { isPlaying, player, stop, toggle: () => setPlaying(isPlaying ? undefined : uri) }
}

const styles = StyleSheet.create({ unseen: { position: 'absolute', width: 1, height: 1, opacity: 0 } })
