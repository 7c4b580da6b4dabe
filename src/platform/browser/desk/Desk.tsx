import './desk.css'
import { useState } from 'react'
import type { Phone } from '../phone'
import { HandedOutList } from './HandedOutList'
import { PhoneButtons } from './PhoneButtons'
import { PhoneFrame } from './PhoneFrame'
import { SampleAccounts } from './SampleAccounts'
import { TextMessages } from './TextMessages'

/**
 * The page in a wide window: the app in a drawn phone, and beside it a panel with everything that the app handed to the
 * phone.
 */
export function Desk() {
  const [phone, setPhone] = useState<Phone | null>(null)
  window.connectPhone = setPhone
  return (
    <div className="desk">
      <PhoneFrame phone={phone} />
      <div className="panel">
        <header>
          <h1>Orvela</h1>
          <p>The app runs on the left. Its servers and its phone are played on this machine.</p>
        </header>
        <SampleAccounts />
        <TextMessages />
        {phone && <PhoneButtons phone={phone} />}
        {phone && <HandedOutList phone={phone} />}
      </div>
    </div>
  )
}
