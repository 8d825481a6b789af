/*
 * Shows the release in one dialog and the progress of its download in a second one. On iOS the
 * confirm button opens the App Store; elsewhere `update` downloads the package and hands it to the
 * installer. A forced release has no cancel button, and its cancel handler is the app's exit in
 * place of `onClose`.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { settings } from '@/config/settings'
import { DeviceInfo } from '@/platform/DeviceInfo'
import { ApkInstaller } from '@/platform/installer'
import { links } from '@/platform/links'
import { exitOnSecondPress, toast } from '@/platform/overlays'
import { system } from '@/platform/system'
import { color, look } from '@/styles'
import { lineOf, SH, SW } from '@/utils/ScreenUtils'
import { Text } from '../basics/Text'
import { ConfirmDialog } from '../dialogs/ConfirmDialog'
import type { Release } from './releases'

const openAppStore = () => links.open(`itms-apps://itunes.apple.com/app/id${settings.appStoreId}`).catch(console.warn)

/** Offers a new version. It stays while that is fetched, so that the user can try again. */
export default function UpdateDialog({ release, onClose }: { release: Release; onClose(): void }) {
  // Undefined means that no download is running; 0 already shows the progress dialog.
  const [percent, setPercent] = useState<number>()

  async function update() {
    setPercent(0)
    // One supported 64-bit ABI is enough to choose the 64-bit package.
    const url = (await DeviceInfo.supported64BitAbis()).length ? release.url64 : release.url32
    const path = await ApkInstaller.download(url, (bytes, total) => {
      // Without a known total the bar stays where it is, which also avoids dividing by zero. 5 of
      // 20 bytes give 25. Progress that arrives late finds undefined and leaves it, or it would
      // open the progress dialog again.
      if (total > 0) setPercent((now) => (now === undefined ? now : Math.round((100 * bytes) / total)))
    }).catch(() => null)
    // Comes before the result is looked at, so the progress dialog closes after a failure too.
    setPercent(undefined)
    if (!path) return toast('网络连接中断，请重新下载')
    // True means that the installer took over and nothing is said. False tells of a failed check
    // of the package, a rejection that it couldn't be installed.
    await ApkInstaller.install(path).then(
      (isOurs) => isOurs || toast('安装包校验失败，已停止安装'),
      () => toast('无法安装，请到应用商店更新'),
    )
  }

  return (
    <>
      <ConfirmDialog
        modalVisible
        name="发现新版本"
        customMsg
        sureText="立即更新"
        cancleText="稍后更新"
        Surewidth={210}
        hideCancelBtn={release.isForced}
        clickSure={system === 'ios' ? openAppStore : update}
        clickCancel={release.isForced ? exitOnSecondPress : onClose}
      >
        <Text style={[look.link, styles.version]}>v{release.version}</Text>
        <Text style={look.cardTitle}>更新内容：</Text>
        <ScrollView style={styles.news}>
          <Text style={[look.body, styles.lines]}>{release.content}</Text>
        </ScrollView>
      </ConfirmDialog>
      <ConfirmDialog modalVisible={percent !== undefined} name="正在下载中" customMsg hideCancelBtn hideSureBtn>
        <View role="progressbar" aria-valuenow={percent} style={styles.track}>
          <View style={[styles.bar, { width: `${percent ?? 0}%` }]} />
        </View>
      </ConfirmDialog>
    </>
  )
}

/**
 * The bar's width is a percentage of the track, whose hidden overflow cuts it to the rounded ends.
 */
const styles = StyleSheet.create({
  version: { marginTop: -SH(14), marginBottom: SH(20), textAlign: 'center' },
  news: { flexGrow: 0, maxHeight: SH(480), marginTop: SH(10), marginBottom: SH(24) },
  lines: { lineHeight: lineOf(SH(44)), color: color.textGrayColorFirst },
  track: {
    height: SW(14),
    marginTop: SH(10),
    borderRadius: SW(7),
    overflow: 'hidden',
    backgroundColor: color.inputBackground,
  },
  bar: { height: '100%', backgroundColor: color.themeColor },
})
