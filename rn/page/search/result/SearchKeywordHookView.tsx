import { useEffect } from 'react'
import { useEffectEvent } from '@/core/util/useEffectEvent'

interface Props {
  /** What is searched for now. */
  ptype: string
  currentKeyword: string
  callback: (keyword: string) => void
}

/** Tells of each new keyword, once. */
function useSearchKeyword(ptype: string, keyword: string, callback: (keyword: string) => void) {
  const tell = useEffectEvent(callback)
  // biome-ignore lint/correctness/useExhaustiveDependencies: another type is another search
  useEffect(() => {
    if (keyword) tell(keyword)
  }, [ptype, keyword])
}

/** The same for class components. It draws nothing. */
export function SearchKeywordHookView({ ptype, currentKeyword, callback }: Props) {
  useSearchKeyword(ptype, currentKeyword, callback)
  return null
}
