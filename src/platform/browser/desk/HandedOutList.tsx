import { useState, useSyncExternalStore } from 'react'
import type { HandedOut } from '../handedOut'
import type { Phone } from '../phone'

const isCount = ({ kind }: HandedOut) => kind.startsWith('analytics.') || kind === 'haptic'

/** The shares, saved pictures, links and analytics events that the app handed to the phone, newest first. */
export function HandedOutList({ phone }: { phone: Phone }) {
  const records = useSyncExternalStore(phone.watchHandedOut, phone.readHandedOut)
  const [withCounts, setWithCounts] = useState(false)
  const shown = records.filter((record) => withCounts || !isCount(record)).toReversed()
  return (
    <section>
      <h2>
        Handed to the phone
        <label>
          <input type="checkbox" checked={withCounts} onChange={() => setWithCounts(!withCounts)} />
          with analytics
        </label>
      </h2>
      {shown.length === 0 && <p className="quiet">Shares, saved pictures and opened links appear here.</p>}
      <ul className="records">
        {shown.map(({ id, time, kind, data }) => (
          <li key={id}>
            <details>
              <summary>
                <b>{kind}</b>
                <span>{summaryOf(data)}</span>
                <time>{new Date(time).toLocaleTimeString('zh-CN')}</time>
              </summary>
              <pre>{typeof data === 'string' ? data : JSON.stringify(data, null, 2)}</pre>
            </details>
          </li>
        ))}
      </ul>
    </section>
  )
}

/** The first text in the data. */
function summaryOf(data: unknown): string {
  if (typeof data !== 'object' || data === null) return String(data ?? '')
  return String(Object.values(data).find((value) => typeof value === 'string' && value) ?? '')
}
