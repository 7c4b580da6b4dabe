import { colors, gradients } from '@/res'

/** The colours of the dark pages about private funds. Links and buttons are gold. */
export const night = {
  ground: '#262838',
  panel: colors.brand,
  gold: gradients.primary[1],
  text: 'rgba(255, 255, 255, 0.64)',
  line: 'rgba(228, 211, 151, 0.24)',
} as const

/** The gradient of headings, whose letters are drawn as vectors. */
export const goldLetters = [
  { offset: 0, color: '#F8ECC4', opacity: 1 },
  { offset: 100, color: '#DDB964', opacity: 1 },
]
