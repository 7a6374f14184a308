import { useDebounceFn } from '@/core/util/useDebounceFn'

/** Of taps that follow each other quickly, the first one counts. The handler that it gives stays the same. */
export const useTapOnce = <Args extends unknown[]>(onTap: (...args: Args) => unknown) =>
  useDebounceFn(onTap, { wait: 250, edges: ['leading'] }).run
