/*
 * Gives samples of two rows: the comment under a post, in many states, and the comment on a page
 * of its own, with icons or with words. The first runs on a real comment store and a plain object
 * as its detail store. The second takes its handlers as props, and all of them do nothing.
 */
import { useState } from 'react'
import type { Samples } from '@/components/sample/Samples'
import { CommentItemView } from '@/page/content/comment/row/CommentItemView'
import { FeedCommentItem } from '@/page/content/comment/row/FeedCommentItem'
import { he, hidden, lin } from '@/page/content/comment/row/sampleAuthors'
import type { CommentHost } from '@/page/content/comment/store/CommentHost'
import { FeedDetailCommentStore } from '@/page/content/comment/store/FeedDetailCommentStore'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'

const t = '先把交接文档写完再谈离职，不然最后一个月会很难看。'
const long =
  '我在两家公司都遇到过这种事。第一次忍了半年，最后还是走了；第二次当周就约了上级，把时间、事情和想要的结果都写在一页纸上，反而谈得很顺。'
const told = { time_str: '3小时前', ip_loc: '上海' }
/**
 * more is spread last, so a sample can change author or text, or remove the time with undefined.
 */
const answer = (id: number, more: Partial<CommentRecord>): CommentRecord => ({ id, t, u: he, ...told, ...more })

/**
 * One object shared by all the rows. It is not observable, and its methods change nothing, so a
 * tap on reply leaves the sample as it was.
 */
const host: CommentHost & { feed: object } = {
  feed: { id: 1 },
  commentUserNames: [],
  commentPlaceholder: '',
  keyboardPanelVisible: 'none',
  replyData: null,
  srcPingArgs: {},
  canShareImg: true,
  setReplyData: () => {},
  // Reports success although no panel opens.
  openKeyboardPanel: () => true,
  changeKeyboardPanelVisible: () => {},
  changeUserNames: () => {},
}

function Row({ comment }: { comment: Partial<CommentRecord> }) {
  // The function runs on the first render only, so each row keeps a store of its own and no sample
  // touches the state of another.
  const [commentStore] = useState(() => new FeedDetailCommentStore())
  // Kept in state so that the row gets the same object on every render. A later change of the
  // comment prop is not followed.
  const [data] = useState(() => ({ id: 1, t, u: lin, ...told, likes: 12, ...comment }))
  return <FeedCommentItem data={data} detailStore={host} commentStore={commentStore} />
}

/**
 * Fills the handlers the view requires.
 */
const nothing = () => {}

/** On a page of comments alone. */
const PageRow = ({ hasIcons }: { hasIcons: boolean }) => (
  <CommentItemView
    type="lv1"
    data={{ id: 1, t, u: lin, ...told, is_first: 1, likes: 12, n: 1, cmt: [answer(2, {})] }}
    feed={host.feed}
    hasIcons={hasIcons}
    onCommentTextPress={nothing}
    onLongPress={nothing}
    onCommentLv2MorePress={nothing}
    onSharePress={nothing}
    onReplyPress={nothing}
    onLikePress={nothing}
    onReadFinish={nothing}
  />
)

/**
 * The sample with answers has n at 25 but carries only two, so it shows the preview and the way to
 * the rest together.
 */
const item: Samples = {
  name: 'FeedCommentItem',
  states: {
    平常: <Row comment={{ is_first: 1 }} />,
    很长: <Row comment={{ u: he, t: long.repeat(4), is_author_liked: 1, mylike: 1, likes: 12_800 }} />,
    有回复: (
      <Row
        comment={{
          n: 25,
          vote_text: '投给了「每周到岗三天」',
          cmt: [
            answer(2, { u: he, ru: lin, is_author_liked: 1, likes: 3 }),
            answer(3, { u: hidden, t: long, time_str: undefined }),
          ],
        }}
      />
    ),
    匿名: <Row comment={{ u: hidden, time_str: undefined, ip_loc: undefined, likes: 0 }} />,
    智能助手: (
      <Row
        comment={{
          u: { name: 'AI小栖' },
          vote_text: '投给了「每周到岗三天」',
          ai_rec_feed_count: 3,
          ai_disclaimer_text: '内容由 AI 生成，仅供参考',
          n: 1,
          cmt: [answer(2, {})],
        }}
      />
    ),
    刚刚收到: <Row comment={{ unread_sign: 1, time_str: undefined }} />,
  },
}

/**
 * Both states draw the same comment and answer; only hasIcons differs.
 */
const pageRow: Samples = {
  name: 'CommentItemView',
  states: { 图标: <PageRow hasIcons />, 文字: <PageRow hasIcons={false} /> },
}

export default [item, pageRow]
