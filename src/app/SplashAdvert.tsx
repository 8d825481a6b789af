import { useCallback, useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import { answerOf } from '@/api/client/ApiClient'
import { HomeApi } from '@/api/HomeApi'
import { Text } from '@/components/basics/Text'
import { Overlay } from '@/components/dialogs/Overlay'
import { jumpDirection, type JumpRecord } from '@/components/links/LinkDispatcher'
import { Photo } from '@/components/media/Picture'
import { useAppEvent } from '@/hooks/useAppEvent'
import { Pressable } from '@/platform/Pressable'
import { AppActions } from '@/store/AppActions'
import { AppStore } from '@/store/AppStore'
import { color, look } from '@/styles'
import { AppEvents, emitEvent } from '@/utils/AppEvents'
import { SH, SW } from '@/utils/ScreenUtils'
import { isOne, type Id } from '@/utils/values'

interface Advert extends JumpRecord {
  is_show?: Id
  ad_cover?: string
}

const AT_START = 1
const FIXED_ADVERT = 2

/** Asks for the advert once in a run. If there is none, or its time is up, the home goes on to its red packet. */
export function StartAdvert() {
  const [advert, setAdvert] = useState<Advert>()
  const hide = useCallback(() => setAdvert(undefined), [])

  useAppEvent(AppEvents.LOCADATE_HAS_READY, async () => {
    if (AppStore.getState().EventReducer.comeNum) return
    const answer = await answerOf(HomeApi.bootUpAd<Advert | null>({ type: AT_START }))
    if (answer?.code !== 200) return
    AppStore.dispatch(AppActions.getComeNum(1))
    if (isOne(answer.data?.is_show) && answer.data?.ad_cover) setAdvert(answer.data)
    else emitEvent(AppEvents.CLOSE_ADVERTISE)
  })

  return advert && <SplashAdvert advertiseInfo={advert} hideAdvertise={hide} />
}

/** Covers the screen until three seconds after its picture has come or failed. */
function SplashAdvert({ advertiseInfo, hideAdvertise }: { advertiseInfo: Advert; hideAdvertise(): void }) {
  const [countTime, setCountTime] = useState(3)
  const [isCounting, setIsCounting] = useState(false)

  useEffect(() => {
    if (!isCounting) return
    const tick = setTimeout(() => {
      if (countTime > 1) return setCountTime(countTime - 1)
      hideAdvertise()
      emitEvent(AppEvents.CLOSE_ADVERTISE)
    }, 1000)
    return () => clearTimeout(tick)
  }, [isCounting, countTime, hideAdvertise])

  const open = () => {
    hideAdvertise()
    void jumpDirection({ ...advertiseInfo, ad_click_type: FIXED_ADVERT })
  }
  return (
    <Overlay onBack={hideAdvertise}>
      <Pressable role="link" aria-label="广告" style={styles.whole} onPress={open}>
        <Photo uri={advertiseInfo.ad_cover} style={styles.whole} onLoadEnd={() => setIsCounting(true)} />
      </Pressable>
      <Pressable role="button" hitSlop={SH(24)} style={styles.skip} onPress={hideAdvertise}>
        <Text style={[look.secondary, styles.label]}>跳过 0{countTime} s</Text>
      </Pressable>
    </Overlay>
  )
}

const styles = StyleSheet.create({
  whole: { flex: 1, backgroundColor: color.white },
  skip: {
    position: 'absolute',
    top: SH(100),
    right: SW(30),
    width: SW(140),
    height: SH(40),
    justifyContent: 'center',
    borderRadius: SH(20),
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
  },
  label: { color: color.white, textAlign: 'center' },
})
