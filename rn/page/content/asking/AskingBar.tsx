/*
 * Connects the shared CommentBar to the board of the asking pages and works out whom a text is
 * for. Without `cid` it goes to the question; with `cid` it goes to the reply chosen in the
 * board's store, or else to the answer itself. What comes back from `send` reaches the page
 * through `onSent`, possibly without a comment.
 */
import { usePageContext } from '@/core/page/PageContext'
import type { AskingAnswer } from '@/page/content/asking/AskingAnswer'
import type { AskingBoard } from '@/page/content/asking/useAskingBoard'
import { CommentBar } from '@/page/content/comment/bar/CommentBar'
import type { SentComment } from '@/page/post/actions/commentApi'
import type { CommentSendInput } from '@/page/record/comment/CommentSendInput'
import type { CommentUserName } from '@/page/record/comment/CommentUserName'

interface Props {
  board: AskingBoard
  asking_id: string
  /** The answer that is replied to. */
  cid?: string
  /** `target` says for whom it is, unless it is for the question. */
  send: (
    input: CommentSendInput,
    name?: CommentUserName,
    target?: { cid?: AskingAnswer['id']; lv1_cid?: string },
  ) => Promise<SentComment>
  onSent: (comment: AskingAnswer | undefined) => void
}

const textAlone = { pic: false, forward: false, at: false }

/** The input at the foot of the page, and the board that it opens. */
export function AskingBar({ board, asking_id, cid, send, onSent }: Props) {
  const { react_id, req } = usePageContext()
  const { replyData } = board.store
  const answered = replyData?.id ?? cid
  // `cacheKey` is separate for each place and each chosen reply. With component 'page', `cid` '7'
  // and reply 9 it is 'page_7_9'; with no reply chosen the empty part is filtered out and 'page_7'
  // is left.
  const subject = {
    kind: 'asking',
    cacheKey: [req.component, cid ?? asking_id, replyData?.id].filter(Boolean).join('_'),
    trackArgs: { asking_id, reply_id: replyData?.id ?? '' },
    placeholder: '我来回答...',
    boardPlaceholder: '我来说几句...',
  } as const

  // An input whose `react_id` belongs to another page gives false, and nothing is sent. With `cid`
  // '7' and reply 9 chosen, the target is cid 9 under lv1_cid '7'; with none chosen, both are '7'.
  const handleNewSendComment = async (input: CommentSendInput, name?: CommentUserName) =>
    input.react_id === react_id && send(input, name, cid === undefined ? undefined : { cid: answered, lv1_cid: cid })

  return (
    <CommentBar
      store={board.store}
      subject={subject}
      onInputPress={() => board.reply(null)}
      onEmojiPress={() => board.reply(null, 'emoji')}
      sendComment={handleNewSendComment}
      onSendSuccess={({ comment }) => onSent(comment)}
      funcConfig={textAlone}
    />
  )
}
