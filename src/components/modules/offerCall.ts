import { alert } from '@/platform/overlays'
import { playReallyCall } from './ModuleHelpers'

/** Sends the user to the platform's hotline. */
export const offerCall = (title: string, message: string, hotline = '') =>
  alert(title, message + hotline, [{ text: '稍后联系' }, { text: '立即联系', onPress: () => playReallyCall(hotline) }])
