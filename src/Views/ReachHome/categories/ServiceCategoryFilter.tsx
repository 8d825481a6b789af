import type { Id } from '../../../utils/values'

export interface ServiceCategory {
  id: Id
  classify_name: string
  /** Of the second level. */
  classify_pic?: string
}

interface Props {
  modalVisible: boolean
  /** What its owner was last handed. */
  resultClassifyList: ServiceCategory[]
  clickCancel(): void
  clickSure(categories: ServiceCategory[]): void
}

/** Its owner closes it and keeps the choice. */
export function ServiceCategoryFilter(_: Props) {
  return null
}
