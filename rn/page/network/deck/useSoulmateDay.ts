/*
 * Holds the state of one day: the card in front, its place, the whisper sheet and the popup. An
 * action is sent first, and only if it is not refused does the day move on, either to the next
 * card from the server or to its end. Whether the last action was a match travels along, because a
 * match popup must not be replaced by the one for the end of the day.
 */
import { useEffect, useState } from 'react'
import { useSending } from '@/core/form/useSending'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { toast } from '@/core/message/toast'
import { usePageContext } from '@/core/page/PageContext'
import { err_to_msg } from '@/core/request/RequestError'
import { pingEvent } from '@/core/tracking/ping'
import { useDeliberateTap } from '@/core/util/useDeliberateTap'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import {
  exposureUser,
  expressIntention,
  getSoulmateCard,
  type Scene,
  type Soulmate,
  type SoulmateDay,
} from '@/page/network/deck/soulmates'
import { useLatePopup } from '@/page/network/deck/useLatePopup'

export const colleagues = 'circle_of_colleagues'

interface Shown {
  /** How many cards have gone. */
  place: number
  /** "empty" once the day is over. */
  status: LoadStatus
  card?: Soulmate
  errorMsg?: string
  /** The card before was a match. */
  isAfterMatch?: boolean
}

export interface Match {
  card: Soulmate
  mid?: number | string
}

/**
 * Card 5 of 5 is the last, 4 of 5 is not. Without a total the answer is no, and the day ends when
 * the server sends no further card.
 */
const isLast = ({ today_total_card, today_switch_number }: Soulmate) =>
  today_total_card !== undefined && today_total_card === today_switch_number

/** Goes through the people of a day, one by one. */
export function useSoulmateDay(first: SoulmateDay, { from_scene, top_uid }: Scene) {
  const page = usePageContext()
  const { rec_uid_list = [], first_card, my_card } = first
  // An empty list means an empty day, even if a first card came with it.
  const [shown, show] = useState<Shown>(() =>
    rec_uid_list.length > 0 && first_card
      ? { place: 0, status: 'success', card: first_card }
      : { place: 0, status: 'empty' },
  )
  const [mine, setMine] = useState(my_card)
  const [isWhispering, setWhispering] = useState(false)
  const popup = useLatePopup<Match | 'end'>()
  const { place, card, isAfterMatch } = shown

  const track = (event: string, fields?: object) => pingEvent(page, event, { from_scene, ...fields })
  const begin = useEffectEvent(() => {
    track('profile.like.show', { uid2: first_card?.uid })
    // Somebody asked for through `top_uid` is not reported as shown.
    if (first_card && !top_uid) exposureUser({ uid: my_card?.uid, uid2: first_card.uid })
    if (card) return
    track('profile.view_all.show')
    popup.openAfter(200, 'end')
  })
  useEffect(() => begin(), [])

  const endDay = (isAfterMatch: boolean) => {
    track('profile.view_all.show')
    show(({ place }) => ({ place, status: 'empty' }))
    // The match popup is already on its way after 100 ms. A second one at 200 ms would overwrite
    // its content.
    if (isAfterMatch) return
    track('profile.share_more_view.show')
    popup.openAfter(200, 'end')
  }

  const load = async (place: number, isAfterMatch = false) => {
    show({ place, status: 'loading' })
    try {
      // The whole list of the day is sent each time, and the place is not: the server picks the
      // next card.
      const next = await getSoulmateCard({ uids: rec_uid_list.join(','), from_scene, top_uid })
      const { first_card: card, my_card: own = mine } = next
      if (!card) return endDay(isAfterMatch)
      show({ place, status: 'success', card })
      setMine(own)
      exposureUser({ uid: own?.uid, uid2: card.uid })
      track('profile.like.show', { uid2: card.uid })
    } catch (error) {
      // `place` is already that of the card that failed, so a retry uses it unchanged. If moving
      // from 2 to 3 fails, it asks for 3 again.
      show({ place, status: 'error', errorMsg: err_to_msg(error), isAfterMatch })
    }
  }

  const { isSending, send } = useSending(async (action: string, whisper?: string) => {
    if (!card) return
    const { status, toast_msg, same_action, mid } = await expressIntention({
      to_uid: card.uid,
      action,
      from_scene: colleagues,
      whisper,
    })
    if (toast_msg) toast(toast_msg)
    // Refused: the card stays, and so does the sheet with the whisper.
    if (status === 0) return

    const isMatch = Boolean(same_action) && action === 'like'
    if (isMatch) popup.openAfter(100, { card, mid })
    if (isLast(card)) endDay(isMatch)
    else await load(place + 1, isMatch)
    // Also reached when the next card failed to load, since `load` turns that error into a status
    // and does not throw.
    setWhispering(false)
  })

  return {
    ...shown,
    mine,
    isSending,
    isWhispering,
    setWhispering,
    popup,
    // The second tap of a double tap must not reach the next person.
    act: useDeliberateTap(card?.uid, (action: string) => send(action)),
    whisper: (words: string) => send('whisper', words),
    retry: () => load(place, isAfterMatch),
  }
}
