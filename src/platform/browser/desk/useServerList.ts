import { useEffect, useState } from 'react'

/** A list from the stand-in server. While the page is visible, it is loaded again every `every` milliseconds. */
export function useServerList<Row>(path: string, every?: number): Row[] {
  const [rows, setRows] = useState<Row[]>([])
  useEffect(() => {
    const load = async () => {
      if (document.hidden) return
      const reply = await fetch(path).catch(() => null) // the server is restarting
      if (reply?.ok) setRows(await reply.json())
    }
    void load()
    const timer = every && setInterval(load, every)
    return () => clearInterval(timer)
  }, [path, every])
  return rows
}
