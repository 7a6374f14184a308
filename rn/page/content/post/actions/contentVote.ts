import { omit } from 'es-toolkit'
import { scriptEventOf } from '@/core/events/scriptEventOf'
import { toast_error_handler_with_throw } from '@/core/message/toast_error_handler'
import { readAs } from '@/core/record/record'
import { kel_post } from '@/core/request/kel_get'
import { isSameId } from '@/core/util/isSameId'
import { contentVoted } from '@/page/content/post/actions/feedBroadcasts'
import type { Fid } from '@/page/content/post/actions/feedNews'
import { serverPaths } from '@/page/content/post/actions/serverPaths'
import { type VoteBlock, voteBlock } from '@/page/content/record/gossip/VoteBlock'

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

/** Fails once the member has read why. */
async function send(path: string, voteInfo: VoteInfo, type: VoteNews['type']) {
  const reply = await kel_post(path, voteInfo).catch(toast_error_handler_with_throw)
  // The poll stands beside what every reply has.
  const block = omit(reply, ['result', 'http_code', 'req_path'])
  const voteResult = readAs(voteBlock)(block)
  contentVoted.send({ voteData: { voteInfo, voteResult } })
  voted.send({ voteInfo, voteResult, type })
  return voteResult
}

/** Names the chosen options. */
export const getVoteSelectionText = ({ options = [] }: VoteBlock, ids: readonly Fid[]) =>
  options
    .filter(({ id }) => ids.some(chosen => isSameId(chosen, id)))
    .flatMap(({ option_content }) => option_content || [])
    .join('、')
