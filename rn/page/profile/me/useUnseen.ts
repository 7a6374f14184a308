import { useState } from 'react'

/** A count of the server's: 0 once the member has followed it, until another one comes. */
export function useUnseen(count = 0) {
  const [last, setLast] = useState({ count, isSeen: false })
  if (last.count !== count) setLast({ count, isSeen: last.isSeen && !count })
  return [last.isSeen ? 0 : count, () => setLast({ count, isSeen: true })] as const
}
