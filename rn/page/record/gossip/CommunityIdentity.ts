import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { number, text } from '@/core/record/values'

/** 2 is in review, 4 was changed less than 30 days ago: neither may be changed now. `tips` is how the server says so. */
const reviewed = { status: number, tips: text }

export const communityIdentity = record({
  nickname: record({ nickname: text, ...reviewed }),
  avatar: record({ avatar_url: text, ...reviewed }),
})

/** Under which name and picture the member writes anonymously. */
export interface CommunityIdentity extends Shaped<typeof communityIdentity> {}
