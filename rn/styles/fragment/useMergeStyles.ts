import { mapValues } from 'es-toolkit'
import { useMemo } from 'react'

type Sheet = Record<string, object>

/** A component's styles with its caller's over them, entry by entry. */
export function useMergeStyles<Own extends Sheet, Given extends Sheet>(own?: Own, given?: Given) {
  return useMemo(() => {
    const changed = mapValues((given ?? {}) as Sheet, (style, name) => ({ ...own?.[name], ...style }))
    return { ...own, ...changed } as Own & Given
  }, [own, given])
}
