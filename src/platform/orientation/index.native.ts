import { lockAsync, OrientationLock } from 'expo-screen-orientation'
import type { FollowDevice } from './types'

const lock = (to: OrientationLock) => void lockAsync(to).catch(() => {}) // a device that can't stays as it is

export const followDevice: FollowDevice = () => {
  lock(OrientationLock.DEFAULT)
  return () => lock(OrientationLock.PORTRAIT_UP)
}
