/*
 * Draws the “more” button of a post and, on a tap, lists its menu entries in an action sheet. One
 * flat list, built at render, feeds both the sheet's texts and the lookup of the chosen entry.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { useTheme } from '@/components/theme/useTheme'
import { KTTouchableOpacity } from '@/components/touch/KTTouchableOpacity'
import { showActionSheet } from '@/core/message/showActionSheet'
import { usePageContext } from '@/core/page/PageContext'
import type { GossipMenuEntry } from '@/page/content/gossip/record/Gossip'

interface Props {
  items: readonly GossipMenuEntry[]
  onOpen?: () => void
  onChoose: (entry: GossipMenuEntry) => void
}

/** The menu of a post, from the bottom of the page. The entries of its groups stand there one by one. */
export function GossipMenuButton({ items, onOpen, onChoose }: Props) {
  const { react_id } = usePageContext()
  const { tokens } = useTheme()
  // A group gives way to its sub_items and is not offered itself: A, B{C, D} becomes A, C, D.
  const entries = items.flatMap(item => (item.sub_items?.length ? item.sub_items : [item]))

  const open = () => {
    onOpen?.()
    showActionSheet(
      react_id,
      entries.map(({ text = '' }) => text),
      index => {
        // The sheet answers with a position, so a missing text is kept as a blank rather than
        // dropped.
        const entry = entries[index]
        if (entry) onChoose(entry)
      },
    )
  }
  return (
    <KTTouchableOpacity accessibilityLabel="更多" hitSlop={10} onPress={open}>
      <IconPicture kind="more-1" size={18} color={tokens['common-tertiary']} />
    </KTTouchableOpacity>
  )
}
