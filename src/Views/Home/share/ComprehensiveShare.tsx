/*
 * Builds a poster with the user's picture and name and a QR code, which a long press saves. The
 * loads form a chain: first the user, then a log entry for the share together with the share
 * domain, and last the code, whose link holds what came before. If a step fails, a notice with a
 * retry takes the place of the code, and the rest of the poster stays.
 */
import { StyleSheet, View } from 'react-native'
import { BenefitsApi } from '@/api/BenefitsApi'
import { CommonApi } from '@/api/CommonApi'
import { FailedView } from '@/components/basics/EmptyView'
import { Page } from '@/components/basics/Page'
import { Text } from '@/components/basics/Text'
import { Photo } from '@/components/media/Picture'
import { withFields } from '@/components/share/prepareShare'
import { loadShareDomain } from '@/components/share/shareDomain'
import { usePoster } from '@/components/share/usePoster'
import { AppConfig } from '@/config/AppConfig'
import { settings } from '@/config/settings'
import { useLoad } from '@/hooks/useLoad'
import { Pressable } from '@/platform/Pressable'
import { AppStore } from '@/store/AppStore'
import { color, look } from '@/styles'
import { SH, ST, SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'

interface Sharer {
  user_pic: string
  user_name: string
}

interface Code {
  qr_code_pic: string
  /** Empty: the app's own. */
  share_background_pic?: string
}

/** The poster by which a user invites others to the app. Its code names this very share. */
export default function ComprehensiveShare() {
  const sharer = useLoad(() => CommonApi.userInfo<Sharer>({}), [])
  // Waits for the user, whose picture and name go into the link. New user data makes a new code,
  // and each run also adds a share log entry.
  const code = useLoad(() => makeCode(sharer.data), [sharer.data], { when: sharer.state === 'ready' })
  const { qr_code_pic, share_background_pic } = code.data
  // The failed load itself is kept, not just the fact, so that the retry repeats that one alone.
  // If the user's load fails, the code's hasn't begun.
  const failed = [sharer, code].find(({ state }) => state === 'failed')
  // The poster gets the state of the failed load, if there is one. The uri stands after the
  // spread, so it is the code's picture in either case.
  const { view, save, qrCode } = usePoster({ ...(failed ?? code), uri: qr_code_pic })

  // Touches pass through the poster to the area around it until something fails; then they must
  // reach the retry button. collapsable={false} keeps Android from flattening away the view that
  // the ref points to.
  return (
    <Page>
      <Pressable role="button" style={styles.area} onLongPress={save}>
        <View ref={view} collapsable={false} style={[styles.poster, !failed && styles.untouched]}>
          <View style={styles.ground}>
            {code.state === 'ready' && (
              <Photo
                uri={share_background_pic || `${AppConfig.rootImg}/Phase2/common/ComprehensiveShare.jpg`}
                style={StyleSheet.absoluteFill}
              />
            )}
            {sharer.state === 'ready' && (
              <View style={styles.tag}>
                <Photo uri={sharer.data.user_pic} style={styles.face} />
                <View>
                  <Text numberOfLines={1} style={styles.name}>
                    {sharer.data.user_name}
                  </Text>
                  <Text style={styles.recommends}>为您推荐</Text>
                </View>
              </View>
            )}
          </View>
          <Text style={look.title}>{settings.companyName}</Text>
          {failed ? (
            <FailedView isSmall retry={failed.reload} refusal={failed.refusal} style={styles.failed} />
          ) : (
            <Photo aria-label="二维码" {...qrCode} style={styles.code} />
          )}
          <Text style={look.body}>识别二维码下载app</Text>
          <Text style={look.hint}>长按图片保存，分享给好友</Text>
        </View>
      </Pressable>
    </Page>
  )
}

/**
 * Becomes part of the link within the code. Posters already saved keep the path they were made
 * with.
 */
const PAGE = 'Views/Home/Comprehensive/ComprehensiveShare/ComprehensiveShare'

async function makeCode({ user_pic = '', user_name = '' }: Partial<Sharer>) {
  // The store is read only after both calls have ended. What loadShareDomain returns is dropped,
  // so anything it changes in the store has to be there before the link is put together.
  const [log] = await Promise.all([BenefitsApi.addShareLog<{ log_id?: Id } | null>({}), loadShareDomain()])
  const { shareBaseLink, curPlatformName } = AppStore.getState().LoginReducer
  // An answer without a log_id doesn't stop the code: data null gives an empty log_id, and the
  // other fields go in as usual.
  return CommonApi.makeQrcode<Code>({
    keywords: withFields(shareBaseLink + PAGE, {
      log_id: log.data?.log_id ?? '',
      user_pic,
      user_name,
      platform_name: curPlatformName,
    }),
  })
}

/**
 * The code and the failure notice have the same height and margins, so the poster keeps its size
 * when one replaces the other.
 */
const styles = StyleSheet.create({
  area: { flexGrow: 1 },
  poster: { alignItems: 'center', paddingBottom: SH(60), backgroundColor: color.white },
  // A browser would offer to save the picture under the finger alone.
  untouched: { pointerEvents: 'none' },
  ground: { width: '100%', height: SW(750), marginBottom: SH(40), backgroundColor: '#0A97B4' },
  tag: {
    position: 'absolute',
    top: SW(100),
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: SW(12),
    padding: SW(10),
    paddingRight: SW(20),
    borderTopLeftRadius: SW(40),
    borderBottomLeftRadius: SW(40),
    backgroundColor: 'rgba(255, 255, 255, 0.4)',
  },
  face: { width: SW(50), height: SW(50), borderRadius: SW(25) },
  name: { maxWidth: SW(200), fontSize: ST(22), fontWeight: '700', color: color.white },
  recommends: { fontSize: ST(20), color: color.white },
  code: { width: SW(200), height: SW(200), marginVertical: SH(24) },
  failed: { height: SW(200), marginVertical: SH(24) },
})
