import { type Area, ok } from '../area'

/** What leaders see of their people. */
export const area: Area = {
  rest: {
    '/lcsDataBoard/checkLoginPermission': ({ advisor }) => ok({ type: advisor.dashboards }),
  },
}
