import { type Area, ok } from '../area'

/** The exam that comes before the right to offer private funds. */
export const area: Area = {
  rest: {
    '/wd/WdSimuWhiteListTestController/getTestState': () => ok({ state: '10' }),
  },
}
