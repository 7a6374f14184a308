/*
 * Gives the parts of a visitor's card one shared value: the card's props, the viewer's auth info,
 * and the ways to open the profile or delete the record. The provider must itself stand inside a
 * list's context, from which it takes the deletion and the unlock info. It also reports the card
 * as shown once per mount, and reports a click before it opens the profile.
 */
import { createContext, type ReactNode, use, useEffect, useRef } from 'react'
import type { GestureResponderEvent } from 'react-native'
import type { MyCard } from '@/core/member/MyCard'
import { open_contact_detail } from '@/core/navigation/openers/open_contact_detail'
import type { AuthInfo } from '@/core/page/AuthInfo'
import { usePageContext } from '@/core/page/PageContext'
import { ping } from '@/core/tracking/ping'
import { useVisitorListContext } from '@/page/profile/visit/VisitorListContext'
import type { VisitRecord } from '@/page/profile/visit/VisitRecord'

interface VisitorCard {
  card: VisitRecord
  /** Its place in the list. */
  index: number
  /** The same within its tab. */
  cardIndex?: number
  /** 0 for the first tab. */
  switchTabIndex?: number
  isBlur?: boolean
  /** The viewer's. */
  mycard?: Partial<MyCard>
  /** What the list is called. */
  from?: string
  FrVisitHistory?: number
  isRecruitMem?: boolean | number
  hideOnlineBadge?: boolean
  /** In the place of accepting the visitor's request here. */
  onAcceptFriend?: (ktid: string) => void
  /** Both are passed on to the profile. */
  position?: number
  recid?: string
}

interface VisitorContextValue extends VisitorCard {
  auth_info: AuthInfo
  toDetail: (event: GestureResponderEvent, from?: string, position?: number) => void
  deleteDoc: (id: VisitRecord['id']) => void
}

const VisitorContext = createContext<VisitorContextValue | undefined>(undefined)

export function useVisitorContext() {
  const card = use(VisitorContext)
  // Failing here names the mistake at once; otherwise a part used outside a card would break later
  // on a missing record.
  if (!card) throw new Error('This is a part of a visitor card')
  return card
}

/** What all parts of a visitor's card read. */
export function VisitorContextProvider({ children, ...props }: VisitorCard & { children: ReactNode }) {
  const { auth_info } = usePageContext()
  const { deleteDoc, unlocks } = useVisitorListContext()
  const { card, index, isBlur = false, position, recid } = props
  const { id: uid, trackable_token } = card.card

  // The unlocks left are read when the ping is sent, not while drawing, so a change in them does
  // not redraw the card. The extra fields come last and may replace the position.
  const track = (act: 'show' | 'click', fields?: object) =>
    ping(`profile_visit_history.visitor_flow.card.${act}`, {
      u2: uid,
      position: index,
      is_lock: card.lock,
      unlock_equity_left: unlocks.visitorUnlockInfo?.equity_left,
      ...fields,
    })

  // The effect has no dependency list and runs after each render: a blurred card is passed over
  // until it is clear, and the ref then stops a second report. Mounting the card again starts
  // afresh.
  const isShown = useRef(false)
  useEffect(() => {
    if (isBlur || isShown.current) return
    isShown.current = true
    track('show')
  })

  // The event is stopped because the picture sits inside the touchable card, which would otherwise
  // handle the tap too. The place argument goes to tracking, and just for 'visit_back'; the
  // profile gets the position from the props.
  const toDetail: VisitorContextValue['toDetail'] = (event, from, place = index) => {
    event.stopPropagation()
    track('click', from === 'visit_back' ? { from, position: place } : undefined)
    open_contact_detail({ uid, trackable_token, query: { from: from || 'visit_history', recid, position } })
  }
  return <VisitorContext value={{ ...props, auth_info, toDetail, deleteDoc }}>{children}</VisitorContext>
}
