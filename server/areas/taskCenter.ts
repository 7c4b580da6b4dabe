import { type Area, ok } from '../area'
import { tasksOf } from '../data/tasks'

/** Tasks that earn points, and the week's report on what was sold. */
export const area: Area = {
  rest: {
    '/wd/taskCenter/getTaskCount': ({ advisor }) => {
      const { takeEffectTaskList, creditSum } = tasksOf(advisor)
      return ok({ taskCount: takeEffectTaskList.length, creditSum })
    },
    '/wd/taskCenter/getTakeEffectTask': ({ advisor }) => ok(tasksOf(advisor)),
    '/wd/taskCenter/addBounty': () => ok(),
    '/wd/prodCapacityReport/queryProdCapacityBanner': () => ok({ tagWeek: '稳健', newFlag: true }),
  },
}
