/*
 * Shows a shop's members and lets it invite, remove and give them roles. Two lists are loaded side
 * by side: the paged members, and the roles that can be given. Choosing a role changes the
 * member's row in place, while removing and cancelling go through one shared removal bound to the
 * same list. If the roles turn out to be empty, the screen offers to go and add some. An
 * invitation is followed by a refresh of the members, however it ends.
 */
import { useEffect, useEffectEvent, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { ImgContent, Paragraph } from '@/components/basics/Placeholders'
import { Text } from '@/components/basics/Text'
import { ButtonPair } from '@/components/buttons/ButtonPair'
import { OutlinedPill } from '@/components/buttons/small'
import { card, Cut, Gap, Line, Tag } from '@/components/cards/listing'
import { CANCEL_OR_CONFIRM, confirm } from '@/components/dialogs/confirm'
import { sendLine } from '@/components/dialogs/sendLine'
import { phoneIn } from '@/components/forms/PhoneField'
import { CardList } from '@/components/lists/CardList'
import { useSwipes } from '@/components/lists/useSwipes'
import { Photo } from '@/components/media/Picture'
import { askOption } from '@/components/pickers/ask'
import { useOptionRows, useOptionsOf } from '@/components/pickers/useOptions'
import { useAction } from '@/hooks/useAction'
import { usePagedList } from '@/hooks/usePagedList'
import { useRemoval } from '@/hooks/useRemoval'
import { t } from '@/i18n'
import { toast } from '@/platform/overlays'
import { NavigationService } from '@/router/NavigationService'
import { color, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { int, type Id } from '@/utils/values'
import { shopKindOf } from '../components/shopKinds'
import type { StaffRole } from './LocalECommerceRoleManagement'

interface ShopStaff {
  /** Of the membership, not of the person. */
  staff_id: Id
  /**
   * Shown on the card as the person's ID. The calls that change a membership take `staff_id`
   * instead.
   */
  user_id: Id
  staff_name: string
  user_pic?: string
  /**
   * Also passed to the role picker as the member's present choice, and replaced in the row once
   * another role is given.
   */
  role_name?: string
  /** 2 as long as they haven't answered their invitation. */
  staff_status: Id
}

const INVITED = 2

/** Who works for a shop, and in which role. */
export default function LocalECommerceStaffManagement({ comeType }: { comeType?: Id }) {
  const kind = shopKindOf(comeType)
  const staff = usePagedList((page, limit) => kind.staff<ShopStaff[]>({ page, limit }), [kind], {
    id: 'staff_id',
  })
  // Asked without a page or limit, since the picker needs the roles as one list. They are edited
  // on another screen, hence `onReturn`.
  const roles = useOptionRows(() => kind.roles<StaffRole[]>({}), { onReturn: true })
  const act = useAction()
  const openRoles = () => NavigationService.navigate('LocalECommerceRoleManagement', { comeType: kind.comeType })

  // A ref, since noting the offer needs no new render. It keeps the question from coming up again
  // when the roles are loaded anew and are still empty.
  const hasOffered = useRef(false)
  // An effect event sees the state and rows of the latest render, so the effect below can depend
  // on `roles.data` alone. Nothing is asked until the roles are ready: an empty list before that
  // says nothing about the shop.
  const offerRoles = useEffectEvent(() => {
    if (roles.state !== 'ready' || roles.data.length || hasOffered.current) return
    hasOffered.current = true
    act(async () => (await confirm('您的角色列表为空，是否添加？')) && openRoles())
  })
  useEffect(() => offerRoles(), [roles.data])

  const chooseRole = useOptionsOf(roles, '', '抱歉！您的角色列表是空的~')
  // Asks for a role, stores it, then brings the list in line with the answer.
  const giveRole = (member: ShopStaff) =>
    chooseRole(async (options) => {
      // One name for each option, in the same order, because the picker answers with a position. A
      // role without a name becomes an empty string rather than being dropped, which would shift
      // the positions after it: the answer 1 must still mean `options[1]`.
      const names = options.map(({ role_name }) => role_name ?? '')
      const at = await askOption('设置权限', names, member.role_name)
      // Compared with `undefined`, as 0 is a valid answer: the first role.
      if (at === undefined) return
      const { role_id, role_name } = options[at]
      const answer = await kind.giveRole({ role_id, staff_id: member.staff_id })
      // Success patches just the name that the card shows, without loading the list again.
      if (answer.code === 200) {
        staff.patchRow(member, { role_name })
        toast('权限设置成功')
      } else staff.refresh() // they may have refused the invitation
      return answer
    })

  // Also after an answer that was lost: who was invited all the same stands in the list.
  const invite = () =>
    act(
      () =>
        sendLine(
          '添加员工',
          { keyboardType: 'numeric', placeholder: '请输入用户ID或手机号：' },
          (typed) => kind.invite({ keywords: phoneIn(typed) }),
          CANCEL_OR_CONFIRM,
        ).finally(staff.refresh),
      ({ msg }) => toast(msg),
    )

  // Serves both ways of taking somebody off the list: `cancel` withdraws an invitation and shows
  // the server's message, while the swipe dismisses a member and passes no handler for the answer.
  const remove = useRemoval(staff)
  const cancel = (member: ShopStaff) =>
    remove(
      member,
      () => kind.cancelInvitation({ staff_id: member.staff_id }),
      ({ msg }) => toast(msg),
    )
  // `scrollEnabled` and `swipeOf` come from the same hook and both have to reach the `CardList`.
  // Rows are told apart by `staff_id`, the id that the list itself uses.
  const { scrollEnabled, swipeOf } = useSwipes(staff.groupList, 'staff_id', (member) =>
    remove(member, () => kind.dismiss({ staff_id: member.staff_id })),
  )

  return (
    <CardList
      {...staff}
      skeleton={
        <Line style={styles.row}>
          <ImgContent width={96} height={96} radius={48} />
          <View style={card.beside}>
            <Paragraph widths={[60, 30]} />
          </View>
        </Line>
      }
      scrollEnabled={scrollEnabled}
      swipeOf={(member) => ({ caption: '移除', ...swipeOf(member) })}
      draw={(member) => (
        <StaffCard member={member} setPermission={() => giveRole(member)} cancelInvitation={() => cancel(member)} />
      )}
    >
      <View style={styles.foot}>
        {(staff.state === 'loading' || staff.groupList.length > 0) && <Text style={styles.hint}>左划可移除员工</Text>}
        <ButtonPair
          plain={{ title: t('roleManagement'), onPress: openRoles }}
          filled={{ title: '添加员工', onPress: invite }}
        />
      </View>
    </CardList>
  )
}

interface Props {
  member: ShopStaff
  setPermission(): void
  cancelInvitation(): void
}

/**
 * The button that cancels an invitation and the tag beside the name both hang on `isInvited`; a
 * role can be set in either state. An empty role name also gets the fallback text, because of
 * `||`.
 */
function StaffCard({ member, setPermission, cancelInvitation }: Props) {
  const isInvited = int(member.staff_status) === INVITED
  return (
    <Line style={styles.row}>
      <Photo uri={member.user_pic} style={styles.face} />
      <View style={card.beside}>
        <Line>
          <Cut style={[look.cardTitle, styles.name]}>{member.staff_name}</Cut>
          <Cut>({member.role_name || '角色名暂无'})</Cut>
          {isInvited && <Tag>待确认</Tag>}
        </Line>
        <Line style={styles.buttons}>
          <Cut style={look.hint}>ID:{member.user_id}</Cut>
          <Gap />
          {isInvited && <OutlinedPill title="取消邀请" tint={color.textGrayColorFirst} onPress={cancelInvitation} />}
          <OutlinedPill title="设置权限" onPress={setPermission} />
        </Line>
      </View>
    </Line>
  )
}

const styles = StyleSheet.create({
  row: { columnGap: SW(20) },
  face: { width: SW(96), height: SW(96), borderRadius: SW(48) },
  name: { flexShrink: 0, maxWidth: SW(200) },
  buttons: { columnGap: SW(16) },
  foot: { alignSelf: 'stretch', gap: SH(16), paddingHorizontal: SW(30) },
  hint: { ...look.hint, color: color.littleRed, textAlign: 'center' },
})
