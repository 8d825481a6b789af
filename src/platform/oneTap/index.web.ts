/*
 * A login fetches a SIM number from the local server and shows it partly hidden. Once the user
 * agrees, the given address is fetched and its answer goes to each registered listener.
 */
import { settings } from '@/config/settings'
import { isLocal } from '../localServer.web'
import { alert, toast } from '../overlays'
import type { OneTap } from './types'

const listeners = new Set<(text: string) => void>()

const simNumber = async (): Promise<string> => (await (await fetch(`${settings.apiUrl}/phone/sim`)).json()).phone

async function vouch(url: string) {
  const text = await (await fetch(url)).text()
  listeners.forEach((listener) => listener(text))
}

/** A page has no carrier. It plays one with the SIM card that the local server names. */
export const oneTap: OneTap = {
  async oneStepLogin(url) {
    const sim = isLocal && (await simNumber().catch(() => ''))
    // A server elsewhere, a failed request and an empty number all end here.
    if (!sim) return toast('未获取到本机号码，请使用验证码登录')
    // Hides the four digits in the middle: 12345678901 becomes 123****8901.
    alert('一键登录（模拟）', `${sim.slice(0, 3)}****${sim.slice(7)}`, [
      { text: '取消' },
      { text: '本机号码登录', onPress: () => void vouch(url).catch(() => toast('网络不给力请稍后再试')) },
    ])
  },
  onResult(listener) {
    listeners.add(listener)
    return () => void listeners.delete(listener)
  },
}
