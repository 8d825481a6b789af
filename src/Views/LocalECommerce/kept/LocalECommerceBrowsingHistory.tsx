import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ShopEntryApi } from '../../../api/ShopEntryApi'
import { Text } from '../../../components/basics/Text'
import { SmallButton } from '../../../components/buttons/small'
import { ConfirmDialog } from '../../../components/dialogs/ConfirmDialog'
import { useAction } from '../../../hooks/useAction'
import { usePagedList } from '../../../hooks/usePagedList'
import { useRowSelection } from '../../../hooks/useRowSelection'
import { t } from '../../../i18n'
import { CommonStyles, look } from '../../../styles'
import { SH, SW } from '../../../utils/ScreenUtils'
import { KeptGoodsList, type KeptGoods } from './components/KeptGoodsList'
import { SIX_MONTHS, TimeRangeButton } from './components/TimeRangeButton'

export default function LocalECommerceBrowsingHistory() {
  const act = useAction()
  const [time_range, setRange] = useState(SIX_MONTHS)
  const [isAsking, setAsking] = useState(false)
  const goods = usePagedList(
    (page, limit) => ShopEntryApi.getMyReadGoodsList<KeptGoods[]>({ page, limit, time_range }),
    [time_range],
    { id: 'log_id' },
  )
  const selection = useRowSelection(goods)

  const remove = (log_id: string) => act(() => ShopEntryApi.delMyReadLog({ log_id }), goods.restart)
  const clear = () =>
    act(
      () => ShopEntryApi.delAllMyReadLog(),
      () => {
        setAsking(false)
        selection.setEditing(false)
        goods.clear()
      },
    )

  return (
    <>
      <View style={[CommonStyles.containerBox, CommonStyles.borderLine_1px, styles.top]}>
        <TimeRangeButton range={time_range} onChoose={setRange} />
        <SmallButton style={styles.clear} onPress={() => setAsking(true)}>
          <Text style={look.body}>清空</Text>
        </SmallButton>
        <SmallButton onPress={() => selection.setEditing(!selection.isEditing)}>
          <Text style={selection.isEditing ? look.link : look.body}>{selection.isEditing ? '完成' : t('edit')}</Text>
        </SmallButton>
      </View>
      <KeptGoodsList {...goods} title="浏览记录" selection={selection} onDelete={remove} />
      <ConfirmDialog
        modalVisible={isAsking}
        title="确定清空全部浏览记录吗？"
        clickSure={clear}
        clickCancel={() => setAsking(false)}
      />
    </>
  )
}

const styles = StyleSheet.create({
  top: { flexDirection: 'row', alignItems: 'center', gap: SW(44), height: SH(86) },
  clear: { marginLeft: 'auto' },
})
