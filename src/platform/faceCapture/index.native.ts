/*
 * Starts the vendor's face check and passes on its results, which come as events apart from the
 * call that opened it. A caller therefore needs `onResult` in place before the check ends.
 */
import { NativeEventEmitter, NativeModules, type NativeModule } from 'react-native'
import type { FaceCapture } from './types'

interface FaceModule extends NativeModule {
  openPushFaceViewController(options: { liveActionArray: number[]; order: boolean }): void
}

/** The vendor's own module, in builds that have it. */
const host: { PushFaceViewControllerModule?: FaceModule | null } = NativeModules

export const faceCapture: FaceCapture = {
  open() {
    const module = host.PushFaceViewControllerModule
    module?.openPushFaceViewController({ liveActionArray: [0, 1], order: true })
    return !!module
  },
  onResult(listener) {
    const module = host.PushFaceViewControllerModule
    // Without the module there is no emitter to make, and the returned removal does nothing.
    const heard = module && new NativeEventEmitter(module).addListener('FaceCheckHelper', listener)
    return () => heard?.remove()
  },
}
