import type { Answer } from '@/api/client/operation'
import type { Deed } from '@/hooks/useAction'

interface Tool {
  title: string
  run: Deed<Answer>
}

/** What one side can do for the other: some always stands above the field, `more` comes in a sheet. */
export interface Desk {
  buttons: Tool[]
  more: (Tool & { icon: string })[]
}
