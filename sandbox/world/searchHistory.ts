import { worldPart } from './worldPart'

interface SearchHistory {
  /** The last first. */
  words: string[]
  /** Whoever was looked at from a search, by id. The last first. */
  people: number[]
}

const byMember = worldPart(
  () => new Map<number, SearchHistory>([[1001, { words: ['产品', '鹿栈', '前端工程师'], people: [1007, 1121, 1005] }]]),
)

/** What a member has searched for. Most have not searched yet. */
export function searchHistory(world: Parameters<typeof byMember>[0], member: number) {
  const known = byMember(world).get(member) ?? { words: [], people: [] }
  byMember(world).set(member, known)
  return known
}
