import type { Post } from './Post'
import { postExtras } from './postExtras'

/** Members who show few of their posts on their profile: so many, or nothing but jobs. */
const limits: Record<number, number | 'jobs' | undefined> = { 1012: 'jobs', 1014: 1, 1021: 0 }

const offersJob = ({ id }: Post) => Boolean(postExtras[id]?.post?.is_job_card)

/** The posts that a member's profile has, the newest first. */
export function shownOnProfile(member: number, posts: Post[]) {
  const own = posts.filter(({ author, card }) => author === member && !card).sort((one, other) => other.at - one.at)
  const limit = limits[member]
  return limit === 'jobs' ? own.filter(offersJob) : own.slice(0, limit)
}
