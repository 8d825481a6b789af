import { StyleSheet } from 'react-native'
import { permissions } from '@/platform/permissions'
import { Pressable } from '@/platform/Pressable'
import { color, CommonStyles, look } from '@/styles'
import { lineOf, screenW, SH, SW } from '@/utils/ScreenUtils'
import { Backdrop } from './Backdrop'
import { ConfirmDialog } from './ConfirmDialog'
import { Overlay } from './Overlay'
import { Text } from '../basics/Text'

export const PermissionPromptKind = { photos: 1, camera: 2, location: 3, microphone: 4 } as const
type Kind = (typeof PermissionPromptKind)[keyof typeof PermissionPromptKind]

const TEXTS: Record<Kind, { title: string; reason: string; refused?: string }> = {
  [PermissionPromptKind.photos]: {
    title: '读取相片、视频权限申请',
    reason:
      '“Ovani”需要访问您设备上的照片、视频用于设置头像、发布需求、意见反馈、发送图片消息、店铺资料、身份认证、保存照片到相册等功能',
    refused: '您已拒绝相册存储权限，是否重新开启？',
  },
  [PermissionPromptKind.camera]: {
    title: '摄像头权限申请',
    reason: '“Ovani”需要访问您的相机用于拍摄图片、录制短视频、扫一扫、设置个人头像、拍摄店铺资料、身份认证等功能',
  },
  [PermissionPromptKind.location]: {
    title: '获取定位权限申请',
    reason:
      '“Ovani”需要获取定位权限用于获取推荐所在地区生活服务类目、通过地图定位添加地址、获取周边咨询、获取周边服务等功能',
    refused: '您已拒绝获取定位权限，是否重新开启？',
  },
  [PermissionPromptKind.microphone]: {
    title: '录音权限申请',
    reason: '“Ovani”需要访问您的麦克风用于录制专业服务入驻资料中的语音介绍',
  },
}

interface Props {
  /** While the system asks the user. */
  modalVisible: boolean
  type: Kind
  /** After a refusal; only together with `modalVisible`. */
  tipDialogVisible?: boolean
  /** Hides both. */
  clickCancel?(): void
}

/** Says why the app asks for a permission, and after a refusal offers the system's settings. It asks for nothing. */
export function PermissionPrompt({ modalVisible, type, tipDialogVisible, clickCancel }: Props) {
  if (!modalVisible) return null
  const { title, reason, refused } = TEXTS[type]
  return (
    <>
      <Overlay onBack={clickCancel}>
        <Backdrop style={styles.top}>
          <Pressable role="button" style={styles.card} onPress={() => clickCancel?.()}>
            <Text style={look.heading}>{title}</Text>
            <Text style={[CommonStyles.fourTeenTextTextH, styles.reason]}>{reason}</Text>
          </Pressable>
        </Backdrop>
      </Overlay>
      <ConfirmDialog
        modalVisible={tipDialogVisible}
        customMsg
        boxWidth={screenW * 0.8}
        clickCancel={clickCancel}
        clickSure={() => {
          clickCancel?.()
          permissions.openAppSettins()
        }}
      >
        <Text style={[CommonStyles.fourTeenTextTextH, styles.refused]}>{refused}</Text>
      </ConfirmDialog>
    </>
  )
}

const styles = StyleSheet.create({
  top: { alignItems: 'stretch', justifyContent: 'flex-start' },
  card: {
    rowGap: SH(16),
    marginTop: SH(80),
    marginHorizontal: SW(30),
    padding: SW(30),
    borderRadius: SW(16),
    backgroundColor: color.white,
  },
  reason: { lineHeight: lineOf(SH(40)) },
  // A little wider than the dialog's other content, so that the question stays on one line.
  refused: { marginHorizontal: SW(-20), marginBottom: SH(34), textAlign: 'center' },
})
