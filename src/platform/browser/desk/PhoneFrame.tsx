import { useState, useSyncExternalStore } from 'react'
import type { Phone } from '../phone'

const WIDTH = 390
const HEIGHT = 844
const ROOM = 72 // above and below the phone, bezel included

const watchWindow = (changed: () => void) => {
  window.addEventListener('resize', changed)
  return () => window.removeEventListener('resize', changed)
}
/** The scale that makes the phone a whole number of pixels wide. Otherwise a light line would show at its edge. */
const readScale = () => Math.floor(Math.min(1, (window.innerHeight - ROOM) / HEIGHT) * WIDTH) / WIDTH

/** The app runs in a frame, so that it measures the size of the phone and not of the page. */
export function PhoneFrame({ phone }: { phone: Phone | null }) {
  const scale = useSyncExternalStore(watchWindow, readScale)
  const [visit, setVisit] = useState(0)
  const [isClosed, setIsClosed] = useState(false)
  const start = () => {
    setVisit(visit + 1)
    setIsClosed(false)
  }
  return (
    <div className="phone" style={{ width: WIDTH * scale, height: HEIGHT * scale }}>
      <div className="screen" style={{ width: WIDTH, height: HEIGHT, transform: `scale(${scale})` }}>
        <iframe
          key={visit}
          title="Orvela"
          src={window.location.href}
          allow="clipboard-read; clipboard-write; fullscreen"
          // When the app ends its process, the frame shows an empty page.
          onLoad={(event) => setIsClosed(event.currentTarget.contentWindow?.location.href === 'about:blank')}
        />
        {phone && !isClosed && <StatusBar phone={phone} />}
        {isClosed && (
          <button type="button" className="closed" onClick={start}>
            The app has ended itself
            <b>Start it again</b>
          </button>
        )}
      </div>
    </div>
  )
}

function StatusBar({ phone }: { phone: Phone }) {
  const style = useSyncExternalStore(phone.watchStatusBar, phone.statusBarStyle)
  const time = useSyncExternalStore(watchMinutes, readTime)
  return (
    <div className={`statusBar ${style}`}>
      <time>{time}</time>
      <svg viewBox="0 0 64 14" width="64" height="14" aria-hidden="true">
        <path d="M1 10h2v3H1zm4-2h2v5H5zm4-3h2v8H9zm4-3h2v11h-2z" />
        <path d="M28.5 12.6 26 9.9a3.6 3.6 0 0 1 5 0zm-4-4.3a5.8 5.8 0 0 1 8 0l-1 1a4.4 4.4 0 0 0-6 0zm-2.3-2.4a9.1 9.1 0 0 1 12.6 0l-1 1.1a7.6 7.6 0 0 0-10.6 0z" />
        <path
          d="M42 2h17a2 2 0 0 1 2 2v6a2 2 0 0 1-2 2H42a2 2 0 0 1-2-2V4a2 2 0 0 1 2-2zm0 1.2a.8.8 0 0 0-.8.8v6c0 .4.4.8.8.8h17a.8.8 0 0 0 .8-.8V4a.8.8 0 0 0-.8-.8zM42.6 4.6h13v4.8h-13zM62 5.5v3a1.5 1.5 0 0 0 0-3z"
          fillRule="evenodd"
        />
      </svg>
    </div>
  )
}

const readTime = () => new Date().toLocaleTimeString('zh-CN', { hour: '2-digit', minute: '2-digit' })
const watchMinutes = (changed: () => void) => {
  const timer = setInterval(changed, 5000)
  return () => clearInterval(timer)
}
