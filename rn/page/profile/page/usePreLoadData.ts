import { useEffect, useState } from 'react'
import { type PageContextValue, usePageContext } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import { getCache } from '@/core/storage/hostStorage'
import { readUInfo } from '@/page/person/data/UInfo'
import { profileCopyKey } from '@/page/profile/edit/save/saveUserSaveToNativeCache'
import type { PreLoadData } from '@/page/profile/header/PreLoadData'
import { contactCardData } from '@/page/record/person/ContactCardData'

/** Openers hand over a card or the member's own record. Without a name it says nothing. */
function handedOver({ req }: PageContextValue): PreLoadData | undefined {
  const { uinfo } = (req.data ?? {}) as { uinfo?: unknown }
  const [card, user] = [contactCardData(uinfo), readUInfo(uinfo)]
  const name = card?.name || user?.realname
  return name ? { card: { ...card, name }, uinfo: user } : undefined
}

const copy = record({ data: record({ card: contactCardData, uinfo: readUInfo }) })

/** Of the last answer only what is true for every viewer: another account may have asked for it. */
async function lastShown(page: PageContextValue): Promise<PreLoadData | undefined> {
  const { card, uinfo } = copy(await getCache(profileCopyKey(page)))?.data ?? {}
  return card?.name ? { card: { ...card, dist: undefined, cmf: undefined }, uinfo } : undefined
}

/** Something to show at once: what the opener knew, else what the profile showed the last time. */
export function usePreLoadData() {
  const page = usePageContext()
  const [known, setKnown] = useState(() => handedOver(page))
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the page opens
  useEffect(() => {
    if (!known) lastShown(page).then(last => last && setKnown(last))
  }, [])
  return known
}
