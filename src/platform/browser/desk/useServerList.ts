import { useEffect, useState } from 'react'

/** A list that the stand-in server keeps, asked for again every so many milliseconds while the page is shown. */
export function useServerList<Row>(path: string, every?: number): Row[] {
  const [rows, setRows] = useState<Row[]>([])
  useEffect(() => {
    const load = async () => {
      if (document.hidden) return
      const reply = await fetch(path).catch(() => null) // the server is being restarted
      if (reply?.ok) setRows(await reply.json())
    }
    void load()
    const timer = every && setInterval(load, every)
    return () => clearInterval(timer)
  }, [path, every])
  return rows
}
