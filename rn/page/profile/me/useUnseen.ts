import { useState } from 'react'

/**
 * A count of the server's: 0 once the member has followed it, until another one comes. `told` is what the server said
 * last, for a count that outlives its 0.
 */
export function useUnseen(count = 0, told = count) {
  const [last, setLast] = useState({ told, isSeen: false })
  if (last.told !== told) setLast({ told, isSeen: last.isSeen && !told })
  return [last.isSeen ? 0 : count, () => setLast({ told, isSeen: true })] as const
}
