/*
 * Shows the row in its typical states: plain, very long, with answers, by an assistant and
 * anonymous. A small wrapper keeps the comment in its state and answers likes and marks itself, so
 * the buttons work without a server.
 */
import { useState } from 'react'
import type { Samples } from '@/components/sample/Samples'
import { FeedCommentRow } from '@/page/content/comment/row/FeedCommentRow'
import { he as architect, hidden, lin } from '@/page/content/comment/row/sampleAuthors'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'

const he = { ...architect, compos: '云栈科技智能基础设施事业群 · 分布式存储首席架构师' }
const t = '试用期的目标最好第一周就写下来，双方都签个字，省得最后各说各的。'
const long =
  '我们组去年也这样改过一次：先把周会砍到半小时，再把结论写进同一份文档。头两周大家都不习惯，第三周开始没人再问“上次说到哪儿了”。'
/**
 * Three answers, as many as the row previews: with n at 25 the link to all appears, with n at 3 it
 * does not.
 */
const answers: CommentRecord[] = [
  { id: 2, t: '签字就算了，发封邮件留个底也行。', u: lin, is_feed_author: 1 },
  { id: 3, t: long, u: he, imgs: [{ url: '/api/pictures/post/51001/1.svg' }] },
  { id: 4, t: '同意。', u: hidden },
]

interface Props extends Partial<CommentRecord> {
  actionABTest?: number
}

function Row({ actionABTest, ...comment }: Props) {
  // The defaults come first, so a state can replace any of them, or clear one by passing
  // undefined, as the anonymous sample does with time_str.
  const [data, change] = useState<CommentRecord>({
    id: 1,
    t,
    u: lin,
    time_str: '3小时前',
    ip_loc: '上海',
    likes: 12,
    ...comment,
  })
  return (
    <FeedCommentRow
      data={data}
      feed={{ id: 1, style1: {} }}
      index={1}
      actionABTest={actionABTest}
      fetchCommentLike={({ like, likes }) => change({ ...data, mylike: like, likes })}
      fetchCommentUnwill={async ({ cancel }) => {
        // cancel 0 gives 1, marked; cancel 1 gives 0, the mark taken back.
        change({ ...data, is_unwill: 1 - cancel })
        return undefined
      }}
    />
  )
}

export default {
  name: 'FeedCommentRow',
  states: {
    平常: <Row />,
    很长: <Row u={he} ru={lin} t={long.repeat(3)} mylike={1} likes={12_800} />,
    有回复: <Row n={25} cmt={answers} />,
    '回复都在，可以踩': <Row actionABTest={1} n={3} cmt={answers} is_unwill={1} />,
    小助手写的: (
      <Row n={1} cmt={answers.slice(0, 1)} ai_rec_feed_count={3} ai_disclaimer_text="内容由 AI 生成，仅供参考" />
    ),
    '匿名，浅色图标': <Row actionABTest={2} u={hidden} time_str={undefined} ip_loc={undefined} likes={0} />,
  },
} satisfies Samples
