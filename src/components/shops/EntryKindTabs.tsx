import type { Id } from '../../utils/values'
import { TopTabList } from '../bars/tabs'

interface Props {
  /** What the line calls shops of `entry_type` 1, 2 and so on. */
  kinds: readonly string[]
  kind: Id
  onChoose(kind: Id): void
}

export const EntryKindTabs = ({ kinds, kind, onChoose }: Props) => (
  <TopTabList
    TopTabList={kinds.map((type_name, place) => ({ type_id: place + 1, type_name }))}
    activeIndex={kind}
    handleClick={onChoose}
  />
)
