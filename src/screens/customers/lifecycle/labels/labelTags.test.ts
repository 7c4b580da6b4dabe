/*
 * Checks how labels are gathered into groups, including their order and the dropping of labels
 * without a group.
 */
import type { CustomerLabel } from '@/core/requests/lifecycle'
import { generateTags } from './labelTags'

/**
 * Name and description are built from the id, so the expected options show which label they came
 * from.
 */
const label = (id: string, options1: string): CustomerLabel => ({
  id,
  options1,
  customerName: `名${id}`,
  customerDesc: `述${id}`,
  sensorsStrategyList: [],
})

test('labels stand under their groups in the order in which they come', () => {
  // Label 4 joins label 1 although label 2 stands between them, and label 3 has no group and
  // disappears.
  const labels = [label('1', '新手期'), label('2', '成长期'), label('3', ''), label('4', '新手期')]
  expect(generateTags(labels)).toEqual([
    {
      label: '新手期',
      options: [
        { id: '1', name: '名1', desc: '述1' },
        { id: '4', name: '名4', desc: '述4' },
      ],
    },
    { label: '成长期', options: [{ id: '2', name: '名2', desc: '述2' }] },
  ])
})
