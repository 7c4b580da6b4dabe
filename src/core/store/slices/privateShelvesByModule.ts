/*
 * Holds the tabs and rows of the private shelves, apart from the private library although the
 * reducer logic is the same: only the action types decide which of the two changes.
 */
import { type ModuleShelf, moduleShelfReducer } from './moduleShelf'

export const SET_PRIVATE_SHELVES_TABS = 'SET_PRIVATE_SHELVES_TABS'
export const SET_PRIVATE_SHELVES_ITEMS = 'SET_PRIVATE_SHELVES_ITEMS'
export const setPrivateShelvesTabs = (tabs: ModuleShelf['tabs']) => ({ type: SET_PRIVATE_SHELVES_TABS, tabs })
export const setPrivateShelvesItems = (module: string, items: ModuleShelf['tabs']) => ({
  type: SET_PRIVATE_SHELVES_ITEMS,
  module,
  items,
})
export const privateShelvesByModule = moduleShelfReducer(SET_PRIVATE_SHELVES_TABS, SET_PRIVATE_SHELVES_ITEMS)
