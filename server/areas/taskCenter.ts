/*
 * Counts and lists the tasks of an advisor and claims their points, with the data module doing the
 * work.
 */
import { type Area, ok } from '../area'
import { claimPoints, tasksOf } from '../data/tasks'

/** Tasks that earn points. */
export const area: Area = {
  rest: {
    '/wd/taskCenter/getTaskCount': ({ advisor }) => {
      const { takeEffectTaskList, creditSum } = tasksOf(advisor)
      // The count comes from the same list that getTakeEffectTask returns.
      return ok({ taskCount: takeEffectTaskList.length, creditSum })
    },
    '/wd/taskCenter/getTakeEffectTask': ({ advisor }) => ok(tasksOf(advisor)),
    '/wd/taskCenter/addBounty': ({ advisor }) => {
      claimPoints(advisor)
      return ok()
    },
  },
}
