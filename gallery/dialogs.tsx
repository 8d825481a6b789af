/*
 * Shows the dialogs, each opened by a press. Those controlled by a visible flag sit in an Opener,
 * which passes down whether they are open and a close function that takes the answer, if there is
 * one. Those that are asked for by a function call run inside an action from useAction, and their
 * result ends in a toast or is dropped. The sample texts and option lists are fixed, while the
 * sending samples call the app's real API modules.
 */
import { StyleSheet, View } from 'react-native'
import { CommonApi } from '@/api/CommonApi'
import { HouseAgencyApi } from '@/api/HouseAgencyApi'
import { Text } from '@/components/basics/Text'
import { AgreementDialog as Agreement } from '@/components/dialogs/AgreementDialog'
import { ConfirmDialog as Confirm } from '@/components/dialogs/ConfirmDialog'
import { OptionSheet as Options } from '@/components/dialogs/OptionSheet'
import { sendLine } from '@/components/dialogs/sendLine'
import { sendText } from '@/components/dialogs/sendText'
import { SidePanel as Panel } from '@/components/dialogs/SidePanel'
import { SlideModal as Slide } from '@/components/dialogs/SlideModal'
import { useKindMenu } from '@/components/dialogs/useKindMenu'
import { OptionGroup } from '@/components/forms/OptionGroup'
import { RowLink } from '@/components/forms/RowButton'
import { useAction } from '@/hooks/useAction'
import { toast } from '@/platform/overlays'
import { color, CommonStyles, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { useInterviewInvite } from '@/Views/MoxAdvertise'
import { Opener } from './Opener'

export const ConfirmDialog = () => (
  <Opener>
    {(isOpen, close) => (
      <Confirm
        modalVisible={isOpen}
        title="是否确认收货？"
        clickSure={() => close('是')}
        clickCancel={() => close('否')}
      />
    )}
  </Opener>
)

/**
 * Serves as the options of the sheet and again as filling for the side panel.
 */
const PHOTO = [
  { id: 1, name: '拍照' },
  { id: 2, name: '从相册选择' },
]
/**
 * close is passed as the option handler itself, so whatever the sheet reports becomes the answer.
 * Cancelling is wrapped to close without one.
 */
export const OptionSheet = () => (
  <Opener>
    {(isOpen, close) => (
      <Options modalVisible={isOpen} list={PHOTO} handleClickOpt={close} handleClickCancel={() => close()} />
    )}
  </Opener>
)

/**
 * The panel takes no visible flag, so it is mounted only while open and loses any state of its own
 * on closing. Its option group is fixed on index 0 and ignores presses.
 */
export const SidePanel = () => (
  <Opener>
    {(isOpen, close) =>
      isOpen && (
        <Panel head="选择货物类型" closePanel={() => close()} handleRest={() => {}} handleSure={() => close('确定')}>
          <OptionGroup title="类型" list={PHOTO} nameIndex="name" index={0} handleClick={() => {}} />
        </Panel>
      )
    }
  </Opener>
)

export function SendText() {
  const act = useAction()
  // Handed to sendText as a function, not called here, so the request can wait for the entered
  // text. The second callback of act then shows the msg of the result.
  const send = (feedback_content: string) => CommonApi.addUserFeedback({ feedback_content })
  const note = () =>
    act(
      () => sendText('备注内容', send, { first: '周三下午来面试，已经电话约好。', maxLength: 500 }),
      ({ msg }) => toast(msg),
    )
  return (
    <View style={CommonStyles.boxPadding}>
      <RowLink onPress={note}>修改备注</RowLink>
    </View>
  )
}

export function SendLine() {
  const act = useAction()
  // The id stays text all the way to the API, even though the numeric keyboard is asked for.
  const send = (user_id: string) => HouseAgencyApi.addInviteAgent({ user_id })
  const invite = () =>
    act(
      () => sendLine('请输入员工ID', { keyboardType: 'numeric', placeholder: '请填写员工ID' }, send),
      ({ msg }) => toast(msg),
    )
  return (
    <View style={CommonStyles.boxPadding}>
      <RowLink onPress={invite}>邀请员工</RowLink>
    </View>
  )
}

/**
 * The types are 1 and 3, so a type is no position in this list.
 */
const POSTS = [
  {
    type: 1,
    name: '车找人',
    chosen: '/MoxCarpool/carLookingPeopleSelect.png',
    other: '/MoxCarpool/carLookingPeopleNo.png',
  },
  { type: 3, name: '车找货', chosen: '/MoxCarpool/carSearchSelect.png', other: '/MoxCarpool/carSearchNo.png' },
]
export function KindMenu() {
  const act = useAction()
  const askKind = useKindMenu()
  const ask = () =>
    act(async () => {
      // Waits for the menu's answer. A falsy answer skips the toast, which works because no kind
      // has type 0.
      const type = await askKind(POSTS)
      // Looks the name up by type: 3 gives 车找货. The exclamation mark relies on the answer being
      // one of the types passed in.
      if (type) toast(POSTS.find((kind) => kind.type === type)!.name)
    })
  return (
    <View style={CommonStyles.boxPadding}>
      <RowLink onPress={ask}>发布</RowLink>
    </View>
  )
}

export function InterviewInviteDialog() {
  const act = useAction()
  const invite = useInterviewInvite()
  // void drops what the invitation returns, so the action has no result to report. The links call
  // ask through arrow functions; passing it directly would hand the press event over as jobName.
  const ask = (jobName?: string) =>
    act(async () => void (await invite({ resume_id: 4001, user_name: '陈晓雯', jobName })))
  return (
    <View style={[CommonStyles.boxPadding, { gap: SH(40) }]}>
      <RowLink onPress={() => ask()}>邀请面试</RowLink>
      <RowLink onPress={() => ask('门店储备店长（双休，包吃住，可预支工资）')}>邀请投递者</RowLink>
    </View>
  )
}

/**
 * Both buttons close the dialog and differ in the answer they leave with the Opener.
 */
export const AgreementDialog = () => (
  <Opener>
    {(isOpen, close) => (
      <Agreement
        modalVisible={isOpen}
        name="入驻协议"
        title="入驻前请阅读并同意《商家入驻协议》。"
        cancleText="不同意"
        sureText="同意"
        clickSure={() => close('同意')}
        clickCancel={() => close('不同意')}
      />
    )}
  </Opener>
)

/**
 * There is no answer to give here, so dismissing is the one way out and closes without a value.
 */
export const SlideModal = () => (
  <Opener>
    {(isOpen, close) => (
      <Slide modalVisible={isOpen} clickCancel={() => close()}>
        <View style={styles.panel}>
          <Text style={look.heading}>活动规则</Text>
          <Text style={look.body}>每人每天可以参加一次，奖励在次日发放到余额。</Text>
        </View>
      </Slide>
    )}
  </Opener>
)

/**
 * The slide sample draws its own white box with this style, as the content is passed in as
 * children.
 */
const styles = StyleSheet.create({
  panel: { width: SW(560), gap: SH(20), padding: SW(40), borderRadius: SW(16), backgroundColor: color.white },
})
