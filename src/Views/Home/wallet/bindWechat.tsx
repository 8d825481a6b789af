import { StyleSheet } from 'react-native'
import { CommonApi } from '../../../api/CommonApi'
import { Text } from '../../../components/basics/Text'
import { BottomSheet } from '../../../components/dialogs/BottomSheet'
import { Icon } from '../../../components/media/Picture'
import { present } from '../../../hooks/present'
import { useAction } from '../../../hooks/useAction'
import { toast } from '../../../platform/overlays'
import { Pressable } from '../../../platform/Pressable'
import { SocialApp } from '../../../platform/share/types'
import { system } from '../../../platform/system'
import { look } from '../../../styles'
import { SH, SW } from '../../../utils/ScreenUtils'
import { authorise } from '../account/authorise'

/** Offers to bind the user's WeChat account, and ends with whether it now is. */
export const bindWechat = () => present<boolean>((end) => <BindingSheet end={end} />, false)

function BindingSheet({ end }: { end(isBound: boolean): void }) {
  const act = useAction()
  const close = () => end(false)
  const bind = () =>
    act(
      async () => {
        const grant = await authorise(SocialApp.WeChat)
        return grant && CommonApi.addUserBindWechat({ type: 1, ...grant, system_version: system })
      },
      () => {
        toast('绑定成功')
        end(true)
      },
    )
  return (
    <BottomSheet onBack={close} onOutside={close} style={styles.sheet}>
      <Text role="heading" style={look.heading}>
        绑定微信
      </Text>
      <Pressable role="button" style={styles.app} onPress={bind}>
        <Icon picture="/common/wxIcon.png" width={104} />
        <Text style={look.body}>微信</Text>
      </Pressable>
    </BottomSheet>
  )
}

const styles = StyleSheet.create({
  sheet: { gap: SH(40), padding: SW(40) },
  app: { alignSelf: 'center', alignItems: 'center', gap: SH(16), padding: SW(20) },
})
