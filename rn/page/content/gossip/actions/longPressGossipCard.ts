/*
 * Opens a sheet of entries for a post that is pressed long, and runs the one that is tapped.
 * Labels and actions stay paired in one list, because the sheet answers with an index only.
 */
import { KeltoNative } from '@/core/host/KeltoNative'
import { showActionSheet } from '@/core/message/showActionSheet'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import type { PageContextValue } from '@/core/page/PageContext'
import { forRun } from '@/core/storage/runMemory'
import { confirmGossipDeletion } from '@/page/content/gossip/actions/deleteGossip'
import { getReportSchema } from '@/page/content/gossip/actions/getReportSchema'
import { changeCollected } from '@/page/content/gossip/actions/gossipPanelActions'
import type { Gossip } from '@/page/record/gossip/Gossip'

interface LongPressed {
  context: PageContextValue
  gossip?: Gossip
  shareAction?: () => void
  /** In the place of collecting the post at once. */
  collectAction?: () => void
  /** Asks before the post is deleted. */
  confirmTitle?: string
  closePage?: boolean
  /** The source word of the list. */
  fr?: string
  onDeleteConfirm?: (gossip: Gossip) => void
}

/** How long further presses open nothing. */
const pause = 1000
/**
 * One time for all cards, so a press on another post is held back too.
 */
const last = forRun(() => ({ openedAt: 0 }))

export function longPressGossipCard({ context, gossip, shareAction, collectAction, ...deletion }: LongPressed) {
  // An empty copy_text falls back to the text; with neither, no sheet opens.
  const copied = gossip?.copy_text || gossip?.text
  const now = Date.now()
  // The absolute difference matters when the clock is set back: at -60000 a plain comparison would
  // block presses until the clock had caught up.
  if (!gossip || !copied || Math.abs(now - last().openedAt) < pause) return
  last().openedAt = now

  const ownEntries: [string, () => void][] = [
    ['复制', () => KeltoNative.copy_text?.(copied)],
    ['删除', () => confirmGossipDeletion({ context, gossip, ...deletion })],
  ]
  const entries: [string, (() => void) | undefined][] = [
    ['分享', shareAction],
    ['收藏', collectAction ?? (() => changeCollected(gossip, true, context))],
    ...(gossip.is_my_gossip
      ? ownEntries
      : [['举报', () => openSchemaThrottle(context, getReportSchema(gossip.id))] as [string, () => void]]),
  ]
  showActionSheet(
    context.react_id,
    entries.map(([text]) => text),
    index => entries[index]?.[1]?.(),
  )
}
