import { isPlainObject, mapValues } from 'es-toolkit'
import { useMemo } from 'react'

/** The styles of a component's parts by their names, or one style. */
type Sheet = Record<string, unknown>

/** A component's styles with its caller's over them, entry by entry. */
export function useMergeStyles<Own extends Sheet, Given extends Sheet>(own?: Own, given?: Given) {
  return useMemo(() => {
    const changed = mapValues((given ?? {}) as Sheet, (style, name) => {
      const before = own?.[name]
      return isPlainObject(before) && isPlainObject(style) ? { ...before, ...style } : style
    })
    return { ...own, ...changed } as Own & Given
  }, [own, given])
}
