/*
 * Keeps what the bottom bar shows; each case replaces one field whole, whatever stood there
 * before.
 */
import { menuSets, type MenuItem } from '../menus'
import { slice } from '../slice'

/**
 * The menu sets are spread last, so a set named like a field above would replace that field's
 * start value.
 */
const initial = {
  bottomData: [] as MenuItem[],
  bottomDataFirst: [] as MenuItem[],
  /** The highlighted item's id; -1 = none. */
  activeIndex: 0,
  showBottomNav: true,
  ...menuSets,
}

type BottomTab = typeof initial

export const bottomTabCases = {
  bottomMenuState: (_: BottomTab, bottomData: MenuItem[]) => ({ bottomData }),
  bottomMenuFirst: (_: BottomTab, bottomDataFirst: MenuItem[]) => ({ bottomDataFirst }),
  bottomNavigate: (_: BottomTab, activeIndex: number) => ({ activeIndex }),
  showBottomNav: (_: BottomTab, showBottomNav: boolean) => ({ showBottomNav }),
}

export const BottomTabReducer = slice(initial, bottomTabCases)
