/*
 * Lists ready-made texts page by page, each with a button that copies it. A press hands `act` two
 * functions: the request that reports the text's id, and the follow-up that passes its content to
 * `copyText`. Both take their values from the pressed row, so nothing is shared between rows.
 */
import { StyleSheet, View } from 'react-native'
import { HomeApi } from '@/api/HomeApi'
import { Paragraph } from '@/components/basics/Placeholders'
import { Text } from '@/components/basics/Text'
import { OutlinedPill } from '@/components/buttons/small'
import { card } from '@/components/cards/listing'
import { PagedList } from '@/components/lists/PagedList'
import { useAction } from '@/hooks/useAction'
import { usePagedList } from '@/hooks/usePagedList'
import { CommonStyles, look } from '@/styles'
import { copyText } from '@/utils/contact'
import { ST, SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'

interface ShareCopy {
  id: Id
  content: string
}

/** Words of the platform, to be copied and sent along with a link. The server counts who takes which. */
export default function ManagerWords() {
  const act = useAction()
  const texts = usePagedList((page, limit) => HomeApi.getShareCopyList<ShareCopy[]>({ page, limit }), [], { id: 'id' })
  // The report is the action itself and the copying its follow-up, so the two must not change
  // places. `void` drops the result of `copyText`: nothing here waits for the copying or hears how
  // it ended.
  const copy = ({ id, content }: ShareCopy) =>
    act(
      () => HomeApi.copyShareCopy({ id }),
      () => void copyText(content),
    )
  return (
    <View style={CommonStyles.container}>
      <PagedList
        {...texts}
        skeleton={
          <View style={styles.loading}>
            <Paragraph widths={[100, 60]} />
          </View>
        }
        renderList={({ item }) => (
          <View style={[card.row, card.hairline, styles.row]}>
            <Text style={[look.body, styles.text]}>{item.content}</Text>
            <OutlinedPill title="复制" onPress={() => copy(item)} />
          </View>
        )}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  loading: { padding: SW(30) },
  row: { alignItems: 'center', gap: SW(30), padding: SW(30) },
  text: { flex: 1, lineHeight: ST(44) },
})
