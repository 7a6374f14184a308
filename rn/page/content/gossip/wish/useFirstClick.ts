import { useCallback, useEffect, useRef } from 'react'
import { usePageContext } from '@/core/page/PageContext'
import { getCacheData, setCacheData } from '@/core/storage/hostStorage'

const key = 'wish_score_used'

/** The first blessing that is given on this phone is worth more. */
export function useFirstClick() {
  const { react_id } = usePageContext()
  const mayBeFirst = useRef(true)

  const checkFirstClick = useCallback(async () => {
    if (mayBeFirst.current && (await getCacheData(key))) mayBeFirst.current = false
    // Another tap may have had it meanwhile.
    return mayBeFirst.current
  }, [])

  const markFirstClickUsed = useCallback(() => {
    mayBeFirst.current = false
    setCacheData(key, { used: true })
  }, [])

  // biome-ignore lint/correctness/useExhaustiveDependencies: another page may stand in the place of this one
  useEffect(() => void checkFirstClick(), [react_id, checkFirstClick])
  return { checkFirstClick, markFirstClickUsed }
}
