import { type ComponentProps, useEffect, useState } from 'react'
import { TooltipBubble } from '@/components/overlay/TooltipBubble'
import { readBooleanByUser, writeBooleanByUser } from '@/core/storage/memberMarks'

interface Props extends ComponentProps<typeof TooltipBubble> {
  /** The circle. */
  id: number | string
}

const whileRead = 5000

/** A tip that a circle shows a member once. It counts as shown from the first moment. */
export function CircleTipsOnce({ id, ...tip }: Props) {
  const [visible, setVisible] = useState(false)
  useEffect(() => {
    const key = `gossip_circle_jh_tips_showed_${id}`
    let isLeft = false
    let hiding: ReturnType<typeof setTimeout>
    readBooleanByUser(key, false, isKnown => {
      if (isKnown || isLeft) return
      setVisible(true)
      writeBooleanByUser(key, true)
      hiding = setTimeout(() => setVisible(false), whileRead)
    })
    return () => {
      isLeft = true
      clearTimeout(hiding)
      setVisible(false)
    }
  }, [id])
  return visible ? <TooltipBubble {...tip} /> : null
}
