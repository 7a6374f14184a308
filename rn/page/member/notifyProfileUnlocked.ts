/*
 * Carries the news of an unlocked profile between screens through one script event, with sending
 * and hearing both going through profileUnlocked.
 */
import { scriptEventOf } from '@/core/events/scriptEventOf'

export const PROFILE_UNLOCKED_EVENT = 'SEARCH_PROFILE_UNLOCKED'

export const PROFILE_UNLOCK_SOURCES = {
  SEARCH_LIST_CONTACT: 'search_list_contact',
  SEARCH_RESULT_CONTACT: 'search_result_contact',
} as const

interface Unlocked {
  id?: number | string
  source?: string
  trackable_token?: string
}

export const profileUnlocked = scriptEventOf<Unlocked>(PROFILE_UNLOCKED_EVENT)

/** Tells whoever else shows the same person. */
export function notifyProfileUnlocked({ id, source, trackable_token }: Unlocked) {
  // Without an id or a source nothing is sent, and an id of 0 or an empty source counts as
  // missing.
  if (id && source) profileUnlocked.send({ id, source, trackable_token })
}
