import { record } from '@/core/record/record'
import type { Shape, Shaped } from '@/core/record/Shape'
import { flag, id, listOf, text } from '@/core/record/values'

type Id = string | number

/** One post, or several that share a line. */
const posts: Shape<Id | Id[]> = value => {
  const ids = listOf(id)(value)
  return ids?.length === 0 ? undefined : (ids ?? id(value))
}

export const briefFeed = record(
  { fid: posts, avatar_list: listOf(text), name: text, text, has_pic: flag, has_video: flag },
  'fid',
)

/** What friends have posted, in one line. */
export interface BriefFeed extends Shaped<typeof briefFeed> {
  /** The tab of the friends' feed in which it stands. */
  extra_tab?: 'acquaint_friend' | 'all'
}
