import { confirm } from '@/components/dialogs/confirm'
import { NavigationService } from '@/router/NavigationService'

/** The `status` of a shopkeeper account that the platform has disabled. */
export const DISABLED = 2

export async function tellDisabled() {
  const buttons = { name: '提示', cancleText: '取消', sureText: '确认' }
  if (await confirm('您的掌柜已被禁用，请联系管理员', buttons)) NavigationService.navigate('ContactPlatform')
}
