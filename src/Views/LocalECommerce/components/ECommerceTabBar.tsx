import type { ComponentProps } from 'react'
import { TopTabRow } from '../../../components/bars/tabs'
import type { Id } from '../../../utils/values'

/** The line's text tabs, spread over the width. */
export const ECommerceTabBar = <Key extends Id>(tabs: Omit<ComponentProps<typeof TopTabRow<Key>>, 'layWay'>) => (
  <TopTabRow {...tabs} layWay />
)
