import { KeltoNative } from '@/core/host/KeltoNative'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import type { PageContextValue } from '@/core/page/PageContext'
import { flag } from '@/core/record/values'
import { type CollectedAs, collectFeed } from '@/page/post/actions/collectFeed'
import { complainRoute } from '@/page/post/actions/complainRoute'
import { deleteFeed } from '@/page/post/actions/deleteFeed'
import type { FeedItem } from '@/page/record/feed/FeedItem'

export interface LongPressed {
  context: PageContextValue
  feedData: FeedItem
  /** What "复制" copies; without it the entry is missing. */
  copyText?: string
  /** The member may delete the post. Card stores know it by a stricter rule. */
  canDelete?: boolean
  collectedAs?: CollectedAs
  /** What "分享" does; without it the entry is missing. */
  onShare?: () => void
  confirmTitle?: string
  /** Closes the page after the post was deleted. */
  delete_auto_close?: boolean
}

export interface LongPressEntry {
  text: string
  run: () => void
}

/** What the menu of a post offers, in its order. */
export function longPressEntries({ context, feedData, copyText, onShare, ...options }: LongPressed): LongPressEntry[] {
  const { id, config = {} } = feedData
  const { can_collect, is_collected } = config
  const { canDelete = flag(config.can_delete), collectedAs, ...deletion } = options
  const entries: (LongPressEntry | false | undefined)[] = [
    Boolean(copyText) && { text: '复制', run: () => KeltoNative.copy_text?.(copyText as string) },
    onShare && { text: '分享', run: onShare },
    Boolean(can_collect && !canDelete && id) && {
      text: is_collected ? '移除收藏' : '收藏',
      run: () => collectFeed(id as number, !is_collected, collectedAs),
    },
    canDelete
      ? { text: '删除', run: () => deleteFeed({ context, feedData, ...deletion }) }
      : // Ads may have no id by which they could be reported.
        id !== undefined && { text: '举报', run: () => openSchemaThrottle(context, complainRoute(id)) },
  ]
  return entries.filter(entry => typeof entry === 'object')
}
