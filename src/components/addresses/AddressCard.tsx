import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import { Pressable } from '../../platform/Pressable'
import { color, CommonStyles, look } from '../../styles'
import { SH, ST, SW } from '../../utils/ScreenUtils'
import { isOne } from '../../utils/values'
import { Text } from '../basics/Text'
import { Icon } from '../media/Picture'
import type { UserAddress } from './UserAddress'

interface Props {
  address: UserAddress
  kind?: string
  onPick?(): void
  onDefault(): void
  onEdit(): void
  onDelete(): void
}

export function AddressCard({ address, kind = '详细地址', onPick, onDefault, onEdit, onDelete }: Props) {
  const isDefault = isOne(address.is_default)
  return (
    <Pressable accessible={false} tabIndex={-1} style={styles.card} onPress={onPick}>
      <Pressable role={onPick && 'button'} tabIndex={onPick ? 0 : -1} style={styles.words} onPress={onPick}>
        <View style={styles.line}>
          <Text numberOfLines={1} style={[look.cardTitle, styles.rest]}>
            联系人：{address.linkman}
          </Text>
          <Text numberOfLines={1} style={[look.body, styles.phone]}>
            {address.phone}
          </Text>
        </View>
        <Text style={[look.secondary, styles.address]}>
          {kind}：{address.address_info}
        </Text>
      </Pressable>
      <View style={styles.line}>
        <Control
          picture={isDefault ? '/moxBenefits/enterprise/selected.png' : '/moxBenefits/enterprise/unselect.png'}
          title={isDefault ? '默认地址' : '设为默认地址'}
          onPress={onDefault}
        />
        <View style={styles.rest} />
        <Control picture="/moxBenefits/enterprise/edit.png" title={t('edit')} onPress={onEdit} />
        <Control picture="/moxBenefits/enterprise/del.png" title={t('delete')} onPress={onDelete} />
      </View>
    </Pressable>
  )
}

const Control = ({ picture, title, onPress }: { picture: string; title: string; onPress(): void }) => (
  <Pressable role="button" style={styles.control} onPress={onPress}>
    <Icon picture={picture} width={30} />
    <Text style={look.secondary}>{title}</Text>
  </Pressable>
)

const styles = StyleSheet.create({
  card: {
    marginTop: SW(24),
    marginHorizontal: SW(30),
    paddingHorizontal: SW(28),
    borderRadius: SW(16),
    backgroundColor: color.white,
    boxShadow: '0 2px 10px rgba(0, 0, 0, 0.08)',
  },
  words: { ...CommonStyles.borderLine_1px, gap: SW(14), paddingVertical: SW(28) },
  line: { flexDirection: 'row', alignItems: 'center', gap: SW(32) },
  rest: { flex: 1 },
  phone: { flexShrink: 0, maxWidth: '50%' },
  address: { lineHeight: ST(36) },
  control: { flexDirection: 'row', alignItems: 'center', gap: SW(10), height: SH(88) },
})
