import { attemptCall } from '@/core/host/guardHost'

/**
 * Calls the method, and says whether the host has it and did not fail. Where older hosts know another way:
 * `hostDid(newest, …) || hostDid(older, …)`.
 */
export const hostDid = <Args extends unknown[]>(method: ((...args: Args) => void) | undefined, ...args: Args) =>
  attemptCall(method, args) !== false
