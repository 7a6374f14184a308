import type { PageContextValue } from '@/core/page/PageContext'
import { Channels } from '@/core/share/ShareConfig'
import type { Fid } from '@/page/post/actions/feedNews'
import { handleClickFunctionItem, handleClickShareItem } from '@/page/post/actions/panelActions'
import type { SharePanelChoice } from '@/page/post/actions/sharePanelChoices'
import type { FeedItem } from '@/page/record/feed/FeedItem'

interface Choice {
  item: SharePanelChoice['item']
  feed: FeedItem
  context: PageContextValue
  /** The page of the panel. */
  share_menus_context: { react_id: string }
  theme_id?: Fid
  /** The page shows nothing but this post, and closes when that is deleted. */
  delete_auto_close?: boolean
  onShareFinish?: (shared: unknown) => void
}

/** The copied link stands among the functions, and is a share like any other. */
export const isShareEntry = ({ share_channel }: { share_channel?: number }) =>
  share_channel !== undefined && share_channel < Channels.DownloadImg

/** Does what was chosen in the share panel of a post. */
export function handleSharePanelChoice({ item, feed, context, share_menus_context, ...options }: Choice) {
  const { id } = feed
  if (id === undefined) return
  const { onShareFinish: onSharePanelFinish, ...functionOptions } = options
  const { operation_id } = item
  if (isShareEntry(item))
    handleClickShareItem({ item, operation_id, context, id, feed, share_menus_context, onSharePanelFinish })
  else handleClickFunctionItem({ item, context, feed, ...functionOptions })
}
