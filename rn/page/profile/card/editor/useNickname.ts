import { useRef } from 'react'
import type { BusinessCard } from '@/page/person/card/complete_business_card'
import { editUserName, getUserNameInfo } from '@/page/person/settings/privacyApi'
import { useCardRoute } from '@/page/profile/card/editor/cardRoute'

/**
 * With a protected name others see a nickname in its place. One that the member has chosen stays: strangers would read his true
 * name. Only where there was none, or the old name, the new name follows.
 */
export function useNickname() {
  // Not every opener knows it.
  const isProtected = useCardRoute().profile_privacy_protect === 1
  /** The name before, while the nickname has not followed yet: the next save tries again. */
  const left = useRef<string>(undefined)
  return async ({ realname = '' }: BusinessCard, loaded: BusinessCard) => {
    left.current ??= loaded.realname
    const before = left.current
    if (realname !== before) {
      const { mask_realname = Number(isProtected), profile_nickname } = await getUserNameInfo()
      if ((isProtected || mask_realname === 1) && (!profile_nickname || profile_nickname === before)) {
        await editUserName({ mask_realname, profile_nickname: realname })
      }
    }
    left.current = undefined
  }
}
