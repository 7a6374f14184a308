import { readJson } from '@/core/host/Json'
import type { Poll } from '../../world/posts/polls'

/** What a comment shows of the vote that it explains. */
export function votedFor(poll?: Poll, voteInfo?: string) {
  const { type, ids = [] } = readJson<{ type?: number; ids?: unknown[] }>(voteInfo, {})
  const chosen = poll?.options.filter(({ id }) => ids.map(String).includes(String(id))) ?? []
  return type === 1 && chosen.length > 0 ? `投给了${chosen.map(({ text }) => `“${text}”`).join('、')}` : undefined
}
