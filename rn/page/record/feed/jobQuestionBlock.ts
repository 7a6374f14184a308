import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { flag, id, listOf, number, text } from '@/core/record/values'
import { jobCard, postHeader, postImage } from '@/page/record/feed/PostBlock'
import { pings } from '@/page/record/feed/pings'
import { ifAny } from '@/page/record/gossip/checkTrue'

/** A question about a job or a company, alone or with one of its answers. */
export const jobQuestionBlock = record({
  id,
  /** Who asks. */
  header: postHeader,
  title: text,
  text,
  desc: text,
  imgs: listOf(postImage),
  imgs_click_ping: text,
  imgs_click_pings: pings,
  target: text,
  jd: ifAny(jobCard),
  is_my_concern: flag,
  is_marked_good: flag,
  answer_cnt: number,
  /** What an answer earns. */
  influence: number,
  answer: record({ header: postHeader, text }),
  /** Of the answer. */
  likes: number,
})

export interface JobQuestionBlock extends Shaped<typeof jobQuestionBlock> {}
