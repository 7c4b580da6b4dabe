import { type Advisor, allAdvisors } from './advisors'
import { createPerson } from './people'
import { dice } from './random'

/** An advisor who appears in rankings, teams and dashboards but has no account here. */
export type Colleague = { id: string; name: string; phone: string; city: string; team: string; studio: string }

export const cities = ['杭州', '苏州', '成都', '武汉', '厦门', '青岛', '长沙', '西安']
const studios = ['青禾', '远山', '澄海', '云帆', '知行', '明德', '拾光', '木棉'].map((name) => `${name}财富工作室`)

const others = Array.from({ length: 320 }, (_, index): Colleague => {
  const id = String(110001 + index)
  const chance = dice(`colleague ${id}`)
  const city = chance.pick(cities)
  const { name, phone } = createPerson(chance, Number(id))
  return { id, name, phone, city, team: `${city}${chance.pick('一二三四'.split(''))}组`, studio: chance.pick(studios) }
})

/** All advisors of the company. Those who can sign in come first. */
export const colleagues = (): (Colleague | Advisor)[] => [
  ...allAdvisors().filter(({ isAdvisor }) => isAdvisor),
  ...others,
]
