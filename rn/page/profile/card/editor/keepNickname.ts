import type { BusinessCard } from '@/page/person/card/complete_business_card'
import { editUserName, getUserNameInfo } from '@/page/person/settings/privacyApi'

/**
 * Others see a nickname in the place of the name. One that the member has chosen stays: strangers would read his true
 * name. Only where there was none, or the old name, the new name follows.
 */
export async function keepNickname({ realname = '' }: BusinessCard, loaded: BusinessCard) {
  if (realname === loaded.realname) return
  const { mask_realname = 1, profile_nickname } = await getUserNameInfo()
  if (!profile_nickname || profile_nickname === loaded.realname) {
    await editUserName({ mask_realname, profile_nickname: realname })
  }
}
