import { NativeModules } from 'react-native'
import { settings } from '@/config/settings'
import { onAppActive } from '../appState'
import { alert } from '../overlays'
import type { Alipay, Wechat } from './types'

const host: { Wxpay?: Wechat | null; Alipay?: (Alipay & { setScheme(scheme: string): void }) | null } = NativeModules

/** As WeChat says it of an old version of itself: nothing has been paid. */
const UNSUPPORTED = -5

async function missing(app: string): Promise<never> {
  alert('温馨提示', `当前版本暂不支持${app}`)
  throw Object.assign(new Error('This build has no such payment module'), { code: UNSUPPORTED })
}

/** How long after the user's return WeChat's answer may still come. */
const GRACE_MS = 5000

/** WeChat never answers for a user who comes back by another way than its own button. */
function unlessAbandoned<Result>(paying: Promise<Result>) {
  return new Promise<Result>((resolve, reject) => {
    let late: ReturnType<typeof setTimeout> | undefined
    const stop = onAppActive((isActive) => {
      clearTimeout(late)
      if (isActive) late = setTimeout(giveUp, GRACE_MS)
    })
    function giveUp() {
      stop()
      clearTimeout(late)
      reject(new Error('WeChat has not answered'))
    }
    void paying.then(resolve, reject).finally(giveUp)
  })
}

export const WechatModule: Wechat = {
  registerApp: (appId) => host.Wxpay?.registerApp(appId),
  pay: (order) => (host.Wxpay ? unlessAbandoned(host.Wxpay.pay(order)) : missing('微信支付')),
}

export const AlipayModule: Alipay = {
  pay(orderText) {
    if (!host.Alipay) return missing('支付宝支付')
    host.Alipay.setScheme(`alipay${settings.alipayAppId}`) // by which Alipay leads back to this app
    return host.Alipay.pay(orderText)
  },
}
