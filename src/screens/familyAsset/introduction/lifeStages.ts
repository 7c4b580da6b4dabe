type LifeStage = {
  minAge: number
  maxAge: number
  /** The stage's width in the picture of the stages. */
  points: number
  title: string
  description: string
}

const LIFE_STAGES: LifeStage[] = [
  {
    minAge: 18,
    maxAge: 35,
    points: 223,
    title: '财富起步期',
    description: '早期储蓄阶段，收入水平处于快速上升期；可承受较高风险，追求财富快速增长',
  },
  {
    minAge: 35,
    maxAge: 50,
    points: 404,
    title: '财富积累期',
    description: '收入水平稳定增长，家庭开支需求增加；可承受一定风险，追求财富稳健增长',
  },
  {
    minAge: 50,
    maxAge: 65,
    points: 374,
    title: '财富稳定期',
    description: '收入水平、家庭开支逐步趋向平稳；可承受较低风险，追求财富保值',
  },
  {
    minAge: 65,
    maxAge: 100,
    points: 263,
    title: '退休期',
    description: '个人资产及养老金收入维持生活水平；需注意财富安全及资产流动性',
  },
]
const allPoints = LIFE_STAGES.reduce((sum, { points }) => sum + points, 0)

export type StageMark = Pick<LifeStage, 'title' | 'description'> & { /** From the picture's left edge. */ left: number }

/** The position of an age in a picture of that width; null for an age outside the stages. */
export function calculateSideResult(width: number, age: number | null | undefined): StageMark | null {
  if (!age) return null
  let passed = 0
  for (const { minAge, maxAge, points, title, description } of LIFE_STAGES) {
    if (age >= minAge && age <= maxAge) {
      const within = ((age - minAge) / (maxAge - minAge)) * points
      return { left: ((passed + within) / allPoints) * width, title, description }
    }
    passed += points
  }
  return null
}
