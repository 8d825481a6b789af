import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import type { Answer } from '@/api/client/operation'
import { useRows, type LoadState } from '@/hooks/useLoad'
import { Pressable } from '@/platform/Pressable'
import { color, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { isSame, type Id } from '@/utils/values'
import { Text } from '../basics/Text'
import { Cut } from '../cards/listing'
import { Icon } from '../media/Picture'

interface Props<Member> {
  /** What they are for: 配送人员. */
  called: string
  load(): Promise<Answer<Member[]>>
  idOf(member: Member): Id
  nameOf(member: Member): string | undefined
  chosenId: Id
  onChoose(id: string): void
}

/** In a dialog: who of a shop's staff is to go. */
export function StaffSelect<Member>({ called, load, idOf, nameOf, chosenId, onChoose }: Props<Member>) {
  const staff = useRows(() => load(), [load])
  const [isOpen, setIsOpen] = useState(false)
  const isChosen = (member: Member) => isSame(idOf(member), chosenId)
  const chosen = staff.data.find(isChosen)
  const choose = (member: Member) => {
    onChoose(String(idOf(member)))
    setIsOpen(false)
  }
  const noRows: Partial<Record<LoadState, string>> = {
    loading: '加载中…',
    failed: '加载失败，点此重试',
    ready: `暂无${called}`,
  }
  return (
    <View style={styles.box}>
      <Pressable role="button" aria-expanded={isOpen} style={styles.row} onPress={() => setIsOpen(!isOpen)}>
        <Cut style={[look.body, !chosen && styles.faint]}>{chosen ? nameOf(chosen) : `选择${called}`}</Cut>
        <Icon picture="/MoxAdvertise/detail/pullDown.png" width={24} />
      </Pressable>
      {isOpen && (
        <ScrollView style={styles.list}>
          {staff.data.map((member) => (
            <Pressable key={idOf(member)} role="button" style={styles.row} onPress={() => choose(member)}>
              <Cut style={isChosen(member) ? look.link : look.body}>{nameOf(member)}</Cut>
            </Pressable>
          ))}
          {!staff.data.length && (
            <Pressable role="button" style={styles.row} onPress={staff.reload}>
              <Text style={look.hint}>{noRows[staff.state]}</Text>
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
