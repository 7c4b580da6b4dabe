import { useState } from 'react'

export function useCollapse(initial: boolean) {
  const [collapse, setCollapse] = useState(initial)
  return { collapse, setCollapse, toggleCollapse: () => setCollapse((isFolded) => !isFolded) }
}
