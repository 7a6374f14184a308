import { useState } from 'react'

/** A count of the server's: 0 once the member has followed it, until another one comes. */
export function useUnseen(count = 0) {
  const [seen, setSeen] = useState<number>()
  if (seen !== undefined && seen !== count) setSeen(undefined)
  return [seen === count ? 0 : count, () => setSeen(count)] as const
}
