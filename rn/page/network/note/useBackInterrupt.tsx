/*
 * Guards the way back from the note page. The hook hands out a back action and a renderer; the
 * rendered component lends its guard through a ref, which the back action asks on a tap. Unless
 * the renderer's result is mounted, the ref stays null and a tap closes at once.
 */
import { type Ref, useImperativeHandle, useRef } from 'react'
import { useLeave } from '@/core/form/useLeave'
import { goBack } from '@/core/navigation/goBack'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { trackEvent } from '@/core/tracking/trackEvent'
import { useTapOnce } from '@/core/util/useTapOnce'
import { getPreFrom } from '@/page/network/note/getPreFrom'

const route = record({ from: text })

interface InterruptHandle {
  getShow: () => boolean
  show: () => void
}

interface InterruptProps {
  ref: Ref<InterruptHandle>
  hasUnsentNote: boolean
  close: () => void
}

/** Asks before a note is lost, whichever way the member leaves. */
function BackInterrupt({ ref, hasUnsentNote, close }: InterruptProps) {
  const leave = useLeave(hasUnsentNote, { close })
  // Without a dependency list the handle is rebuilt on each render, so `getShow` answers for the
  // present `hasUnsentNote` and not for the one at mounting.
  useImperativeHandle(ref, () => ({ getShow: () => hasUnsentNote, show: leave }))
  return null
}

/** The way back from the note page. */
export default function useBackInterrupt() {
  const { react_id } = usePageContext()
  const { from } = useRoute(route)
  const interrupt = useRef<InterruptHandle>(null)

  const close = () => {
    trackEvent(getPreFrom(from))
    goBack(react_id)
  }
  const backAction = useTapOnce(() => (interrupt.current?.getShow() ? interrupt.current.show() : close()))
  const renderBackInterruptModal = (hasUnsentNote = false) => (
    <BackInterrupt ref={interrupt} hasUnsentNote={hasUnsentNote} close={close} />
  )
  return { backAction, renderBackInterruptModal }
}
