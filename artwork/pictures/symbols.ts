/*
 * Lists the small symbols of the interface, most of them a single icon in one colour, and gives
 * each its key and size. `square` shortens the entries whose width and height are equal. Ticks,
 * close marks and the camera are composed of a disc or frame with an inset icon, and a few shapes
 * are drawn as paths. Those paths and the frame radii are written for one picture size and do not
 * follow a changed one.
 */
import {
  at,
  type Drawing,
  disc,
  fill,
  frame,
  icon,
  inset,
  letters,
  linear,
  over,
  type Picture,
  paint,
  path,
  picture,
  stroke,
} from '../kit'

// Single symbols of the interface: marks, tools and actions

const square = (key: string, size: number, draw: Drawing) => picture(key, size, size, draw)

/**
 * In a box of 20 the inset leaves 12 for the tick. Three keys share this drawing, so a change
 * shows in all of them; `icGuanlianCheck` repeats the construction in another paint and has to be
 * adjusted separately.
 */
const ticked = over(disc(paint.gold), inset(4, icon('check', paint.white, 'bold')))
/**
 * The radius of 10 is half the box of 20, which turns the frame into a circle. In a larger box it
 * would be a rounded square, so `icCircleClose`, at 40, uses 20.
 */
const unticked = frame(paint.placeholderGrey, 10, 1.5)

/** A tick without a margin, for places that need it as wide as its box. */
const bareTick = (color: string): Drawing => stroke('M1.2 5.2L5 8.8L12.8 1.2', color, 1.8)

/** A row of squares that grow towards the title beside it. */
const squares = (sizes: number[]): Drawing =>
  over(
    ...sizes.map((size, index) =>
      at(index * 9 + (8 - size) / 2, (10 - size) / 2, size, size, fill(linear(['#C69B3A', '#F3E3B3'], 45))),
    ),
  )

/**
 * For `squares`, each size is centred in a cell of 8 with a gap of 1. The sizes 4, 6 and 8 start
 * at x 2, 10 and 18, and the last ends at 26, the picture's width; the right-hand picture only
 * reverses the order. In `icPosterNew` the text box ends at y 23, above the notch that reaches up
 * to 27. The point of `icProgressTextbg` touches the lower edge at 48, so its height cannot shrink
 * without cutting it.
 */
export const pictures: Picture[] = [
  square('icBack', 24, icon('caret-left', paint.title)),
  square('icDoubUpArrow', 20, icon('caret-double-up', paint.subtitle)),
  square('icFreedomArrow', 24, icon('arrow-right', paint.white)),
  square('icGobackward', 36, icon('arrow-counter-clockwise', paint.white)),
  square('icTrendUp', 16, icon('trend-up', paint.positive, 'bold')),
  square('icTrendDown', 16, icon('trend-down', paint.negative, 'bold')),

  square('icChecked', 20, ticked),
  square('icSelected', 20, ticked),
  square('icCheckFill', 20, ticked),
  square('icCheckEmpty', 20, frame('#FFFFFFCC', 10, 1.5)),
  square('icUncheck', 20, unticked),
  square('icGuanlianCheck', 20, over(disc(paint.planning), inset(4, icon('check', paint.white, 'bold')))),
  picture('icSelect', 14, 10, bareTick(paint.primary)),
  square('icTick', 26, icon('check', paint.primary)),
  square('icTickBlue', 26, icon('check', paint.primaryBlue)),

  square('icClear', 16, icon('x-circle', '#B9BBC7', 'fill')),
  square('icCircleClose', 40, over(frame('#FFFFFFCC', 20, 1.5), inset(11, icon('x', paint.white)))),
  square('icSearch', 20, icon('magnifying-glass', paint.content)),
  square('icCopyLink', 20, icon('link-simple', paint.content)),
  square('icSend', 28, icon('paper-plane-right', paint.primary, 'fill')),
  square('icCartEdit', 20, icon('pencil-simple-line', paint.primary)),
  square('icNotice', 16, icon('megaphone-simple', paint.primary, 'fill')),
  square('icError', 20, icon('warning-circle', paint.warning, 'fill')),
  square('icSign', 16, icon('info', paint.subtitle)),
  square('icReportI', 14, icon('info', paint.subtitle)),
  square('icIBlack', 16, icon('info', paint.title)),
  square('icMineTip', 12, icon('question', paint.subtitle)),
  square('icTipGrey', 14, icon('question', paint.subtitle)),

  square('icEyeOpen', 20, icon('eye', paint.primary)),
  square('icEyeClose', 20, icon('eye-closed', paint.primary)),
  picture('icQrcodeOpen', 18, 17, icon('eye', paint.contentLight)),
  picture('icQrcodeClose', 18, 17, icon('eye-closed', paint.contentLight)),
  square('icFingerprint', 80, icon('fingerprint', paint.primary, 'light')),
  square('icFaceId', 80, icon('scan-smiley', paint.primary, 'light')),
  square('icIphone', 20, icon('phone-call', paint.white)),
  picture('icLoginApp', 26, 34, icon('device-mobile', paint.goldDeep, 'fill')),

  square('icStatistics', 18, icon('chart-bar', paint.primary)),
  square('icTradeRecord', 18, icon('receipt', paint.primary)),
  square('icAipPlan', 18, icon('alarm', paint.primary)),

  square('icPlayFill', 36, icon('play', paint.white, 'fill')),
  square('icPauseFill', 36, icon('pause', paint.white, 'fill')),
  square('icLiveToLandscape', 36, inset(9, icon('corners-out', paint.white))),

  square('icFolder', 24, icon('folder', paint.gold, 'fill')),
  picture('icToduTouguNotSign', 15, 16, icon('pen-nib', paint.primary, 'fill')),
  square('icPoster', 24, icon('image', paint.primary)),
  square('icGuestRecommendation', 24, icon('user-plus', paint.primary)),
  picture('icRateStarMiddleSelected', 16, 15, icon('star', paint.yellow, 'fill')),
  square(
    'icPersnalCamera',
    26,
    over(disc(paint.white), inset(1.5, disc(paint.gold)), inset(6, icon('camera', paint.white, 'fill'))),
  ),
  square('icCameraTip', 32, icon('camera', paint.white, 'fill')),
  square('icFolderTip', 32, icon('folder', paint.white, 'fill')),

  picture('icSquareLeft', 26, 10, squares([4, 6, 8])),
  picture('icSquareRight', 26, 10, squares([8, 6, 4])),
  picture(
    'icProgressTextbg',
    38,
    48,
    path('M19 0A19 19 0 0 1 38 19C38 30 27 35 19 48C11 35 0 30 0 19A19 19 0 0 1 19 0Z', paint.primary),
  ),
  picture(
    'icPosterNew',
    32,
    34,
    over(
      path('M0 8Q0 0 8 0H32V34L16 27L0 34Z', linear(['#F2694C', '#D0392E'], 70)),
      at(0, 3, 32, 20, letters('NEW', { size: 12, color: paint.white })),
    ),
  ),
]
