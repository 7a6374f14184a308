/*
 * Builds a new list from the reply to an unlock and leaves the given list and cards unchanged. A
 * card that the reply does not touch is returned as the same object.
 */
import type { HighTalentUnlock } from '@/page/member/unlockHighTalentFactory'
import { idOfKeyPerson, type KPUserCard } from '@/page/network/keyPerson/KPUserCard'

/** Somebody was opened: the list shows him, and on all cards how many unlocks are left. */
export function applyUnlockResult(list: readonly KPUserCard[], card: KPUserCard, unlock: HighTalentUnlock) {
  const { id, left_num, unlock_name, trackable_token } = unlock
  // The id of the reply wins over the pressed card, and an id of 0 or '' falls back to it.
  const opened = Number(id || idOfKeyPerson(card))
  // Tested by type, because 0 left is a real count that a truthiness test would drop.
  const isCounted = typeof left_num === 'string' || typeof left_num === 'number'

  return list.map(one => {
    const isOpened = idOfKeyPerson(one) === opened
    const equity = one.lock_resource?.high_talent_equity
    if (!isOpened && !(isCounted && equity)) return one
    return {
      ...one,
      ...(isOpened && {
        name: unlock_name || one.name,
        trackable_token: trackable_token || one.trackable_token,
        lock_info: { ...one.lock_info, resource_lock: 0 },
      }),
      ...(isCounted &&
        equity && { lock_resource: { ...one.lock_resource, high_talent_equity: { ...equity, left_num } } }),
    }
  })
}
