import { toast } from '@/core/message/toast'
import { toast_error_handler_with_throw } from '@/core/message/toast_error_handler'
import type { PageContextValue } from '@/core/page/PageContext'
import { createAction } from '@/core/store/createReducer'
import type { AskingAnswer } from '@/page/content/asking/AskingAnswer'
import {
  addAskingComment,
  deleteAskingComment,
  foldAskingComment,
  likeAskingComment,
} from '@/page/content/asking/askingRequests'
import { chosenNames, offeredNames, readChosenNames, readNames } from '@/page/content/comment/identity/storedNames'
import { askingCommentLiked, type Liked } from '@/page/content/comment/store/commentLikes'
import { getDefaultName } from '@/page/content/comment/userNames'
import { followCompany } from '@/page/network/followCompany'
import { commentFieldsOf } from '@/page/post/actions/commentApi'
import type { CommentSendInput } from '@/page/record/comment/CommentSendInput'
import type { CommentUserName } from '@/page/record/comment/CommentUserName'

type Id = AskingAnswer['id']

/** What an answer asks of the page that shows it. Each tells why it failed, and rejects. */
export interface AnswerActions {
  fetchCommentLike: (liked: { cid: Id; like: 0 | 1 }) => Promise<unknown>
  submitConcernCompany: (concern: { webcid: string; status: 0 | 1; answer_id: Id }) => Promise<number>
  deleteComment: (deleted: { cid: Id }) => Promise<unknown>
  foldComment?: (folded: { cid: Id; status: 1 }) => Promise<unknown>
  /** Begins a reply to it. */
  clickComment?: (answer: AskingAnswer) => void
}

interface Kept {
  asking_id: string
  /** Under which names the member may answer, with the one that is chosen. */
  names: () => readonly CommentUserName[]
  /** The server took a like, or took it back. */
  showLike: (liked: Liked) => void
}

/** What the page of a question and that of an answer do alike. */
export function askingActions({ store, req }: PageContextValue, { asking_id, names, showLike }: Kept) {
  const dispatch = (type: string, payload: unknown) => void store?.dispatch(createAction(type)(payload))
  const writer = () => {
    const { display_name: username, avatar } = getDefaultName(names()) ?? {}
    return { username, avatar }
  }
  return {
    dispatch,

    async initUsernames() {
      const kept = [readNames(offeredNames.gossip), readChosenNames(chosenNames.asking)]
      dispatch('asking_comment_usernames', [{}, ...(await Promise.all(kept))])
    },
    chooseName: (name: CommentUserName) => dispatch('asking_comment_usernames_change', name),

    async fetchCommentLike({ cid, like }: { cid: Id; like: 0 | 1 }) {
      await likeAskingComment({ cid, like, ...writer() }).catch(toast_error_handler_with_throw)
      // The page may close before it hears of it.
      showLike({ cid, like })
      askingCommentLiked.send({ cid, like })
    },

    submitConcernCompany: (concern: { webcid: string; status: 0 | 1; answer_id: Id }) =>
      followCompany({ ...concern, source_type: 17, asking_id, ...writer() }),

    async deleteComment({ cid }: { cid: Id }) {
      await deleteAskingComment(cid).catch(toast_error_handler_with_throw)
      toast('删除成功')
    },

    async foldComment(folded: { cid: Id; status: 1 }) {
      await foldAskingComment(folded).catch(toast_error_handler_with_throw)
      toast('已折叠')
    },

    /** Under the name that stands beside the text. */
    send({ react_id: _, ...input }: CommentSendInput, name: CommentUserName = {}, target: object = {}) {
      const { username_type, display_name, avatar, judge } = name
      const writer = { username_type, name: display_name, avatar, judge }
      // A field of the route never takes the place of what the member wrote.
      return addAskingComment({ ...commentFieldsOf(req), ...input, rn: 1, asking_id, ...writer, ...target })
    },
  }
}
