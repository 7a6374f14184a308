import { AppConfig } from '@/core/config/AppConfig'
import { withMemberCommonParams } from '@/core/member/withMemberCommonParams'
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { flag, number, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { richRuns } from '@/page/member/piece/RichDesc'

const card = record({
  level_info: record({ match_try: flag, schema: text }),
  member_info: record({
    btn: text,
    desc: text,
    /** The same as runs. */
    desc_new: richRuns,
    /** Where the block leads. */
    schema: text,
    tag: text,
    title: text,
  }),
  rank_info: record({ signed_today: flag, influence: number }),
  welfare_desc: text,
})

/** What the me tab says of the member's membership. */
export interface MemberCard extends Shaped<typeof card> {}

/** Stands in until the first answer, and after a failure. */
export const DEFAULT_MEMBER_INFO = {
  level_info: { match_try: false, schema: '' },
  member_info: { btn: '', desc: '', desc_new: [], schema: '', tag: '', title: '' },
  rank_info: { signed_today: false, influence: 0 },
  welfare_desc: '你有免费曝光待领取',
} satisfies MemberCard

export const readMemberCard: (reply: unknown) => MemberCard = readAs(card)

export const fetchMemberInfo = async (): Promise<MemberCard> =>
  kel_get('/n/platform/api/member/tab-sec-card', await withMemberCommonParams(), AppConfig.node).then(readMemberCard)
