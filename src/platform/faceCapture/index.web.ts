import { isLocal } from '../localServer.web'
import { alert } from '../overlays'
import { RemindCode, type FaceCapture, type FaceResult } from './types'

const listeners = new Set<(result: FaceResult) => void>()

const end = (result: FaceResult) => listeners.forEach((listener) => listener(result))

const blankPicture = () => document.createElement('canvas').toDataURL('image/jpeg').split(',')[1]

/** A page can't tell a face from a photo of it. It plays the check, and only for the local server. */
export const faceCapture: FaceCapture = {
  open() {
    if (!isLocal) return false
    alert('人脸采集（模拟）', '请选择采集的结果', [
      { text: '取消' },
      { text: '超时', onPress: () => end({ remindCode: RemindCode.timedOut }) },
      { text: '通过', onPress: () => end({ remindCode: RemindCode.passed, images: { bestImage: blankPicture() } }) },
    ])
    return true
  },
  onResult(listener) {
    listeners.add(listener)
    return () => void listeners.delete(listener)
  },
}
