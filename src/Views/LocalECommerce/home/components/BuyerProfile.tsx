import { StyleSheet, View } from 'react-native'
import { CommonApi } from '../../../../api/CommonApi'
import { Text } from '../../../../components/basics/Text'
import { Icon, Photo } from '../../../../components/media/Picture'
import { useLoad } from '../../../../hooks/useLoad'
import { Pressable } from '../../../../platform/Pressable'
import { NavigationService } from '../../../../router/NavigationService'
import { color, look } from '../../../../styles'
import { SW } from '../../../../utils/ScreenUtils'
import { int, type Id } from '../../../../utils/values'

const { navigate } = NavigationService

export interface BaseInfo {
  user_id: Id
  user_name: string
  user_pic: string
  coupon_num: Id
  cash_coupon_num: Id
  share_num: Id
  focus_num: Id
}

const COUNTERS = [
  { field: 'coupon_num', title: '优惠券', open: () => navigate('LocalECommerceMyCoupons', { userStatus: 9 }) },
  { field: 'cash_coupon_num', title: '代金券', open: () => navigate('LocalECommerceMyVoucher', { userStatus: 9 }) },
  { field: 'share_num', title: '分享', open: () => navigate('MyShareList', { type: 1 }) },
  { field: 'focus_num', title: '关注店铺', open: () => navigate('FocusStore') },
] as const

const VERIFIED = 3

/** Who the buyer is and what they have gathered, for a coloured ground. */
export function BuyerProfile({ isSeller, ...me }: Partial<BaseInfo> & { isSeller: boolean }) {
  const realName = useLoad(() => CommonApi.getUserExamineStatusInfo<{ is_apply: Id }>(), [])
  const isVerified = int(realName.data.is_apply) === VERIFIED
  return (
    <>
      <View style={styles.user}>
        <Photo uri={me.user_pic} style={styles.avatar} />
        <View style={styles.texts}>
          <View style={styles.nameRow}>
            <Text numberOfLines={1} ellipsizeMode="middle" style={[look.title, styles.white, styles.name]}>
              {me.user_name}
            </Text>
            {realName.state === 'ready' && (
              <Icon
                aria-label={isVerified ? '已实名' : '未认证'}
                picture={isVerified ? '/common/realName.png' : '/MoxTakeDelivery/Mine/notCert.png'}
                width={112}
                height={32}
              />
            )}
          </View>
          <Text style={[look.secondary, styles.white]}>ID:{me.user_id}</Text>
        </View>
        {isSeller && (
          <Icon aria-label="认证店铺" picture="/LocalECommerce/user/attestationShop.png" width={120} height={40} />
        )}
      </View>
      <View style={styles.counters}>
        {COUNTERS.map(({ field, title, open }) => (
          <Pressable key={field} role="link" style={styles.counter} onPress={open}>
            <Text numberOfLines={1} style={[look.title, styles.white]}>
              {me[field] ?? '–'}
            </Text>
            <Text style={[look.secondary, styles.white]}>{title}</Text>
          </Pressable>
        ))}
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  user: { flexDirection: 'row', alignItems: 'center', gap: SW(24), paddingHorizontal: SW(30) },
  avatar: { width: SW(112), height: SW(112), borderRadius: SW(56) },
  texts: { flex: 1, gap: SW(8) },
  nameRow: { flexDirection: 'row', alignItems: 'center', gap: SW(14) },
  name: { flexShrink: 1 },
  counters: { flexDirection: 'row', paddingHorizontal: SW(10) },
  counter: { flex: 1, alignItems: 'center', gap: SW(4), paddingVertical: SW(26) },
  white: { color: color.white },
})
