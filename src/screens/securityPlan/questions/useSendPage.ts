import { useLayoutEffect, useRef } from 'react'
import { act } from '@/core/act'

/**
 * Sends a page's answers and leads on from it. Whoever corrects them before the server has replied stays on the page,
 * and the next press sends what stands there then.
 */
export function useSendPage<Answers extends object>(answers: Answers) {
  const sent = JSON.stringify(answers)
  const latest = useRef(sent)
  useLayoutEffect(() => {
    latest.current = sent
  }, [sent])
  return <Reply>(send: (answers: Answers) => Promise<Reply>, next: (reply: Reply) => void) =>
    act(
      '加载中...',
      () => send(answers),
      (reply) => latest.current === sent && next(reply),
      { about: sent },
    )
}
