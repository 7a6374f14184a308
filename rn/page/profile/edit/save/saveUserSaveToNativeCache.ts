/*
 * Hands a profile to the host: the whole copy goes into its cache, under a key made from the page
 * and the viewed member, and the card goes into its store. The cache is written first, so the
 * cached card is still without the line1 and career set below.
 */
import { toJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'
import { getCareer } from '@/core/member/getCareer'
import type { PageContextValue } from '@/core/page/PageContext'
import { getUIDInfoFromContext } from '@/page/person/data/viewedMember'

interface ProfileCopy {
  uinfo?: { state?: unknown }
  card?: { company?: string; position?: string; line1?: string; career?: string }
}

type Page = Pick<PageContextValue, 'req' | 'auth_info'>

export const profileCopyKey = (page: Page) => `${page.req.component}_key6_${getUIDInfoFromContext(page).dstu}`

/** Keeps what a profile shows for its next opening, and gives the host the member's card. */
export function saveUserSaveToNativeCache(data: ProfileCopy, context?: Page) {
  // Number() takes 0 and '0' alike, while a missing state gives NaN, so that copy is kept.
  const isGone = Number(data.uinfo?.state) === 0
  if (context) KeltoNative.putCache?.(profileCopyKey(context), isGone ? '' : toJson({ data }))
  const { card } = data
  if (!card || !KeltoNative.store_contactcard) return
  card.line1 = getCareer(card)
  card.career = card.line1
  KeltoNative.store_contactcard(toJson(card))
}
