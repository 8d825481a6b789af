import { $popRef } from '../../../platform/overlays'
import { NavigationService } from '../../../router/NavigationService'

/** The `status` of a shopkeeper account that the platform has disabled. */
export const DISABLED = 2

export function tellDisabled() {
  const contact = () => {
    close()
    NavigationService.navigate('ContactPlatform', {})
  }
  const close = $popRef.show({
    title: '提示',
    content: '您的掌柜已被禁用，请联系管理员',
    btn: [
      { text: '取消', onPress: () => close() },
      { text: '确认', style: 'active', onPress: contact },
    ],
  })
}
