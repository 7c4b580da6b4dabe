/*
 * Turns names such as `left15_restH` into objects that give a number for each side. A name is
 * split into words, and each word yields a side and an amount. `lateTable` does this at the first
 * lookup of a name and returns the same object afterwards, so callers share it and must not change
 * it.
 */
import { dimensions } from './dimensions'
import { lateTable } from './lateTable'

// biome-ignore format: a vocabulary reads better in lines
type InsetName =
  | 'all5' | 'all8' | 'all10' | 'all15' | 'all20' | 'all30' | 'all32' | 'allH' | 'top4' | 'top4_bottom4' | 'top5'
  | 'top5_bottom5_rightH' | 'top8' | 'top8_left20_bottom8_right4' | 'top8_bottom8' | 'top8_rest15' | 'top8_rest20' | 'top10'
  | 'top10_left10_bottom10' | 'top10_left10_right10' | 'top10_bottom10' | 'top10_bottom10_right10'
  | 'top10_bottom10_rightH' | 'top10_rest20' | 'top10_restH' | 'top12' | 'top20' | 'top20_bottom20' | 'top20_rest10'
  | 'top32_left32_right32' | 'top50_left30_bottom30_right15' | 'top50_left30_bottom30_right10' | 'topH'
  | 'topH_leftH_rightH' | 'left4' | 'left4_bottomH' | 'left4_rightH' | 'left5' | 'left8' | 'left8_right8' | 'left10'
  | 'left12' | 'left15' | 'left15_restH' | 'left15_right15_restH' | 'left20' | 'left20_bottom20' | 'left20_right20'
  | 'left20_rest8' | 'left20_restH' | 'left32' | 'left32_bottom32' | 'left32_bottom32_right32' | 'left40' | 'left40_right20'
  | 'left48_restH' | 'left60_restH' | 'left64_restH' | 'leftH' | 'leftH_right4' | 'leftH_rest4' | 'bottom4' | 'bottom5'
  | 'bottom8' | 'bottom10' | 'bottom12' | 'bottom20' | 'bottomH' | 'right1' | 'right4' | 'right5' | 'right8' | 'right10'
  | 'right12' | 'right20' | 'right20_rest8' | 'rightH' | 'rightH_rest4' | 'v10' | 'h10'

type Side = 'top' | 'left' | 'bottom' | 'right'
export type Inset = Partial<Record<Side, number>>

const SIDES: Side[] = ['top', 'left', 'bottom', 'right']

/**
 * "top10_restH" means 10 at the top and the standard margin at every other side. Sides that the name leaves out are not
 * set.
 */
function insetOf(name: InsetName): Inset {
  const inset: Inset = {}
  // Words apply from left to right, and `rest` fills only what earlier words left open, so it has
  // to come last: `top8_rest15` gives 8 at the top and 15 at the other three sides.
  for (const word of name.split('_')) {
    // `top10` splits into `top` and `10`, and `restH` into `rest` and `H`, which stands for
    // `dimensions.h`, 12.
    const [, side = '', amount = ''] = /^([a-z]+)(\d+|H)$/.exec(word) ?? []
    const value = amount === 'H' ? dimensions.h : Number(amount)
    for (const each of sidesOf(side, inset)) inset[each] = value
  }
  return inset
}

function sidesOf(word: string, taken: Inset): Side[] {
  if (word === 'all') return SIDES
  // A side counts as taken once its key exists, whatever its number.
  if (word === 'rest') return SIDES.filter((side) => !(side in taken))
  if (word === 'v') return ['top', 'bottom']
  if (word === 'h') return ['left', 'right']
  // What remains is the name of a side and serves directly as the key.
  return [word as Side]
}

export const insets = lateTable(insetOf)
