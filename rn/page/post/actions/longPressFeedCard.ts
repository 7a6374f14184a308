import { showActionSheet } from '@/core/message/showActionSheet'
import { type LongPressed, longPressEntries } from '@/page/post/actions/longPressEntries'

interface Menu extends Omit<LongPressed, 'onShare' | 'canDelete'> {
  /** Gets the label of what was chosen. A caller with a share panel opens it on "分享". */
  afterChoose?: (label: string) => void
}

const nothing = () => {}

export function longPressFeedCard({ afterChoose, ...pressed }: Menu) {
  const { context, feedData } = pressed
  const entries = longPressEntries({ ...pressed, onShare: feedData.config?.can_share ? nothing : undefined })
  showActionSheet(
    context.react_id,
    entries.map(({ text }) => text),
    index => {
      const chosen = entries[index]
      chosen?.run()
      if (chosen) afterChoose?.(chosen.text)
    },
  )
}
