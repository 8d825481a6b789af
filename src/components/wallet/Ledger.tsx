import { useState, type ComponentProps, type ReactElement, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Answer } from '@/api/client/operation'
import { Pressable } from '@/platform/Pressable'
import { color, look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import { Paragraph } from '../basics/Placeholders'
import { Text } from '../basics/Text'
import { card, Cut } from '../cards/listing'
import { PagedList } from '../lists/PagedList'

type ListProps<Row> = ComponentProps<typeof PagedList<Row>>

interface Props<Row> {
  /** Of `usePagedList`. */
  log: Omit<ListProps<Row>, 'renderList'>
  renderList: ListProps<Row>['renderList']
  /** What all of it comes to: a `WalletCard`. */
  head: ReactElement
  title: string
  /** Narrows the log: that of `useSpan`. */
  select?: ReactNode
  /** What the narrowed log comes to. */
  sum?: string
}

/** Somebody's money, and all that has changed it. */
export const Ledger = <Row,>({ log, head, title, select, sum, renderList }: Props<Row>) => (
  <PagedList
    {...log}
    ListHeaderComponent={head}
    bar={
      <View style={styles.bar}>
        <Text role="heading" style={[look.heading, sum !== undefined && styles.alone]}>
          {title}
        </Text>
        {select}
        {sum !== undefined && <Text style={look.secondary}>{sum}</Text>}
      </View>
    }
    skeleton={
      <View style={styles.row}>
        <View style={card.beside}>
          <Paragraph widths={[60, 30]} />
        </View>
      </View>
    }
    renderList={renderList}
  />
)

interface RowProps {
  title: string
  /** Below the title: when, and from whom. */
  lines: (string | false)[]
  /** How far the money has got. */
  state?: string
  /** With its sign. */
  amount?: Id
  /** Money that has come in stands out. */
  isIncome?: boolean
  open?(): void
}

export const LedgerRow = ({ title, lines, state, amount, isIncome, open }: RowProps) => (
  <Pressable role={open && 'link'} disabled={!open} style={styles.row} onPress={open}>
    <View style={card.beside}>
      <Cut lines={2} style={look.body}>
        {title}
      </Cut>
      {lines.map(
        (line, i) =>
          !!line && (
            <Text key={i} style={look.hint}>
              {line}
            </Text>
          ),
      )}
    </View>
    <View style={styles.end}>
      {!!state && <Text style={look.hint}>{state}</Text>}
      {amount !== undefined && <Text style={[card.price, !isIncome && styles.plain]}>{amount}</Text>}
    </View>
  </Pressable>
)

/** What the last answer told beside its rows. It stays on show while those of another span are on their way. */
export function useFigures<Whole extends Partial<Answer>>({ beside }: { beside: Whole }) {
  const [known, setKnown] = useState(beside)
  if (beside !== known && beside.code !== undefined) setKnown(beside)
  return known
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: SW(16),
    paddingHorizontal: SW(30),
    paddingVertical: SW(20),
    backgroundColor: color.white,
  },
  alone: { width: '100%' },
  row: {
    ...card.hairline,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SW(24),
    marginHorizontal: SW(30),
    paddingVertical: SW(24),
  },
  end: { alignItems: 'flex-end', gap: SW(6) },
  plain: { color: color.textGrayColor },
})
