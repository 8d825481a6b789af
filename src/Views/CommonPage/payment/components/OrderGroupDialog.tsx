/*
 * Shows a group's QR picture in a dialog, from which the buyer can save the picture or go on to
 * join the group. Saving works on the view as drawn, while joining passes on the picture's
 * address. The dialog holds no open state of its own: the close button and the overlay's back both
 * call `clickCancel`, and the parent has to take it off the screen.
 */
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics/Text'
import { ButtonPair } from '@/components/buttons/ButtonPair'
import { CloseButton } from '@/components/buttons/PictureButton'
import { Backdrop } from '@/components/dialogs/Backdrop'
import { Overlay } from '@/components/dialogs/Overlay'
import { Icon } from '@/components/media/Picture'
import { saveToAlbum } from '@/components/share/saveToAlbum'
import { settings } from '@/config/settings'
import { useAction } from '@/hooks/useAction'
import { joinGroup } from '@/platform/share'
import { color, look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'

const TITLE = '进群获取更多专属福利'
/**
 * Ends in an open query parameter, to which `join` appends the picture's address.
 */
const GROUP_PAGE = 'Views/CommonPage/Enterprise/Certification?image_url='

interface Props {
  /** The address of the group's QR picture. */
  workchat_qrcode: string
  clickCancel(): void
}

/** Invites a buyer to the platform's WeChat group. */
export function OrderGroupDialog({ workchat_qrcode, clickCancel }: Props) {
  const act = useAction()
  // The view that `save` hands over. `collapsable={false}` keeps Android from flattening it out of
  // the native tree, and its white background belongs to what is saved.
  const picture = useRef<View>(null)
  const save = () => act(() => saveToAlbum(picture.current))
  const join = () => joinGroup(settings.wechatAppId, settings.orderGroupProgramId, GROUP_PAGE + workchat_qrcode)
  return (
    <Overlay onBack={clickCancel}>
      <Backdrop>
        <View role="dialog" aria-label={TITLE} style={styles.box}>
          <Text style={[look.heading, styles.title]}>{TITLE}</Text>
          <View ref={picture} collapsable={false} style={styles.picture}>
            <Icon picture={workchat_qrcode} width={470} height={270} />
          </View>
          <ButtonPair plain={{ title: '保存图片', onPress: save }} filled={{ title: '立即进群', onPress: join }} />
          <CloseButton onPress={clickCancel} />
        </View>
      </Backdrop>
    </Overlay>
  )
}

const styles = StyleSheet.create({
  box: { width: SW(552), gap: SW(32), padding: SW(40), borderRadius: SW(16), backgroundColor: color.white },
  title: { textAlign: 'center' },
  picture: { alignSelf: 'center', backgroundColor: color.white },
})
