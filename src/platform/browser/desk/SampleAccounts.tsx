import { useState } from 'react'
import { useServerList } from './useServerList'

type Account = { phone: string; password: string; name: string; note: string }

/** The accounts for signing in. A press copies the phone number. */
export function SampleAccounts() {
  const accounts = useServerList<Account>('/__host/accounts')
  const [copied, setCopied] = useState('')
  const copy = async (phone: string) => {
    await navigator.clipboard.writeText(phone)
    setCopied(phone)
  }
  return (
    <section>
      <h2>
        Sign in <small>password {accounts[0]?.password}</small>
      </h2>
      <ul className="accounts">
        {accounts.map(({ phone, name, note }) => (
          <li key={phone}>
            <button type="button" onClick={() => copy(phone)} title="Copy the number">
              <code>{phone}</code>
              <span>{copied === phone ? 'copied' : `${name} ${note}`}</span>
            </button>
          </li>
        ))}
      </ul>
    </section>
  )
}
