import type { ComponentType } from 'react'

/** In a wide browser window, loads the page with the phone frame, which in turn shows the app. Null on phones. */
export const loadDesk: (() => Promise<ComponentType>) | null = null
