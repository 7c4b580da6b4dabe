import { type Area, ok } from '../area'
import { showCatalogue } from '../data/certificates'

/** Certificates that advisors put on file. */
export const area: Area = {
  rest: {
    '/wd/TPlannerCredentialsTreeController/getTree': ({ advisor }) => ok(showCatalogue(advisor)),
  },
}
