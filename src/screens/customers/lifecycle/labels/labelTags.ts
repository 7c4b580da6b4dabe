import type { CustomerLabel, SensorsStrategy } from '@/core/requests/lifecycle'

export type LabelOption = { id: string; name: string; desc: string }
export type LabelTagGroup = { label: string; options: LabelOption[] }

/** The labels under their groups, both in the order in which they first come. Labels without a group are left out. */
export function generateTags(labels: readonly CustomerLabel[]): LabelTagGroup[] {
  const groups = new Map<string, LabelOption[]>()
  for (const { options1, id, customerName, customerDesc } of labels) {
    if (!options1) continue
    const options = groups.get(options1) ?? []
    groups.set(options1, [...options, { id, name: customerName, desc: customerDesc }])
  }
  return [...groups].map(([label, options]) => ({ label, options }))
}

export const strategiesOf = (labels: readonly CustomerLabel[]): SensorsStrategy[] =>
  labels.flatMap(({ sensorsStrategyList }) => sensorsStrategyList)

/** The strategies after one of them was shared once more. */
export function shared(strategies: readonly SensorsStrategy[], { id, customerLabelId }: SensorsStrategy) {
  return strategies.map((strategy) =>
    strategy.id === id && strategy.customerLabelId === customerLabelId
      ? { ...strategy, showShareNum: strategy.showShareNum + 1 }
      : strategy,
  )
}
