import { type ComponentProps, use, useEffect, useState } from 'react'
import { TooltipBubble } from '@/components/overlay/TooltipBubble'
import { PageStateContext } from '@/core/page/PageStateContext'
import { readBooleanByUser, writeBooleanByUser } from '@/core/storage/memberMarks'

interface Props extends ComponentProps<typeof TooltipBubble> {
  /** The circle. */
  id: number | string
  /** A window lies over it. */
  isCovered?: boolean
}

const whileRead = 5000
const timeToSee = 1000

/** A tip that a circle shows a member once. One that was covered or left at once was not seen, and comes again. */
export function CircleTipsOnce({ id, isCovered = false, ...tip }: Props) {
  const [visible, setVisible] = useState(false)
  const { appState } = use(PageStateContext)
  const canBeSeen = !isCovered && appState === 'running'
  useEffect(() => {
    if (!canBeSeen) return
    const key = `gossip_circle_jh_tips_showed_${id}`
    let isLeft = false
    let shownAt = Number.POSITIVE_INFINITY
    let hiding: ReturnType<typeof setTimeout>
    const hide = () => {
      clearTimeout(hiding)
      setVisible(false)
      if (Date.now() - shownAt >= timeToSee) writeBooleanByUser(key, true)
    }
    readBooleanByUser(key, false, isKnown => {
      if (isKnown || isLeft) return
      setVisible(true)
      shownAt = Date.now()
      hiding = setTimeout(hide, whileRead)
    })
    return () => {
      isLeft = true
      hide()
    }
  }, [id, canBeSeen])
  return visible ? <TooltipBubble {...tip} /> : null
}
