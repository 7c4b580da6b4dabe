/*
 * Keeps which group and which label in it are chosen, and derives everything else from the labels
 * and strategies on each render. Only the two positions are state, so new labels are looked up at
 * the same positions.
 */
import { useState } from 'react'
import type { CustomerLabel, SensorsStrategy } from '@/core/requests/lifecycle'
import { generateTags } from './labelTags'

export type LabelChoice = ReturnType<typeof useLabelChoice>

/** The chosen group of labels, and the chosen label in it. */
export function useLabelChoice(labels: readonly CustomerLabel[], strategies: readonly SensorsStrategy[]) {
  // Both positions live in one state, so choosing a group also returns to its first tab in a
  // single update.
  const [{ groupIndex, tabIndex }, choose] = useState({ groupIndex: 0, tabIndex: 0 })
  const groups = generateTags(labels)
  // Undefined when there are no labels; option is then undefined too.
  const group = groups[groupIndex]
  const option = group?.options[tabIndex]
  const labelId = option?.id ?? ''
  return {
    groups,
    groupIndex,
    tabIndex,
    group,
    option,
    labelId,
    hasStrategies: strategies.some(({ customerLabelId }) => customerLabelId === labelId),
    chooseGroup: (index: number) => choose({ groupIndex: index, tabIndex: 0 }),
    chooseTab: (index: number) => choose({ groupIndex, tabIndex: index }),
  }
}
