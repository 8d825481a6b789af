import { SortHeader } from '@/components/bars/SortHeader'
import { usePosition } from '@/components/place/usePosition'
import type { Id } from '@/utils/values'

interface Props {
  /** Each heading with the server's codes for its orders: a further press takes the next one. */
  orders: Record<string, Id[]>
  /** None before a heading is chosen. */
  order: Id | null
  onChoose(order: Id): void
}

/** What a list near the user is sorted by. "距离" looks for the position. */
export function OrderHeadings({ orders, order, onChoose }: Props) {
  const locate = usePosition()
  const headings = Object.entries(orders).map(([name, codes]) => {
    return { name, codes, at: codes.findIndex((code) => code === order) }
  })
  return (
    <SortHeader
      list={headings.map(({ name, codes, at }) => ({
        name,
        isSelect: at >= 0,
        sort: codes.length > 1 ? at + 1 : undefined,
      }))}
      handleClickTab={(position) => {
        const { name, codes, at } = headings[position]
        onChoose(codes[(at + 1) % codes.length])
        if (name === '距离') void locate()
      }}
    />
  )
}
