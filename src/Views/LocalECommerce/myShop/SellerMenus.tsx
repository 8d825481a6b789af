import { StyleSheet } from 'react-native'
import { CommonApi } from '@/api/CommonApi'
import { Text } from '@/components/basics/Text'
import { CANCEL_OR_CONFIRM, confirm } from '@/components/dialogs/confirm'
import { MenuCard } from '@/components/lists/IconMenuGrid'
import { useAction } from '@/hooks/useAction'
import { t } from '@/i18n'
import { toast } from '@/platform/overlays'
import { NavigationService } from '@/router/NavigationService'
import { look } from '@/styles'
import { BusinessStatus } from '@/utils/numberings'
import { SW } from '@/utils/ScreenUtils'
import type { ShopKind } from '../components/shopKinds'
import type { SellerShop } from './SellerShop'

const { navigate } = NavigationService

/** The right of what no staff may do. */
export const OWNERS_ALONE = -1

/** A way to one of the shop's pages, with the right that it takes, as the `rule` of the staff numbers it. */
export const task = (right: number, name: Parameters<typeof t>[0], onPress: () => void, icon: string = name) => ({
  right,
  title: t(name),
  icon: `/LocalECommerce/myShop/${icon}.png`,
  imgWidth: 56,
  imgHeight: 56,
  onPress,
})
type Task = ReturnType<typeof task>

/** What the owner of either kind of shop settles. */
export const settingsOf = ({ comeType }: ShopKind, shop: SellerShop) => ({
  state: task(OWNERS_ALONE, 'modifyState', () =>
    navigate('LocalECommerceModifyState', {
      fromPage: comeType,
      business_status: shop.business_status === '暂停营业' ? BusinessStatus.paused : BusinessStatus.open,
      suspend_business_reason: shop.suspend_business_reason,
      suspend_business_content: shop.suspend_business_content,
    }),
  ),
  deposit: task(OWNERS_ALONE, 'deposit', () => navigate('SecurityDeposit', { fromPage: comeType })),
  staff: task(OWNERS_ALONE, 'staffManagement', () => navigate('LocalECommerceStaffManagement', { comeType })),
})

/** Gives the entry by which an owner asks the platform to close the shop. */
export function useClosing({ comeType }: ShopKind) {
  const act = useAction()
  return task(OWNERS_ALONE, 'closeShop', () =>
    act(
      async () =>
        (await confirm('是否申请关闭店铺？', CANCEL_OR_CONFIRM)) && CommonApi.applyCloseShop({ shop_type: comeType }),
      ({ msg }) => toast(msg),
    ),
  )
}

interface Props {
  settings: Task[]
  tasks: Task[]
  isOwner: boolean
  /** Of the staff. */
  rights: number[]
}

/** All that an owner can do for the shop, or what the staff may. */
export function SellerMenus({ settings, tasks, isOwner, rights }: Props) {
  const isMine = ({ right }: Task) => isOwner || rights.includes(right)
  const ownSettings = settings.filter(isMine)
  const ownTasks = tasks.filter(isMine)
  return (
    <>
      {ownSettings.length > 0 && <MenuCard title="店铺设置" columns={5} managerList={ownSettings} />}
      {/* Left out for staff who may only read codes: the button for that stands elsewhere. */}
      {(ownTasks.length > 0 || !rights.length) && (
        <MenuCard title="店铺管理" columns={5} managerList={ownTasks}>
          {!ownTasks.length && <Text style={[look.hint, styles.none]}>您还没有管理权限，请联系店主</Text>}
        </MenuCard>
      )}
    </>
  )
}

const styles = StyleSheet.create({ none: { padding: SW(24) } })
