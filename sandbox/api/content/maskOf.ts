/*
 * Finds the name and avatar under which a member comments, for the kind of name they picked.
 */
import { readJson } from '@/core/host/Json'
import type { CommentUserName } from '@/page/record/comment/CommentUserName'
import { commentNames } from '../../host/native/commentNames'
import type { Comment } from '../../world/posts/Post'
import { realName } from './commentRecord'

/** Members write under the names that their phone keeps for them. */
export function maskOf(member: number, kind: number): Comment['mask'] {
  if (kind === realName) return undefined
  const names = readJson<CommentUserName[]>(commentNames('normal_comment_usernames', { u: String(member) }), [])
  // A kind that the phone's list lacks, or an entry with an empty name, gives no mask, just as the
  // real name does.
  const { display_name: name, avatar } = names.find(({ username_type }) => username_type === kind) ?? {}
  return name ? { name, avatar } : undefined
}
