/*
 * Waits for the app's event or for a call through `ref`, fetches the newest release and compares
 * it with the installed version. A newer one is kept in state, which draws the dialog; otherwise
 * the check ends at once. Both ways finish in `end`, which tells the rest of the app if the start
 * was waiting.
 */
import { lazy, Suspense, useImperativeHandle, useRef, useState, type Ref } from 'react'
import { useAppEvent } from '@/hooks/useAppEvent'
import { DeviceInfo } from '@/platform/DeviceInfo'
import { toast } from '@/platform/overlays'
import { push } from '@/platform/push'
import { system } from '@/platform/system'
import { AppActions } from '@/store/AppActions'
import { AppStore } from '@/store/AppStore'
import { AppEvents, emitEvent } from '@/utils/AppEvents'
import { compareVersions } from '@/utils/versions'
import { Guard } from '../basics/Guard'
import { newestRelease, type Release } from './releases'

const UpdateDialog = lazy(() => import('./UpdateDialog'))

export interface UpdateCheckerHandle {
  checkVersion(): Promise<void>
}

interface Props {
  /** The user starts its checks, and is told also when nothing is new. It leaves the app's own checks to the shell's. */
  needLatestVersionTip?: boolean
  ref?: Ref<UpdateCheckerHandle>
}

/** Looks for a newer version of the app, and offers it. */
export function UpdateChecker({ needLatestVersionTip, ref }: Props) {
  const [offered, setOffered] = useState<Release>()
  // A ref, as it is never drawn, and `end` must read the newest value.
  const startWaits = useRef(false)

  // Clears the flag after the event, so that one start check announces its end just once.
  function end() {
    setOffered(undefined)
    if (startWaits.current) emitEvent(AppEvents.END_OF_UPDATE_PROMPT)
    startWaits.current = false
  }

  async function checkVersion(isStart = false) {
    const release = await newestRelease()
    if (!release) return
    const order = compareVersions(DeviceInfo.getVersion(), release.version)
    // True unless the installed version is newer: 2.0.0 against 1.9 stores false.
    AppStore.dispatch(AppActions.setAppUploadStoreStatus(order <= 0))
    if (isStart) startWaits.current = true
    // The flag stays set while the dialog is open; closing it calls `end`.
    if (order < 0) return setOffered(release)
    end()
    if (needLatestVersionTip) toast('当前版本已经是最新版~')
  }

  // Wrapped, so that a caller can't pass `isStart`.
  useImperativeHandle(ref, () => ({ checkVersion: () => checkVersion() }))
  useAppEvent(AppEvents.UPDATE_APP_EVENT, (kind) => {
    if (needLatestVersionTip) return
    setTimeout(() => {
      if (system === 'android') push.initUm()
      void checkVersion(kind === '1')
    }, 1000)
  })

  if (!offered) return null
  // If the dialog fails to load or draw, the check ends as if the user had closed it.
  return (
    <Guard onError={end}>
      <Suspense>
        <UpdateDialog release={offered} onClose={end} />
      </Suspense>
    </Guard>
  )
}
