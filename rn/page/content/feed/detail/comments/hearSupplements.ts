import { hearAll } from '@/core/events/broadcastOf'
import { isSameId } from '@/core/util/isSameId'
import type { DetailCommentingStore } from '@/page/content/comment/store/DetailCommentingStore'
import {
  buildAttitudeSupplementPromptDraft,
  buildVoteSupplementPromptDraft,
} from '@/page/content/comment/supplement/buildSupplementPromptDraft'
import type { FeedDetailStore } from '@/page/content/feed/detail/FeedDetailStore'
import { attitudeChanged } from '@/page/content/gossip/actions/gossipEvents'
import { ContentVoteManager } from '@/page/post/actions/contentVote'

/** Who votes, or says how they see the post, may explain it in a comment. Taking it back withdraws the offer. */
export function hearSupplements(store: FeedDetailStore) {
  const votes = ContentVoteManager.addListener(({ voteInfo, voteResult, type }) => {
    if (!isSameId(store.feed.id, voteInfo.fid)) return
    const hasVoted = type === 'vote'
    store.setSupplementPromptDraft(hasVoted ? buildVoteSupplementPromptDraft(voteResult, voteInfo.option_ids) : null)
    if (!hasVoted) store.clearSupplementDraft()
    store.updateContentVote(voteResult)
  })
  return hearAll(
    () => votes.remove(),
    hearAttitudes(store, () => store.feed.id),
  )
}

/** The same for those who only say how they see the content with this id. */
export const hearAttitudes = (store: DetailCommentingStore, idOfContent: () => unknown) =>
  attitudeChanged.hear(({ contentId, selectionText, attitudeId }) => {
    if (!Number(contentId) || !isSameId(idOfContent(), contentId)) return
    if (selectionText) {
      store.setSupplementPromptDraft(buildAttitudeSupplementPromptDraft(selectionText, attitudeId ?? ''))
      return
    }
    if (store.supplementPromptDraft?.type === 'value') store.setSupplementPromptDraft(null)
    if (store.supplementDraft?.type === 'value') store.clearSupplementDraft()
  })
