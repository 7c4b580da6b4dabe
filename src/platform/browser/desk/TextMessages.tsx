import { useServerList } from './useServerList'

type Message = { id: number; phone: string; text: string; time: number }

/** The codes that the servers have sent by text message or call. Hidden until there is one. */
export function TextMessages() {
  const messages = useServerList<Message>('/__host/messages', 2000)
  if (messages.length === 0) return null
  return (
    <section>
      <h2>Text messages</h2>
      <ul className="messages">
        {messages
          .slice(-3)
          .reverse()
          .map(({ id, phone, text }) => (
            <li key={id}>
              <small>{phone}</small>
              {text.split(/(\d{6})/).map((part) => (/^\d{6}$/.test(part) ? <b key={part}>{part}</b> : part))}
            </li>
          ))}
      </ul>
    </section>
  )
}
