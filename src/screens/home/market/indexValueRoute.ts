/*
 * Keeps the route name and its push function together.
 */
import { pushTo } from '@/core/navigation'

export const INDEX_VALUE = 'IndexValue'
export const pushToIndexValueScreen = pushTo(INDEX_VALUE)
