import { isSame, listOf } from '../../../utils/values'
import type { WorkFunctionNode } from '../components/WorkFunctionPicker'

export const industriesIn = (tree: WorkFunctionNode[]) => tree.flatMap(({ children }) => listOf(children))

export const isAmong = (industries: WorkFunctionNode[], { specialty_id }: WorkFunctionNode) =>
  industries.some((other) => isSame(other.specialty_id, specialty_id))

export const without = (industries: WorkFunctionNode[], industry: WorkFunctionNode) =>
  industries.filter((other) => !isSame(other.specialty_id, industry.specialty_id))

/**
 * What is chosen after a press on an industry of the tree, in the tree's order. What a search has left out of the tree
 * stays chosen, before the others.
 */
export function toggled(chosen: WorkFunctionNode[], pressed: WorkFunctionNode, tree: WorkFunctionNode[]) {
  const shown = industriesIn(tree).map(({ specialty_id }) => String(specialty_id))
  const place = ({ specialty_id }: WorkFunctionNode) => shown.indexOf(String(specialty_id))
  const now = isAmong(chosen, pressed) ? without(chosen, pressed) : [...chosen, pressed]
  return now.sort((a, b) => place(a) - place(b))
}
