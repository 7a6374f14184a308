/*
 * Sends a write as if it were a read: rendering the hook with flags and auth_info is what sends
 * it. The path is also the cache key, so components that name the same flags and options share one
 * entry.
 */
import type { PageContextValue } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import { appendParams } from '@/core/util/urls'
import { useProfileRequest } from '@/page/person/data/useProfileRequest'

interface TimeFlags {
  flagOrFlags: string | readonly string[]
  context?: Partial<PageContextValue>
  options?: { expire?: number; customValue?: unknown }
}

/**
 * No field of the reply is used.
 */
const anything = record({})

/** Tells the server that the member has seen what the flags stand for. */
export function useFetchSetShowedVirtualCallTip(
  { flagOrFlags, context, options: { expire, customValue } = {} }: TimeFlags,
  enabled = true,
) {
  // Takes one flag or several and drops empty ones: 'a' gives ['a'], and ['a', '', 'b'] is sent as
  // 'a,b'.
  const flags = [flagOrFlags].flat().filter(Boolean)
  const auth_info = context?.auth_info
  // With no flags left, or without auth_info, nothing is sent.
  const isAsked = enabled && flags.length > 0 && auth_info
  return useProfileRequest(
    isAsked && appendParams('sdk/jobs/updateTimeFlags', { ...auth_info, flags: flags.join(','), expire, customValue }),
    anything,
  )
}
