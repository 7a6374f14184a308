import { debounce } from 'es-toolkit'
import { useEffect, useRef, useState } from 'react'

type Options = Parameters<typeof debounce>[2] & { wait?: number }

/** Runs the latest function once its calls have paused. What still waits ends with the component. */
export function useDebounceFn<Args extends unknown[]>(
  fn: (...args: Args) => unknown,
  { wait = 300, ...options }: Options = {},
) {
  const latest = useRef(fn)
  latest.current = fn
  const [run] = useState(() => debounce((...args: Args) => void latest.current(...args), wait, options))

  useEffect(() => run.cancel, [run])
  return { run, cancel: run.cancel }
}
