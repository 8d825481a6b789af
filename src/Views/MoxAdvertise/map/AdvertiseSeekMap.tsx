/*
 * Shows a place on a map and opens a navigation app with the route to it. The button is there only
 * if `pointOf` finds a point in the coordinates. A press looks for installed map apps: none leads
 * to the offer of a download, one is opened directly, and several are put to the user.
 */
import { useEffect, useEffectEvent } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics/Text'
import { confirm } from '@/components/dialogs/confirm'
import { downloadAmap, installedMapApps, type Destination } from '@/components/maps/mapApps'
import { MarkerMapView, pointOf, type MarkerMapProps } from '@/components/maps/MarkerMapView'
import { Icon } from '@/components/media/Picture'
import { askOption } from '@/components/pickers/ask'
import { useAction } from '@/hooks/useAction'
import { links } from '@/platform/links'
import { Pressable } from '@/platform/Pressable'
import { keepAsker } from '@/router/screens'
import { color, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'

interface Params extends Destination, Pick<MarkerMapProps, 'mapProperties'> {
  /** Called when the screen goes. */
  callBack?(): void
}

/** Where every line shows a place, and hands it to a navigation app. */
export default function AdvertiseSeekMap({ lng, lat, address, mapProperties, callBack }: Params) {
  const act = useAction()
  const to = { lng, lat, address }
  // An effect event sees the `callBack` of the latest render, while the effect itself runs once
  // and cleans up once, on unmount. With `callBack` as a dependency the cleanup would also run at
  // each change of it.
  const leave = useEffectEvent(() => callBack?.())
  useEffect(() => () => void leave(), [])

  return (
    <View style={styles.page}>
      <MarkerMapView {...to} mapProperties={mapProperties} />
      {pointOf(to) && (
        <Pressable role="button" hitSlop={SH(10)} style={styles.button} onPress={() => act(() => navigate(to))}>
          <Icon picture="/LocalECommerce/home/dh.png" width={32} />
          <Text style={look.body}>导航</Text>
        </Pressable>
      )}
    </View>
  )
}

/**
 * `askOption` gives the place of the chosen name, so `names` must keep the order of `apps`.
 */
async function navigate(to: Destination) {
  const apps = await keepAsker(installedMapApps())
  if (!apps.length) return offerDownload()
  const names = apps.map(({ name }) => name)
  const chosen = apps.length === 1 ? 0 : await askOption('选择', names)
  // Compared with undefined, as 0 is a valid choice: the first app, or the only one. If the app
  // can't be opened, that is just logged.
  if (chosen !== undefined) await links.open(apps[chosen].route(to)).catch(console.warn)
}

async function offerDownload() {
  const question = '检测到本机尚未安装地图导航软件，是否下载高德地图？'
  if (await confirm(question, { sureText: '下载', cancleText: '取消' })) downloadAmap()
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  button: {
    position: 'absolute',
    top: SH(30),
    right: SW(30),
    height: SH(72),
    flexDirection: 'row',
    alignItems: 'center',
    gap: SW(10),
    paddingHorizontal: SW(28),
    borderRadius: SH(36),
    backgroundColor: color.white,
    boxShadow: '0 1px 6px #0003',
  },
})
