import { type Area, anyone } from '../area'
import { allAdvisors } from '../data/advisors'
import { sentMessages } from '../data/codes'

/** What the phone knows and a page in a browser doesn't. */
export const area: Area = {
  paths: {
    /** The session cookie, which a browser hides from scripts. Asked with DELETE, it empties the cookie jar. */
    '/__host/session': anyone(({ method, session }) => {
      if (method === 'DELETE') session.end()
      return { sid: method === 'DELETE' ? null : session.id }
    }),
    /** The text messages and calls that arrived at the phone. */
    '/__host/messages': anyone(() => sentMessages()),
    /** Who can sign in here, for the page beside the phone. */
    '/__host/accounts': anyone(() =>
      allAdvisors().map(({ phone, password, name, note }) => ({ phone, password, name, note })),
    ),

    /** Whether the servers are being maintained. */
    '/check-custom': anyone(() => ({ tipMessage: '', blockMessage: '' })),
  },
}
