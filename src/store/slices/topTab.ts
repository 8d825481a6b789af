import { slice } from '../slice'

export interface TabTitleData {
  showLeftBtn: boolean
  navTitle: string
  /** The shell shows its title bar. */
  showTab: boolean
  /** In layout points; 0 until the home screen has measured it. */
  statusBarHeight: number
  /** 1: light content, no padding; 2: dark content above the page. */
  statusBarType: 1 | 2
}

interface TopTab {
  tabTitleData: TabTitleData
}

const initial: TopTab = {
  tabTitleData: { showLeftBtn: false, navTitle: '', showTab: false, statusBarHeight: 0, statusBarType: 1 },
}

const change = (state: TopTab, fields: Partial<TabTitleData>) => ({
  tabTitleData: { ...state.tabTitleData, ...fields },
})

export const topTabCases = {
  navigateTopTab: (_: TopTab, tabTitleData: TabTitleData) => ({ tabTitleData }),
  refresh: (_: TopTab, tabTitleData: TabTitleData) => ({ tabTitleData }),
  showTopNav: (state: TopTab, showTab: boolean) => change(state, { showTab }),
  statusBarHeightAction: (state: TopTab, statusBarHeight: number) => change(state, { statusBarHeight }),
  statusBarTypeAction: (state: TopTab, statusBarType: 1 | 2) => change(state, { statusBarType }),
}

export const TopTabReducer = slice(initial, topTabCases)
