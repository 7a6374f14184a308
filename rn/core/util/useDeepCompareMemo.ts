import { isEqual } from 'es-toolkit'
import { useRef } from 'react'

/** As `useMemo`, for dependencies that are made anew each time: only another content counts. */
export function useDeepCompareMemo<Value>(factory: () => Value, dependencies: unknown) {
  const last = useRef<{ dependencies: unknown; value: Value }>(undefined)
  if (!last.current || !isEqual(last.current.dependencies, dependencies)) {
    last.current = { dependencies, value: factory() }
  }
  return last.current.value
}
