import { type Ref, useImperativeHandle, useState } from 'react'
import { usePageContext } from '@/core/page/PageContext'
import { logSchema } from '@/core/tracking/pingUrls'
import { loadLater } from '@/core/util/loadLater'
import type { UnwillEntry, UnwillOffer } from '@/page/record/feed/UnwillEntry'

/** Many cards have reasons, and few are ever asked for them. */
const UnwillLevels = loadLater(async () => ({
  default: (await import('@/page/post/bar/unwill/UnwillLevels')).UnwillLevels,
}))

export interface UnwillPanelHandle {
  show: () => void
}

export interface UnwillPanelProps {
  ref?: Ref<UnwillPanelHandle>
  data: UnwillOffer
  /** Each comes once the panel has gone: with the chosen reason, and the words by which its group thanks for it, */
  onClickItem?: (reason: UnwillEntry, toast?: string) => void
  /** for the entry that reports the card, */
  onClickComplain?: () => void
  /** or when nothing was chosen. */
  onDismiss?: () => void
}

/** The type of the entry that reports a card. */
const report = -1

/** The reasons for which a member may not want to see a card, from the bottom of the screen. */
export function UnwillPanel({ ref, data, onClickItem, onClickComplain, onDismiss }: UnwillPanelProps) {
  const { items = [], show_pings } = data
  const context = usePageContext()
  const [isVisible, setVisible] = useState(false)

  const show = () => {
    setVisible(true)
    logSchema(context, show_pings)
  }
  useImperativeHandle(ref, () => ({ show }))

  const tell = (choice?: UnwillEntry, toast?: string) => {
    setVisible(false)
    if (!choice) onDismiss?.()
    else if (choice.type !== report) onClickItem?.(choice, toast)
    // Another page opens: the panel's window has to be gone by then.
    else if (onClickComplain) setTimeout(onClickComplain, 50)
  }
  return isVisible ? <UnwillLevels items={items} onGone={tell} /> : null
}
