import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { filledText, id, listOf, number, text, textIfAny } from '@/core/record/values'

export const topicCircle = record({
  id,
  name: text,
  icon: text,
  target: text,
  /** 5 is the circle of a company, and `eid` its id. */
  circle_type: number,
  eid: textIfAny,
})

export const globalTopic = record(
  {
    id,
    name: filledText,
    /** What stands under the name. */
    desc: text,
    /** The app route of its page. */
    schema: text,
    join_status: number,
    feed_count: number,
    /** How many take part, in the server's words, and the logos of their companies. */
    joined_users: text,
    company_logos: listOf(filledText),
    /** In the server's words, while a topic of the member waits to be looked through. */
    review_status: text,
    circles: listOf(topicCircle),
  },
  'id',
  'name',
)

/** A topic of the whole community, as lists have it. */
export interface GlobalTopic extends Shaped<typeof globalTopic> {}
