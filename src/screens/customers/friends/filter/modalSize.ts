import { dimensions } from '@/res'

/** The strip of the screen that stays free beside the panel. */
export const MODAL_MARGIN_LEFT = 64
export const MODAL_CONTENT_WIDTH = dimensions.sw - MODAL_MARGIN_LEFT
