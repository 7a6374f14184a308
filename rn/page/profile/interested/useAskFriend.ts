import { useState } from 'react'
import { AppConfig } from '@/core/config/AppConfig'
import { useBroadcast } from '@/core/events/useBroadcast'
import type { MyCard } from '@/core/member/MyCard'
import { usePageContext } from '@/core/page/PageContext'
import type { DialogPresenter } from '@/page/network/AddFriendOptions'
import { addFriendRequestSent } from '@/page/network/friendBroadcasts'
import { tryAddFriend } from '@/page/network/tryAddFriend'
import { type ContactCardData, isPerson } from '@/page/record/person/ContactCardData'

export interface Asking {
  card: ContactCardData
  /** The viewer has asked before the page was opened. */
  frMeWantHe?: unknown
  /** The list that shows the person. */
  from?: string
  dialog?: DialogPresenter
  mycard?: Partial<MyCard>
}

/** Asks a person of a list to become a friend, and knows when that was done, on whatever page. */
export function useAskFriend({ card, frMeWantHe, from, dialog, mycard }: Asking) {
  const { auth_info, react_id } = usePageContext()
  const [addFriendApplied, setApplied] = useState(false)
  useBroadcast(addFriendRequestSent, asked => {
    if (isPerson(card, asked)) setApplied(true)
  })

  const addFriend = (extra: object = {}) =>
    tryAddFriend(
      '',
      auth_info,
      AppConfig,
      auth_info.u,
      card.ktid ?? '',
      from ? `${from}_add` : 'contact_detail_interest_nofr',
      { ...extra, mycard },
      dialog,
    )
  /** Whoever is refused has been told. */
  const ask = () => addFriend({ react_id }).catch(() => {})
  return { isApplied: Boolean(frMeWantHe) || addFriendApplied, addFriend, ask }
}
