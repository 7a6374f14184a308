import { reportCaughtError } from '@/core/tracking/reportCaughtError'

/** What the engine throws by itself. A request that fails so has got words for the member. */
export const isSlip = (error: unknown) =>
  (error instanceof TypeError || error instanceof ReferenceError || error instanceof RangeError) && !('msg' in error)

/**
 * A slip in the code says nothing about the request, which the server may have agreed to: it is reported, and fails a
 * test. Answers whether the failure was one.
 */
export function reportSlip(error: unknown) {
  if (!isSlip(error)) return false
  console.error(error)
  reportCaughtError('action', error)
  return true
}
