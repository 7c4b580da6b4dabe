import type { ComponentType } from 'react'

/** Loads what shows in the app's place: on a wide browser window the phone frame, which holds the app in turn. */
export const loadDesk: (() => Promise<ComponentType>) | null = null
