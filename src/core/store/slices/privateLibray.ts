/*
 * Holds the tabs and rows of the private library through the shared shelf reducer. New tabs don't
 * remove the rows stored for old ones, since the two actions touch separate members.
 */
import { type ModuleShelf, moduleShelfReducer } from './moduleShelf'

export const SET_PRIVATE_LIBRARY_TABS = 'SET_PRIVATE_LIBRARY_TABS'
export const SET_PRIVATE_LIBRARY_ITEMS = 'SET_PRIVATE_LIBRARY_ITEMS'
export const setPrivateLibraryTabs = (tabs: ModuleShelf['tabs']) => ({ type: SET_PRIVATE_LIBRARY_TABS, tabs })
export const setPrivateLibraryItems = (module: string, items: ModuleShelf['tabs']) => ({
  type: SET_PRIVATE_LIBRARY_ITEMS,
  module,
  items,
})
export const privateLibray = moduleShelfReducer(SET_PRIVATE_LIBRARY_TABS, SET_PRIVATE_LIBRARY_ITEMS)
