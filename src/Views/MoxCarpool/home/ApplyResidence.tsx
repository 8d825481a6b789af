import { ConfirmDialog } from '@/components/dialogs/ConfirmDialog'
import { useScreen } from '@/hooks/useScreen'
import { NavigationService } from '@/router/NavigationService'

/** Tells who wants to offer a vehicle that their name comes first. */
export default function ApplyResidence() {
  const { close } = useScreen()
  const lead = (route: 'CarpoolIndex' | 'Certification') => () => {
    close()
    NavigationService.navigate(route)
  }
  return (
    <ConfirmDialog
      modalVisible
      title="入驻Ovani车主需先实名认证，请您实名认证后再申请车主认证"
      clickCancel={lead('CarpoolIndex')}
      clickSure={lead('Certification')}
    />
  )
}
