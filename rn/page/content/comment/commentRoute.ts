import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { number, text } from '@/core/record/values'
import { toldComment } from '@/page/record/comment/CommentRecord'

/** What the pages of comments and of answers are opened with. */
export const commentRoute = record({
  /** The post: `id` on the pages of all comments, `fid` or `gid` on those of answers. */
  id: text,
  fid: text,
  gid: text,
  egid: text,
  ftype: number,
  /** The comment, and the answer that is pointed at. */
  cid: text,
  lv2_cid: text,
  /** The answer that the member wants to answer. */
  lv2CommentData: toldComment,
  fr: text,
  from: text,
  extra_tab: text,
  scene: text,
  type: text,
  srcPingArgs: text,
  level2_titlebar_icon: text,
  /** 1 opens the input. */
  keyboard: number,
  openKeyboard: number,
  from_notice: number,
})

export interface CommentRoute extends Partial<Shaped<typeof commentRoute>> {}
