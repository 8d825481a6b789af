import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Answer } from '@/api/client/operation'
import { useAction } from '@/hooks/useAction'
import { usePagedList } from '@/hooks/usePagedList'
import { useRowSelection } from '@/hooks/useRowSelection'
import { t } from '@/i18n'
import { color, CommonStyles, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { Text } from '../basics/Text'
import { SmallButton } from '../buttons/small'
import { ConfirmDialog } from '../dialogs/ConfirmDialog'
import { KeptList, type Kept, type KeptRows } from './KeptList'
import { SIX_MONTHS, TimeRangeButton } from './TimeRangeButton'

interface Props<Row> extends KeptRows<Row> {
  load(fields: { page: number; limit: number; time_range: number }): Promise<Answer<Row[]>>
  /** Gets the ids of the entries, joined by commas. */
  remove(fields: { log_id: string }): Promise<Answer>
  clear(): Promise<Answer>
}

/** What the user has looked at within a range of time. */
export function BrowsingHistory<Row extends Kept>({ load, remove, clear, ...rows }: Props<Row>) {
  const act = useAction()
  const [time_range, setRange] = useState(SIX_MONTHS)
  const [isAsking, setAsking] = useState(false)
  const viewed = usePagedList((page, limit) => load({ page, limit, time_range }), [load, time_range], { id: 'log_id' })
  const selection = useRowSelection(viewed)

  const clearAll = () =>
    act(clear, () => {
      setAsking(false)
      selection.setEditing(false)
      viewed.clear()
    })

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
      <KeptList
        {...viewed}
        {...rows}
        contentContainerStyle={CommonStyles.latestFirst}
        selection={selection}
        onDelete={(log_id) => act(() => remove({ log_id }), viewed.restart)}
      />
      <ConfirmDialog
        modalVisible={isAsking}
        title="确定清空全部浏览记录吗？"
        clickSure={clearAll}
        clickCancel={() => setAsking(false)}
      />
    </>
  )
}

const styles = StyleSheet.create({
  top: { flexDirection: 'row', alignItems: 'center', gap: SW(44), height: SH(86), backgroundColor: color.white },
  clear: { marginLeft: 'auto' },
})
