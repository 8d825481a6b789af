import { ScrollView, StyleSheet, View } from 'react-native'
import { CommonApi } from '@/api/CommonApi'
import { useLoad } from '@/hooks/useLoad'
import { useStatusBarHeight } from '@/hooks/useStatusBarHeight'
import { Pressable } from '@/platform/Pressable'
import { color, look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { Text } from '../../basics/Text'
import { PictureButton } from '../../buttons/PictureButton'
import { Backdrop } from '../../dialogs/Backdrop'
import { Overlay } from '../../dialogs/Overlay'
import { usePoster } from '../usePoster'
import { PosterKind, type CardData, type Kind, type PosterData } from './kinds'
import { Loaded, type Profile } from './parts'
import { Poster } from './posters'

export { PosterKind, type PosterData }

interface Props {
  type: Kind
  /** An errand has a card only with it; of other kinds it chooses the background. */
  typeSecond?: number
  posterData: CardData
  /** The picture is saved, and the user has confirmed the notice. */
  success?(): void
  /** The close button or the back key. */
  toClose?(): void
}

/** Covers the screen with the poster of a shared thing, which a long press saves to the album. */
export function SharePoster({ type, typeSecond, posterData, success, toClose }: Props) {
  const keywords = posterData.qrCodeKeywords
  const profile = useLoad(() => CommonApi.userInfo<Profile>({}), [])
  const code = useLoad(() => CommonApi.makeQrcode<{ qr_code_pic: string }>({ keywords }), [keywords])
  const top = useStatusBarHeight()
  const { view, save, qrCode } = usePoster({
    ...code,
    uri: code.data.qr_code_pic,
    hasNoCode: !keywords || type === PosterKind.shopkeeper,
    saved: success,
  })

  return (
    <Overlay onBack={toClose}>
      <Backdrop style={styles.whole}>
        <ScrollView contentContainerStyle={[styles.middle, { paddingVertical: top + SW(64) }]}>
          <Pressable
            role="button"
            style={[styles.frame, type === PosterKind.shopkeeper && styles.wide]}
            onLongPress={save}
          >
            <View ref={view} collapsable={false} style={styles.picture}>
              <Loaded value={{ sharer: profile.state === 'ready' ? profile.data : undefined, qrCode }}>
                <Poster type={type} typeSecond={typeSecond} data={posterData} />
              </Loaded>
            </View>
            <Text style={[look.secondary, styles.hint]}>长按图片保存，分享给好友！</Text>
          </Pressable>
        </ScrollView>
        <PictureButton
          label="关闭"
          picture="/share/close.png"
          width={24}
          style={[styles.close, { top: top + SW(20) }]}
          onPress={() => toClose?.()}
        />
      </Backdrop>
    </Overlay>
  )
}

const styles = StyleSheet.create({
  whole: { alignItems: 'stretch' },
  middle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  frame: {
    width: SW(660),
    alignItems: 'center',
    paddingTop: SW(72),
    borderRadius: SW(24),
    backgroundColor: color.white,
  },
  wide: { width: '100%' },
  // Nothing on it takes the long press from the frame.
  picture: { backgroundColor: color.white, pointerEvents: 'none' },
  hint: { marginVertical: SW(26) },
  close: { position: 'absolute', right: SW(20) },
})
