/*
 * Builds the app's shared styles from their names. A lookup in `stylez` goes through `lateTable`
 * to `styleOf`, which splits the name, has `facetOf` translate each part and merges the results
 * into one style. Each style is made at its first use and then kept. Colours, sizes and weights
 * come from the neighbouring resource modules, and loading `dimensions` on a phone requires that
 * the screen's size has been noted before.
 */
import type { ImageStyle, TextStyle } from 'react-native'
import { StyleSheet } from 'react-native'
import { type ColorName, colors } from './colors'
import { dimensions } from './dimensions'
import { fontWeights } from './fontWeights'
import { lateTable } from './lateTable'

// The names of all shared styles. A name consists of parts joined by "_", and each part is read by one line of FACETS
// below. To get a new style, add its name here.
// biome-ignore format: a vocabulary reads better in lines
type StyleName =
  // layout
  | 'absoulte' | 'absoulteBottom' | 'absoulteTopLeft' | 'alignCenter' | 'alignEnd' | 'center' | 'column' | 'column_center'
  | 'flex1' | 'flex1_alignCenter' | 'flex1_alignCenter_justifyEnd' | 'flex1_alignEnd' | 'flex1_bgBackground'
  | 'flex1_bgBlack' | 'flex1_bgTransparent' | 'flex1_bgWhite' | 'flex1_center' | 'flex1_column' | 'flex1_column_center'
  | 'flex1_maginTopTopBarsHeight' | 'flex1_row' | 'flex1_row_alignCenter' | 'flex1_row_center' | 'flex2' | 'flex2_alignEnd'
  | 'flex3' | 'flex6' | 'hidden' | 'justifyBetween' | 'justifyCenter' | 'justifyEnd' | 'justifyStart'
  | 'm0_justifyEnd_alignCenter' | 'right0' | 'row' | 'row_alignCenter' | 'row_alignCenter_justifyBetween' | 'row_alignEnd'
  | 'row_center'
  // spacing
  | 'm0' | 'mB4' | 'mB5' | 'mB6' | 'mB7' | 'mB8' | 'mB10' | 'mB12' | 'mB13' | 'mB14' | 'mB15' | 'mB16' | 'mB20' | 'mB25' | 'mB30'
  | 'mB33' | 'mBH' | 'mH12' | 'mH20' | 'mHH' | 'mL4' | 'mL6' | 'mL15' | 'mL20' | 'mLH' | 'mR3' | 'mR7' | 'mR9' | 'mR10' | 'mR13'
  | 'mT2' | 'mT3' | 'mT4' | 'mT5' | 'mT6' | 'mT7' | 'mT8' | 'mT9' | 'mT10' | 'mT11' | 'mT12' | 'mT14' | 'mT15' | 'mT16' | 'mT18'
  | 'mT20' | 'mT22' | 'mT24' | 'mT25' | 'mT30' | 'mT32' | 'mT40' | 'mT48' | 'mV7' | 'mV20' | 'mV24' | 'mV30' | 'p14' | 'p15' | 'p20'
  | 'pB0' | 'pB10' | 'pB12' | 'pB14' | 'pB18' | 'pB20' | 'pB22' | 'pB24' | 'pB30' | 'pB48' | 'pH0' | 'pH10' | 'pH14' | 'pH15'
  | 'pH16' | 'pH18' | 'pH20' | 'pHH' | 'pL15' | 'pL18' | 'pL20' | 'pR5' | 'pR30' | 'pT6' | 'pT8' | 'pT14' | 'pT16' | 'pT20' | 'pT22'
  | 'pT23' | 'pT27' | 'pT38' | 'pT40' | 'pV0' | 'pV4' | 'pV5' | 'pV8' | 'pV10' | 'pV12' | 'pV16' | 'pV18' | 'pV20'
  // sizes
  | 'h15' | 'h20' | 'h25' | 'h30' | 'h48' | 'h100' | 'hair' | 'w9_h18' | 'w12_h14' | 'w16_h13' | 'w24' | 'w40_h30' | 'w100'
  | 'wh12' | 'wh14' | 'wh16' | 'wh18' | 'wh20' | 'wh24' | 'wh25' | 'wh32' | 'wh50' | 'wh100'
  // radii
  | 'radius2' | 'radius4' | 'radius8' | 'radius10' | 'radius13' | 'topRadius16' | 'topRadius20'
  // text
  | 'font10' | 'font12' | 'font12_colorContent' | 'font12_colorContentLight' | 'font12_colorPrimary_regular'
  | 'font12_colorTitle' | 'font12_colorWarning' | 'font12_colorWhite' | 'font12_line17_colorContent_regular'
  | 'font12_line17_colorWhite_regular' | 'font12_line18_colorContentLight' | 'font12_line18_colorSubtitle'
  | 'font12_line20_colorPrimary_regular' | 'font12_medium' | 'font13' | 'font13_colorContent' | 'font13_colorContentLight'
  | 'font13_colorPrimary' | 'font13_colorPrimary_semibold' | 'font13_colorprimaryBlue' | 'font13_colorTitle'
  | 'font13_line18' | 'font13_line20_colorSubtitle' | 'font13_line21' | 'font14' | 'font14_colorContent'
  | 'font14_colorContentLight' | 'font14_colorPrimary' | 'font14_colorTitle' | 'font14_colorTitle_medium'
  | 'font14_colorWhite' | 'font14_line20' | 'font14_line20_colorTitle_regular' | 'font14_line26_colorTitle' | 'font15'
  | 'font15_colorSubtitle' | 'font15_colorTitle' | 'font15_colorTitle_semibold' | 'font15_colorWhite'
  | 'font15_line24_colorTitle' | 'font16' | 'font16_colorContentLight' | 'font16_colorContentLight_line22'
  | 'font16_colorPrimary' | 'font16_colorPrimary_semibold' | 'font16_colorTitle' | 'font16_colorTitle_semibold'
  | 'font16_colorWhite' | 'font16_line22_colorPrimary_semibold' | 'font16_line22_colorTitle'
  | 'font16_line22_colorTitle_regular' | 'font16_line24_colorTitle' | 'font16_line24_colorWhite' | 'font17'
  | 'font17_colorPositive_semibold' | 'font17_colorPrimary' | 'font17_colorTitle_medium' | 'font17_colorTitle_semibold'
  | 'font17_medium' | 'font18' | 'font18_colorTitle' | 'font18_colorTitle_semibold' | 'font18_line25_colorTitle_medium'
  | 'font20' | 'font20_colorTitle_bold' | 'font22' | 'fontBold' | 'fontSemibold' | 'monospace' | 'textCenter' | 'textLeft'
  | 'textRight'
  // colours
  | 'bgBackground' | 'bgPrimary' | 'bgPrimaryBlue' | 'bgTransparent' | 'bgWhite' | 'colorContent' | 'colorContentLight'
  | 'colorPrimary' | 'colorTitle' | 'colorTransparent' | 'colorWarning' | 'colorWhite' | 'tintWhite'
  | 'asset_diagnose_highlight'

/**
 * The intersection lets one entry serve both texts and images: `tintColor` belongs to image
 * styles, `fontSize` to text styles.
 */
export type NamedStyle = TextStyle & ImageStyle
/**
 * The function receives what the groups of the pattern captured, in order, without the whole
 * match.
 */
type Facet = [pattern: RegExp, style: (...parts: string[]) => NamedStyle]

/**
 * Completes the keys of margins and paddings: `mT10` becomes `marginTop: 10`. As a side, `H` means
 * horizontal, but as an amount it means the standard margin, so `mHH` is `marginHorizontal: 12`.
 * Without a side letter, as in `m0`, the key is plain `margin`.
 */
const SIDES: Record<string, string> = { T: 'Top', B: 'Bottom', L: 'Left', R: 'Right', H: 'Horizontal', V: 'Vertical' }

/**
 * The first matching line wins. The patterns are anchored at both ends, so that `center` doesn't
 * also claim `textCenter`, nor `absoulte` the longer `absoulteBottom`. A new line must not match
 * parts that a line further down is meant to read.
 */
const FACETS: Facet[] = [
  [/^flex(\d)$/, (n) => ({ flex: Number(n) })],
  [/^(row|column)$/, (flexDirection) => ({ flexDirection: flexDirection as 'row' | 'column' })],
  [/^center$/, () => ({ justifyContent: 'center', alignItems: 'center' })],
  [/^align(Center|End)$/, (to) => ({ alignItems: to === 'End' ? 'flex-end' : 'center' })],
  [/^justifyBetween$/, () => ({ justifyContent: 'space-between' })],
  [/^justifyCenter$/, () => ({ justifyContent: 'center' })],
  [/^justify(Start|End)$/, (to) => ({ justifyContent: to === 'End' ? 'flex-end' : 'flex-start' })],
  [/^absoulte$/, () => ({ position: 'absolute' })],
  [/^absoulteTopLeft$/, () => ({ position: 'absolute', top: 0, left: 0 })],
  [/^absoulteBottom$/, () => ({ position: 'absolute', bottom: 0 })],
  [/^right0$/, () => ({ right: 0 })],
  [/^hidden$/, () => ({ overflow: 'hidden' })],
  [/^maginTopTopBarsHeight$/, () => ({ marginTop: dimensions.topBarsHeight })],
  [
    /^([mp])([TBLRHV]?)(\d+|H)$/,
    (kind, side = '', amount) => ({
      [`${kind === 'm' ? 'margin' : 'padding'}${SIDES[side] ?? ''}`]: amount === 'H' ? dimensions.h : Number(amount),
    }),
  ],
  [/^(wh|w|h)(\d+)$/, (axes, amount) => sized(axes, amount === '100' ? '100%' : Number(amount))],
  [/^hair$/, () => ({ height: dimensions.hair })],
  [/^radius(\d+)$/, (n) => ({ borderRadius: Number(n) })],
  [/^topRadius(\d+)$/, (n) => ({ borderTopLeftRadius: Number(n), borderTopRightRadius: Number(n) })],
  [/^font(\d+)$/, (n) => ({ fontSize: Number(n) })],
  [/^line(\d+)$/, (n) => ({ lineHeight: Number(n) })],
  [/^font(Bold|Semibold)$/, (name) => ({ fontWeight: fontWeights[name as 'Bold' | 'Semibold'] })],
  [/^regular$/, () => ({ fontWeight: fontWeights.Regular })],
  [/^medium$/, () => ({ fontWeight: fontWeights.Medium })],
  [/^semibold$/, () => ({ fontWeight: fontWeights.Semibold })],
  [/^bold$/, () => ({ fontWeight: fontWeights.Bold })],
  // Figures of equal width, so that the digits of amounts line up. The typeface stays the same.
  [/^monospace$/, () => ({ fontVariant: ['tabular-nums'] })],
  [/^text(Left|Center|Right)$/, (to) => ({ textAlign: to?.toLowerCase() as TextStyle['textAlign'] })],
  [/^color(\w+)$/, (name) => ({ color: named(name) })],
  [/^bg(\w+)$/, (name) => ({ backgroundColor: named(name) })],
  [/^tintWhite$/, () => ({ tintColor: colors.white })],
]

/**
 * An amount of 100 arrives here as `100%`, so `wh100` fills the parent in both directions, whereas
 * `wh50` is 50 by 50.
 */
function sized(axes: string | undefined, size: number | '100%'): NamedStyle {
  // An axis that isn't named adds no key at all. That lets `w9_h18` merge into width 9 and height
  // 18, without the second part clearing the first.
  return { ...(axes?.includes('w') && { width: size }), ...(axes?.includes('h') && { height: size }) }
}

/**
 * Only the first letter is lowered, so `ContentLight` finds `contentLight`, and `primaryBlue` in
 * `font13_colorprimaryBlue` stays as it is.
 */
function named(name = ''): string {
  // The cast means that the compiler doesn't check the name. It has to be a key of `colors`, or
  // the result is undefined.
  return colors[(name.charAt(0).toLowerCase() + name.slice(1)) as ColorName]
}

function styleOf(name: StyleName): NamedStyle {
  // The only name that isn't made of parts.
  if (name === 'asset_diagnose_highlight') return { color: colors.primaryBlue, fontWeight: fontWeights.Semibold }
  // Later parts override earlier ones where they set the same key. `font12_line18_colorSubtitle`
  // gives font size 12, line height 18 and the colour `#85879A`. Merging into a new object keeps
  // the objects of the parts unchanged.
  return Object.assign({}, ...name.split('_').map(facetOf))
}

/**
 * Tries the lines of `FACETS` from the top and builds the style with the first that matches.
 */
function facetOf(facet: string): NamedStyle {
  for (const [pattern, style] of FACETS) {
    const match = pattern.exec(facet)
    // The slice drops the whole match: for `mT10` the function gets `m`, `T` and `10`.
    if (match) return style(...match.slice(1))
  }
  // Because styles are made late, a name with an unreadable part throws when a screen first uses
  // it, not when the app starts. Use a new name once to see that `FACETS` can read it.
  throw new Error(`No style is known for "${facet}"`)
}

/**
 * `StyleSheet.create` takes a table of styles, so the single style is wrapped under a key and
 * taken out again. Later lookups return the same object, which keeps its identity stable between
 * renders.
 */
export const stylez = lateTable((name: StyleName) => StyleSheet.create({ style: styleOf(name) }).style)
