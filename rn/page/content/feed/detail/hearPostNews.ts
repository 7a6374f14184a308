/*
 * Turns broadcasts into changes of one FeedDetailStore. Collecting, votes and deletion are applied
 * only if their fid is that of the post, while theme and follow changes go to shared helpers with
 * a list that holds just this feed. The member's own votes and attitudes come in through
 * hearSupplements.
 */
import { hearAll } from '@/core/events/broadcastOf'
import { cueFollowChanged } from '@/core/events/cueFollowChanged'
import { isSameId } from '@/core/util/isSameId'
import { hearSupplements } from '@/page/content/feed/detail/comments/hearSupplements'
import type { FeedDetailStore } from '@/page/content/feed/detail/FeedDetailStore'
import { imagePreviewChanged } from '@/page/content/feed/list/imagePreviewChanged'
import { contentVoted, feedActionChanged, feedCollected, feedDeleted } from '@/page/post/actions/feedBroadcasts'
import { themeFollowed } from '@/page/post/blocks/text/ThemeTagStore'
import { changeAuthor, changeTheme } from '@/page/record/feed/feedChanges'

/** Follows what other pages, and the host's picture viewer, do to the post of a page. Answers how to stop. */
export function hearPostNews(store: FeedDetailStore) {
  // Reads the id at each event, not once at the start, so it follows the store when its feed is
  // replaced.
  const isPost = (fid: unknown) => isSameId(store.feed.id, fid)
  return hearAll(
    hearSupplements(store),
    feedActionChanged.hear(change => store.updateHeaderFeedAction(change)),
    imagePreviewChanged.hear(({ type, id, ...counts }) => {
      // Number() lets the type come as 1 or '1'. The viewer's id is passed on as fid, the name the
      // other broadcasts use.
      if (Number(type) === 1) store.updateHeaderFeedAction({ ...counts, fid: id })
    }),
    feedCollected.hear(({ fid, is_collected }) => {
      if (isPost(fid)) store.updateCollected(Boolean(is_collected))
    }),
    contentVoted.hear(({ voteData: { voteInfo, voteResult } = {} }) => {
      if (voteResult && isPost(voteInfo?.fid)) store.updateContentVote(voteResult)
    }),
    themeFollowed.hear(change => changeTheme([store.feed], change)),
    cueFollowChanged.hear(change => changeAuthor([store.feed], change)),
    feedDeleted.hear(({ fid }) => {
      if (isPost(fid)) store.markDeleted()
    }),
  )
}
