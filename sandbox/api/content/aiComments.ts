import { Hono } from 'hono'
import type { ApiEnv } from '../ApiEnv'
import { ok } from '../reply'

/** Ready-made comments, and the posts that go with those of the assistant. */
export const aiComments = new Hono<ApiEnv>().basePath('/open/go_gossip_zephrin/external/v2/ai_comment')

const top = [
  '我们公司也是这样，后来是怎么谈下来的？',
  '同意，先把交接写清楚再说别的',
  '想听听做过管理的人怎么看',
  '@AI小栖 帮我总结一下大家的看法',
]
const betweenComments = [
  '换作是你，会当面说还是写邮件？',
  '有没有类似的经历，最后怎么样了？',
  '@AI小栖 这种情况劳动法怎么规定？',
]

aiComments.get('/guide_comments', c =>
  ok(c, {
    guide_comments_by_position: [
      { position: 'top', comments: top },
      { position: 'cmt_flow', comments: betweenComments },
    ],
  }),
)

aiComments.get('/rec_feeds', c => ok(c, { feeds: [] }))
