/*
 * Draws the arrows of lists, date pickers and ratios, the larger ones as kit icons and the small
 * ones as hand-written paths that fit exactly one size.
 */
import { type Drawing, icon, type Picture, paint, path, stroke } from '../kit'

const row = (key: string, width: number, height: number, draw: Drawing): Picture => ({ key, width, height, draw })

/**
 * Meant for a box of 12 by 5. Keeping y between .9 and 4.1 leaves room for half of the 1.4 line.
 */
const small = (color: string) => ({
  down: stroke('M1 .9L6 4.1L11 .9', color, 1.4),
  up: stroke('M1 4.1L6 .9L11 4.1', color, 1.4),
})

/**
 * Hand-written up and down forms mirror each other, y becoming 4 - y or 12 - y, so edit them in
 * pairs.
 */
export const pictures = [
  row('icArrowLeft', 20, 20, icon('caret-left', paint.content)),
  row('icArrowRight', 20, 20, icon('caret-right', paint.content)),
  row('icArrowUp', 20, 20, icon('caret-up', paint.content)),
  row('icArrowDown', 20, 20, icon('caret-down', paint.content)),

  row('icArrowRightGray', 5, 10, stroke('M.8 1L4.2 5L.8 9', paint.placeholderGrey, 1.2)),
  row('icArrowDownGray', 12, 5, small(paint.placeholderGrey).down),
  row('icArrowUpGray', 12, 5, small(paint.placeholderGrey).up),

  // Full triangles with soft corners, beside the texts that open a list
  row(
    'icArrowDatePicker',
    8,
    4,
    path('M.7 0H7.3Q8.2 .1 7.5 .8L4.5 3.7Q4 4.1 3.5 3.7L.5 .8Q-.2 .1 .7 0Z', paint.subtitle),
  ),
  row(
    'icArrowDatePickerUp',
    8,
    4,
    path('M.7 4H7.3Q8.2 3.9 7.5 3.2L4.5 .3Q4 -.1 3.5 .3L.5 3.2Q-.2 3.9 .7 4Z', paint.primary),
  ),

  // Gains are red, losses green
  row('icArrowRatioUp', 8, 12, stroke('M4 11V1.4M1 4.4L4 1.2L7 4.4', paint.positive, 1.6)),
  row('icArrowRatioDown', 8, 12, stroke('M4 1V10.6M1 7.6L4 10.8L7 7.6', paint.negative, 1.6)),
]
