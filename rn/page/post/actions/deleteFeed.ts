import { showDialog } from '@/core/message/showDialog'
import type { PageContextValue } from '@/core/page/PageContext'
import { deleteOnlineFeed, dropQueuedPost } from '@/page/post/actions/deleteOnlineFeed'
import { sendFeedDeleteBroadcast } from '@/page/post/actions/feedNews'
import { isOnline } from '@/page/post/actions/isOnline'
import type { FeedItem } from '@/page/record/feed/FeedItem'

interface Deletion {
  context: PageContextValue
  feedData: FeedItem
  confirmTitle?: string
  /** Closes the page, which shows nothing else. */
  delete_auto_close?: boolean
}

/**
 * Deletes the post once the member has confirmed it: as it is now, whatever becomes of it meanwhile. One that is still in
 * the host's queue is taken out of there.
 */
export function deleteFeed({ confirmTitle, feedData, ...deletion }: Deletion) {
  const post = { ...feedData }
  showDialog(
    '提示',
    confirmTitle || '确认要删除吗？',
    [{ text: '取消' }, { text: '确定', onPress: () => deleteNow({ ...deletion, feedData: post }) }],
    true,
  )
}

async function deleteNow({ context, feedData: feed, delete_auto_close }: Deletion) {
  const { id, hash } = feed
  if (!isOnline(feed)) {
    // Lists know a post by its hash only as long as it has no id.
    const fid = id ?? hash
    if (fid !== undefined) sendFeedDeleteBroadcast({ fid })
    if (hash !== undefined) dropQueuedPost(context, hash)
  } else if (id !== undefined) {
    try {
      await deleteOnlineFeed({ context, fid: id, hash, delete_auto_close })
      sendFeedDeleteBroadcast({ fid: id })
    } catch {
      // The request has shown why, and the post stays.
    }
  }
}
