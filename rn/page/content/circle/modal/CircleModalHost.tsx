/*
 * Listens to the broadcasts by which a circle's lists ask for a sheet, queues those meant for this
 * page and shows the first that belongs to the selected circle. Closing a sheet takes its kind out
 * of the queue, which brings up the next one. The children are drawn only when nothing waits for
 * the selected circle. Queue, told set and guide words live in this component and are gone when it
 * unmounts.
 */
import { runInAction } from 'mobx'
import { observer } from 'mobx-react-lite'
import { type ReactNode, useEffect, useRef, useState } from 'react'
import { OfferSheet } from '@/components/overlay/OfferSheet'
import { hearAll } from '@/core/events/broadcastOf'
import { usePageContext } from '@/core/page/PageContext'
import { useShownInFront } from '@/core/page/useShownInFront'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { OfferSign } from '@/page/content/circle/combined/OfferSign'
import { useCircle } from '@/page/content/circle/company/CircleContext'
import {
  authGuideHidden,
  authGuideShown,
  freeAuthTipShown,
  freeVerifyShown,
  unverifiedShown,
} from '@/page/content/circle/company/circleModals'
import { pushGuideHidden, pushGuideShown } from '@/page/content/circle/company/circlePrompts'
import { authGuideOf, type CircleModalKind, circleSheets } from '@/page/content/circle/modal/circleModalSheets'

interface Asked {
  kind: CircleModalKind
  /** The circle that was shown. */
  circle: string
}

/** A list that is drawn anew says again where the member stands. They have read it. */
const toldOnce: readonly CircleModalKind[] = ['unverified', 'freeVerify', 'freeAuthTip']

/**
 * Returns an updater for setWaiting, so it works on the latest queue even when several changes
 * come in a row.
 */
const without = (kind: CircleModalKind) => (all: readonly Asked[]) => all.filter(asked => asked.kind !== kind)

/** Shows what the lists of a circle ask for, one sheet at a time. Its children are other windows, which wait for that. */
export const CircleModalHost = observer(function CircleModalHost({ children }: { children: ReactNode }) {
  const page = usePageContext()
  const circle = useCircle()
  const [waiting, setWaiting] = useState<readonly Asked[]>([])
  // A ref rather than state, because noting that something was told must not cause a redraw.
  const told = useRef(new Set<string>()).current

  // The listeners below are registered once, on mount. Going through useEffectEvent lets them
  // still see the circle selected at the time of the broadcast.
  const ask = useEffectEvent((kind: CircleModalKind, { pageConfig }: { pageConfig: string }) => {
    const shown = circle.selectedWebcid
    // Keyed by kind and circle, as in "unverified/303": what was told in one circle can still be
    // told in another.
    const key = `${kind}/${shown}`
    if (pageConfig !== circle.pageConfig || told.has(key)) return
    if (toldOnce.includes(kind)) told.add(key)
    // A kind waits at most once, with its newest circle and at the end. With authGuide/302 and
    // pushGuide/303 waiting, a new authGuide for 303 leaves pushGuide/303, then authGuide/303.
    setWaiting(others => [...without(kind)(others), { kind, circle: shown }])
  })
  const [guide, setGuide] = useState<unknown>()
  useEffect(
    () =>
      hearAll(
        unverifiedShown.hear(shown => ask('unverified', shown)),
        freeVerifyShown.hear(shown => ask('freeVerify', shown)),
        freeAuthTipShown.hear(shown => ask('freeAuthTip', shown)),
        authGuideShown.hear(shown => {
          // The words travel apart from the queue, which holds only kind and circle.
          setGuide(shown.tipDialogue)
          ask('authGuide', shown)
        }),
        pushGuideShown.hear(shown => ask('pushGuide', shown)),
        pushGuideHidden.hear(() => setWaiting(without('pushGuide'))),
      ),
    [],
  )

  // Requests of other circles stay in the queue and come up when their circle is selected again.
  const asked = waiting.find(({ circle: asking }) => asking === circle.selectedWebcid)
  const isShown = useShownInFront(asked !== undefined)
  if (!asked) return children
  // A sheet is due but may not show yet. Drawing nothing here keeps the children from opening
  // their windows in the meantime.
  if (!isShown) return null
  const { kind } = asked
  const { sign, onOk, ...sheet } = kind === 'authGuide' ? authGuideOf(guide) : circleSheets[kind]
  // Runs on hiding, whichever way the sheet was left. The push guide and the verification guide
  // also have state on the circle, which has to be reset along with the queue.
  const leave = () => {
    setWaiting(without(kind))
    if (kind === 'pushGuide') circle.setShowPushGuideModal(false)
    if (kind !== 'authGuide') return
    runInAction(() => (circle.tipDialogue = undefined))
    authGuideHidden.send({})
  }
  // The key gives each kind a sheet of its own, so a following one mounts afresh instead of
  // inheriting the state of the last.
  return (
    <OfferSheet key={kind} {...sheet} picture={<OfferSign kind={sign} />} onOk={() => onOk?.(page)} onHide={leave} />
  )
})
