import { StyleSheet } from 'react-native'
import { CommonApi } from '@/api/CommonApi'
import { Text } from '@/components/basics/Text'
import { BottomSheet } from '@/components/dialogs/BottomSheet'
import { Icon } from '@/components/media/Picture'
import { present } from '@/hooks/present'
import { useAction } from '@/hooks/useAction'
import { toast } from '@/platform/overlays'
import { Pressable } from '@/platform/Pressable'
import { SocialApp } from '@/platform/share/types'
import { system } from '@/platform/system'
import { look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { authorise } from '../account/authorise'

/** Offers to bind the user's WeChat account. */
export const bindWechat = () => present<void>((end) => <BindingSheet close={end} />, undefined)

function BindingSheet({ close }: { close(): void }) {
  const act = useAction()
  const bind = () =>
    act(
      async () => {
        const grant = await authorise(SocialApp.WeChat)
        return grant && CommonApi.addUserBindWechat({ type: 1, ...grant, system_version: system })
      },
      () => {
        toast('绑定成功')
        close()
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
