import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { ShopClassifyApi } from '../../../../api/ShopClassifyApi'
import { Text } from '../../../../components/basics/Text'
import { useRows, type LoadState } from '../../../../hooks/useLoad'
import { Icon } from '../../../../components/media/Picture'
import { Pressable } from '../../../../platform/Pressable'
import { color, look } from '../../../../styles'
import { SH, SW } from '../../../../utils/ScreenUtils'
import type { Id } from '../../../../utils/values'
import { shipWith } from './shipWith'

const CHOOSE = '请选择配送人员'
const NO_ROWS: Partial<Record<LoadState, string>> = {
  loading: '加载中…',
  failed: '加载失败，点此重试',
  ready: '暂无配送人员',
}

export const shipByStaff = (order_id: Id) =>
  shipWith(order_id, {
    heading: CHOOSE,
    field: 'staff_id',
    missing: CHOOSE,
    draw: (id, change) => <StaffSelect chosenId={id} onChoose={change} />,
  })

function StaffSelect({ chosenId, onChoose }: { chosenId: string; onChoose(id: string): void }) {
  const staff = useRows(() => ShopClassifyApi.getShopStaffList<{ id: Id; username?: string }[]>(), [])
  const [isOpen, setIsOpen] = useState(false)
  const chosen = staff.data.find(({ id }) => String(id) === chosenId)
  const choose = (id: Id) => {
    onChoose(String(id))
    setIsOpen(false)
  }
  return (
    <View style={styles.box}>
      <Pressable role="button" aria-expanded={isOpen} style={styles.row} onPress={() => setIsOpen(!isOpen)}>
        <Text numberOfLines={1} style={[look.body, !chosen && styles.faint]}>
          {chosen?.username ?? '选择配送人员'}
        </Text>
        <Icon picture="/MoxAdvertise/detail/pullDown.png" width={24} />
      </Pressable>
      {isOpen && (
        <ScrollView style={styles.list}>
          {staff.data.map((member) => (
            <Pressable key={member.id} role="button" style={styles.row} onPress={() => choose(member.id)}>
              <Text numberOfLines={1} style={member === chosen ? look.link : look.body}>
                {member.username}
              </Text>
            </Pressable>
          ))}
          {!staff.data.length && (
            <Pressable role="button" style={styles.row} onPress={staff.reload}>
              <Text style={look.hint}>{NO_ROWS[staff.state]}</Text>
            </Pressable>
          )}
        </ScrollView>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  box: { marginBottom: SH(16), borderRadius: SW(16), backgroundColor: color.inputBackground },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: SH(80),
    paddingHorizontal: SW(24),
  },
  faint: { color: color.textGrayColorTwo },
  list: { maxHeight: SH(360), borderTopWidth: StyleSheet.hairlineWidth, borderColor: color.borderBottomColor },
})
