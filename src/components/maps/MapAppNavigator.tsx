/*
 * Turns a press on a text into a route in the AMap app. `showWay` goes through its conditions in
 * order: the app must answer, Android must have location services and permission, and a position
 * must be found. Without the app, or if the link fails to open, `offerDownload` asks whether to
 * fetch it; without a position it ends quietly.
 */
import { StyleSheet, View } from 'react-native'
import { present } from '@/hooks/present'
import { useAction } from '@/hooks/useAction'
import { links } from '@/platform/links'
import { Pressable } from '@/platform/Pressable'
import { system } from '@/platform/system'
import { keepAsker } from '@/router/screens'
import { color, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { Text } from '../basics/Text'
import { askPermission } from '../dialogs/askPermission'
import { Backdrop } from '../dialogs/Backdrop'
import { Overlay } from '../dialogs/Overlay'
import { askLocationServices } from '../place/askLocationServices'
import { Locator } from '../place/Locator'
import { amap, downloadAmap, type Destination } from './mapApps'

interface Props {
  title: string
  info: Destination & { address_info?: string }
}

/** A text that leads straight into AMap, with the way from here to there. */
export function MapAppNavigator({ title, info }: Props) {
  const act = useAction()
  // An empty `address_info` falls back to `address` as well, hence `||`.
  const to = { ...info, address: info.address_info || info.address }
  return (
    <Pressable role="link" hitSlop={SH(24)} onPress={() => act(() => showWay(to).catch(console.warn))}>
      <Text style={look.link}>{title}</Text>
    </Pressable>
  )
}

async function showWay(to: Destination) {
  if (!(await keepAsker(links.canOpen(amap.probe[system])))) return offerDownload()
  // The order counts: where the location services stay off, the permission isn't even asked for.
  if (system === 'android' && !((await askLocationServices()) && (await askPermission('location')))) return
  let hasPosition = true
  // The callback only lowers the flag. Android goes on without a fix as long as it wasn't called,
  // while iOS needs the fix itself, whose address becomes the start in the link.
  const fix = await Locator.fix(() => (hasPosition = false))
  // Only an iPhone's link names the start.
  if (system === 'ios' ? !fix : !hasPosition) return
  // The probe may have succeeded and opening still fail, which leads to the same offer.
  await keepAsker(links.open(amap.route(to, fix?.addressInfo.address))).catch(offerDownload)
}

async function offerDownload() {
  // Only the first button answers true; going back counts as the cancel button does.
  const isWanted = await present<boolean>(
    (answer) => (
      <Overlay onBack={() => answer(false)}>
        <Backdrop>
          <View role="dialog" style={styles.box}>
            <Pressable role="button" style={[styles.choice, styles.first]} onPress={() => answer(true)}>
              <Text style={look.body}>下载高德地图</Text>
            </Pressable>
            <Pressable role="button" style={styles.choice} onPress={() => answer(false)}>
              <Text style={[look.body, styles.cancel]}>取消</Text>
            </Pressable>
          </View>
        </Backdrop>
      </Overlay>
    ),
    false,
  )
  if (isWanted) downloadAmap()
}

const styles = StyleSheet.create({
  box: { width: SW(552), borderRadius: SW(16), backgroundColor: color.white },
  choice: { height: SH(100), alignItems: 'center', justifyContent: 'center' },
  first: { borderBottomWidth: StyleSheet.hairlineWidth, borderColor: color.borderBottomColor },
  cancel: { color: color.red },
})
