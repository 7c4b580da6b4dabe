import { colors } from './colors'

/** The colours of each gradient from left to right, unless a screen turns it. */
export const gradients = {
  brand: ['#313345', '#50536B'],
  primary: [colors.gold, '#E4D397'],
  drageProgress: ['#7ECBFF', '#6FA5F7', '#6080EF'],
  miravoBlue: ['#59AFDB', '#5B79E1', '#5F6FEE'],
  miravoBlueReverse: ['#5F6FEE', '#5B79E1', '#59AFDB'],
  miravoNextColors: ['#59AFDB', '#568CE5', '#557BEA', '#5F6FEE'],
} as const
