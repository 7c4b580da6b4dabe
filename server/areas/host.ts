import { type Area, anyone } from '../area'
import { allAdvisors } from '../data/advisors'
import { sentMessages } from '../data/codes'

/** Things that a phone's host application knows and a page in a browser doesn't. */
export const area: Area = {
  paths: {
    /** The id of the session cookie, which scripts can't read in a browser. With DELETE, ends the session. */
    '/__host/session': anyone(({ method, session }) => {
      if (method === 'DELETE') session.end()
      return { sid: method === 'DELETE' ? null : session.id }
    }),
    /** The text messages and calls to the phone. */
    '/__host/messages': anyone(() => sentMessages()),
    /** The accounts for signing in, shown beside the phone. */
    '/__host/accounts': anyone(() =>
      allAdvisors().map(({ phone, password, name, note }) => ({ phone, password, name, note })),
    ),

    /** The messages about maintenance; there is none. */
    '/check-custom': anyone(() => ({ tipMessage: '', blockMessage: '' })),
  },
}
