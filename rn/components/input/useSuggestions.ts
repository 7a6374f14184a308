import { useEffect, useRef, useState } from 'react'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { useDebounceFn } from '@/core/util/useDebounceFn'
import { useEffectEvent } from '@/core/util/useEffectEvent'

interface Found<Item> {
  list: readonly Item[]
  status: LoadStatus
  /** What was typed when they were asked for. */
  for?: string
}

/**
 * What is typed, and what the server finds for it. It is asked once the typing pauses, and only its answer to the latest
 * text counts; until then, and when it fails, the last list stays.
 */
export function useSuggestions<Item>(find: (text: string) => Promise<readonly Item[]>, first = '') {
  const [text, setText] = useState(first)
  const [found, setFound] = useState<Found<Item>>({ list: [], status: 'loading' })
  const latest = useRef(first)

  const search = useEffectEvent(async (text: string) => {
    latest.current = text
    const answer = (next: Partial<Found<Item>>) => latest.current === text && setFound(found => ({ ...found, ...next }))
    answer({ status: 'loading' })
    try {
      answer({ list: await find(text), status: 'success', for: text })
    } catch {
      answer({ status: 'error' })
    }
  })
  const pause = useDebounceFn(search)
  useEffect(() => void search(latest.current), [])

  return {
    text,
    ...found,
    /** Whether the list belongs to what stands there now. */
    isCurrent: found.status === 'success' && found.for === text,
    type(next: string) {
      setText(next)
      if (next) return pause.run(next)
      pause.cancel()
      void search('')
    },
    retry: () => void search(text),
  }
}
