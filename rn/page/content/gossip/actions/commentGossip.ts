import { toast_error_handler } from '@/core/message/toast_error_handler'
import type { PageContextValue } from '@/core/page/PageContext'
import { getJson } from '@/core/storage/hostStorage'
import { changeRecord } from '@/core/store/sharedRecord'
import { badProfileIntercept } from '@/page/content/badProfileIntercept'
import { readNames } from '@/page/content/comment/identity/storedNames'
import { loadGossipUserNames } from '@/page/content/comment/loadUserNames'
import { CommentUserNameType, getCommentUserNames, getDefaultName, unnamed } from '@/page/content/comment/userNames'
import { addCardCmtApi, type SentGossipComment } from '@/page/content/gossip/api/gossipRequests'
import { sendGossipFeedActionChangedBroadcast } from '@/page/post/actions/gossipNews'
import type { CommentUserName } from '@/page/record/comment/CommentUserName'
import type { Gossip } from '@/page/record/gossip/Gossip'

interface NewComment extends Pick<CommentUserName, 'username_type' | 'nickname' | 'avatar'> {
  gossip: Gossip
  text: string
  onSuccss?: (reply: SentGossipComment) => void
  onFail?: (error: unknown) => void
}

/** Writes a comment from a card, under the nickname unless another name is given. A failure is shown, and then handed to the caller; so is a profile that says too little. */
export async function sendComment({ gossip, text, nickname, onSuccss, onFail, ...name }: NewComment) {
  const { id: gid, egid } = gossip
  const { username_type = CommentUserNameType.nickname, avatar } = name
  if (!(await badProfileIntercept())) return onFail?.(undefined)

  let reply: SentGossipComment
  try {
    reply = await addCardCmtApi({ username_type, name: nickname, avatar, text, egid, gid })
  } catch (error) {
    toast_error_handler(error)
    onFail?.(error)
    return
  }
  if (!reply.comment) return
  changeRecord(gossip, () => (gossip.cmts = (gossip.cmts ?? 0) + 1))
  sendGossipFeedActionChangedBroadcast({ data: gossip })
  onSuccss?.(reply)
}

/** For callers who name it: a list that the host keeps, as it is; an empty one when it keeps none. */
export async function getCache(key: string): Promise<unknown[]> {
  const stored = await getJson<unknown>(key)
  return Array.isArray(stored) ? stored : []
}

const colleagueCircle = 5
const formerCompany = 4

/** For callers who name it: the name that the member chose last, else the first that is allowed. */
export async function getDefaultUsername({ auth_info }: PageContextValue, circle_type?: number) {
  const [general, saved, community] = await Promise.all([
    readNames('normal_comment_usernames'),
    readNames(`rn_comment_usernames${auth_info.u ?? ''}`),
    readNames('normal_comment_usernames_community_identity'),
  ])
  const candidates = (community.length > 0 ? community : general).filter(
    ({ username_type }) => circle_type !== colleagueCircle || username_type !== formerCompany,
  )
  return saved.find(({ is_default }) => is_default === 1) ?? candidates[0]
}

/** Under which name the member comments a post without choosing one. */
export async function nameUnder(post: Gossip): Promise<CommentUserName> {
  const names = getCommentUserNames({ defaultUserNames: await loadGossipUserNames(post), main: post })
  return getDefaultName(names) ?? unnamed.nickname
}
