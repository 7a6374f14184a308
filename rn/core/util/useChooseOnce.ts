import { useRef } from 'react'
import { useDebounceFn } from '@/core/util/useDebounceFn'

/** Of taps on one choice that follow each other quickly, the first one counts. A tap on another choice always does. */
export function useChooseOnce<Choice>(onChoose: (choice: Choice) => unknown) {
  const latest = useRef<{ choice: Choice }>(undefined)
  const { run: forget } = useDebounceFn(() => (latest.current = undefined), { wait: 250 })
  return (choice: Choice) => {
    const isSame = latest.current?.choice === choice
    latest.current = { choice }
    forget()
    if (!isSame) onChoose(choice)
  }
}
