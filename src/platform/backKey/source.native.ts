import { BackHandler } from 'react-native'
import type { ListenToBackKey } from './types'

let subscription: { remove(): void } | undefined

// The system asks the last listener first, and the navigation library has one too: ours is put last again each time.
export const listenToBackKey: ListenToBackKey = (press) => {
  subscription?.remove()
  subscription = BackHandler.addEventListener('hardwareBackPress', press)
}
