import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { MOST_MS } from '@/api/client/send'
import { Text } from '@/components/basics/Text'
import { Icon } from '@/components/media/Picture'
import { LoadingBar } from '@/platform/LoadingBar'
import { Pressable } from '@/platform/Pressable'
import { WebPage } from '@/platform/WebPage'
import type { Partner } from '@/platform/WebPage/types'
import { color, CommonStyles, look } from '@/styles'
import { SH } from '@/utils/ScreenUtils'

interface Props extends Omit<Partner, 'onFail'> {
  url: string
  reload(): void
}

/** A page of the web that talks with the app, with a bar above it while it loads. */
export function GamePage({ url, reload, ...partner }: Props) {
  const [state, setState] = useState<'loading' | 'ready' | 'failed'>('loading')
  useEffect(() => {
    const giveUp = () => setState((now) => (now === 'loading' ? 'failed' : now))
    const tooLate = setTimeout(giveUp, MOST_MS)
    return () => clearTimeout(tooLate)
  }, [])

  function onLoad() {
    setState((now) => (now === 'failed' ? now : 'ready')) // what the server sends in its place loads as well
    partner.onLoad()
  }

  return (
    <View style={styles.page}>
      <WebPage url={url} partner={{ ...partner, onLoad, onFail: () => setState('failed') }} />
      {state === 'loading' && <LoadingBar style={styles.bar} />}
      {state === 'failed' && (
        <Pressable
          role="button"
          style={[StyleSheet.absoluteFill, CommonStyles.contentCenter, styles.failed]}
          onPress={reload}
        >
          <Icon picture="/common/notFound.png" width={200} height={172} />
          <Text style={CommonStyles.fourTeenTextText}>
            哎呀~网络异常，点击<Text style={look.link}>刷新</Text>后重试
          </Text>
        </Pressable>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  bar: { position: 'absolute', top: 0, left: 0, height: SH(2), backgroundColor: color.themeColor },
  failed: { justifyContent: 'flex-start', gap: SH(30), paddingTop: SH(160), backgroundColor: color.white },
})
