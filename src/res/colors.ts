/**
 * Names the colours that styles, gradients and other resources look up by key. `as const` keeps
 * the keys and values exact for the compiler. Several names share one value, such as `subtitle`,
 * `empty` and `grey`, and each is its own entry: changing one leaves the others as they are.
 */
export const colors = {
  title: '#23263A',
  content: '#55586B',
  contentLight: '#6C6F83',
  subtitle: '#85879A',
  empty: '#85879A',
  warning: '#CF4520',
  placeholderGrey: '#A3A5B4',
  placeholderWhite: 'rgba(255, 255, 255, 0.6)',

  primary: '#A57620',
  primaryLight: '#DCC48C',
  primaryDisable: '#EADBB8',
  primaryBlue: '#3F66E0',
  primaryBlueLight: '#DCE6FF',
  brand: '#313345',
  /** A little lighter than `primary`. */
  gold: '#C69B3A',

  line: '#ECECF1',
  background: '#F6F6F9',
  disable: '#C9CAD4',
  disabled: '#C9CAD4',

  positive: '#D0392E',
  negative: '#15805A',
  zero: '#55586B',

  white: '#FFFFFF',
  black: '#000000',
  transparent: 'transparent',
  grey: '#85879A',
  red: '#D0392E',
  green: '#15805A',
  blue: '#3F66E0',
  yellow: '#E0A93A',

  grey100: '#F5F5F5',
  grey200: '#EEEEEE',
  grey300: '#E0E0E0',
  grey400: '#BDBDBD',
  grey800: '#424242',
  red500: '#F44336',
  pink200: '#F48FB1',
  orange500: '#FF9800',
  amber800: '#FF8F00',
  amber900: '#FF6F00',
  yellow100: '#FFF9C4',
  yellow500: '#FFEB3B',
  green300: '#81C784',
  green900: '#1B5E20',
  blue100: '#BBDEFB',
  blue800: '#1565C0',
  blue900: '#0D47A1',
  blueGrey600: '#546E7A',
} as const

/**
 * `stylez.ts` derives these keys from style names, `bgPrimaryBlue` giving `primaryBlue`, so
 * renaming a colour means renaming the styles that mention it.
 */
export type ColorName = keyof typeof colors

/** The colours of a chart's series, in the order in which they are drawn. */
export const chartColors = ['#3F66E0', '#E0A93A', '#2FA37C', '#8A6FE8', '#E0765A', '#59AFDB'] as const
