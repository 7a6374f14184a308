import { scriptEventOf } from '@/core/events/scriptEventOf'
import { toast_error_handler_with_throw } from '@/core/message/toast_error_handler'
import { kel_post } from '@/core/request/kel_get'
import { isSameId } from '@/core/util/isSameId'
import { fetchDetailHeaderApi } from '@/page/post/actions/commentApi'
import { contentVoted } from '@/page/post/actions/feedBroadcasts'
import type { Fid } from '@/page/post/actions/feedNews'
import { serverPaths } from '@/page/post/actions/serverPaths'
import { postsIn } from '@/page/record/feed/postsIn'
import { pollIn, type VoteBlock } from '@/page/record/gossip/VoteBlock'

interface VoteInfo {
  uid?: Fid
  fid: Fid
  vote_id?: Fid
  /** Joined with ",". */
  option_ids: string
}

interface VoteNews {
  voteInfo: VoteInfo
  /** The poll as it is now. */
  voteResult: VoteBlock
  type: 'vote' | 'cancel'
}

const voted = scriptEventOf<VoteNews>('content_voted')

/** For who must know what the member did. All others read the result in `contentVoted`. */
export const ContentVoteManager = {
  addListener: (handler: (news: VoteNews) => void) => ({ remove: voted.hear(handler) }),
}

export const vote = (voteInfo: VoteInfo) => send(serverPaths.vote, voteInfo, 'vote')
export const cancelVote = (voteInfo: VoteInfo) => send(serverPaths.cancelVote, voteInfo, 'cancel')

/** Fails once the member has read why. Answers the poll as it is now, or nothing: then it is shown as it was. */
async function send(path: string, voteInfo: VoteInfo, type: VoteNews['type']) {
  const reply = await kel_post(path, voteInfo).catch(toast_error_handler_with_throw)
  const voteResult = pollIn(reply) ?? (await askForPoll(voteInfo.fid))
  if (!voteResult) return undefined
  contentVoted.send({ voteData: { voteInfo, voteResult } })
  voted.send({ voteInfo, voteResult, type })
  return voteResult
}

const askForPoll = (fid: Fid) =>
  fetchDetailHeaderApi({ fid }).then(
    ({ feed = {} }) => postsIn(feed).find(({ post }) => post.vote?.options)?.post.vote,
    () => undefined,
  )

/** Names the chosen options. */
export const getVoteSelectionText = ({ options = [] }: VoteBlock, ids: readonly Fid[]) =>
  options
    .filter(({ id }) => ids.some(chosen => isSameId(chosen, id)))
    .flatMap(({ option_content }) => option_content || [])
    .join('、')
