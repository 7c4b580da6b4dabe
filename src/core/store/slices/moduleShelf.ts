/*
 * Builds the reducer for a shelf of tabs whose rows arrive tab by tab. Each caller passes its own
 * two action types, which must differ from those of other shelves, or one action would change
 * both.
 */
import type { Reducer } from 'redux'

type Row = Record<string, unknown>

/** The tabs, and the rows of each tab. */
export type ModuleShelf = { tabs: Row[]; moduleItems: Record<string, Row[]> }

type ShelfAction = { type: string; tabs: Row[]; module: string; items: Row[] }

export function moduleShelfReducer(tabsType: string, itemsType: string): Reducer<ModuleShelf> {
  return (state = { tabs: [], moduleItems: {} }, action) => {
    const { type, tabs, module, items } = action as ShelfAction
    if (type === tabsType) return { ...state, tabs }
    // Only this tab's rows are replaced; those of other tabs stay.
    if (type === itemsType) return { ...state, moduleItems: { ...state.moduleItems, [module]: items } }
    return state
  }
}
