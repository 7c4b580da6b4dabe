/*
 * Holds the help center's menus and its frequent questions, both empty until the first action.
 */
import { valueReducer } from './reducers'

export type HelpMenu = { SUB_COL_NAME: string; SUB_COL_CODE: string }
export type HotQuestion = { title: string; news_id: string }
export type HelpCenterLists = { menus: HelpMenu[]; hots: HotQuestion[] }

export const SET_MENU_AND_HOT_LIST = 'SET_MENU_AND_HOT_LIST'
export const setHelpCenterMenuAndHotList = (menuList: HelpMenu[], hotList: HotQuestion[]) => ({
  type: SET_MENU_AND_HOT_LIST,
  menuList,
  hotList,
})
/**
 * The action's menuList and hotList are stored as menus and hots. They change together, so a
 * caller who has only one new list must pass the other again.
 */
export const helpCenterMenuAndHotList = valueReducer(
  SET_MENU_AND_HOT_LIST,
  ({ menuList, hotList }: ReturnType<typeof setHelpCenterMenuAndHotList>): HelpCenterLists => ({
    menus: menuList,
    hots: hotList,
  }),
  { menus: [], hots: [] },
)
