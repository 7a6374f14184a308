import type { GossipId } from '@/page/record/gossip/GossipId'
import type { ReferendumOption, ReferendumRecord } from '@/page/record/gossip/ReferendumRecord'

export interface Privilege {
  text: string
  isVeto?: boolean
  vote_id?: GossipId
  option_id?: GossipId
}

/** What the company may do to a referendum. It counts votes twice only after a vote of its own. */
export function referendumPrivileges(referendum: ReferendumRecord): Privilege[] {
  const { can_privilege_option, one_vote_against, vote_id, vote_info } = referendum
  const { vote_options: [yes, no] = [], user_vote_info } = vote_info ?? {}
  const double = (text: string, option?: ReferendumOption) =>
    can_privilege_option && user_vote_info && option ? [{ text, vote_id: option.vote_id, option_id: option.id }] : []
  return [
    ...double('赞成翻倍', yes),
    ...(one_vote_against ? [{ text: '一票否决', isVeto: true, vote_id }] : []),
    ...double('反对翻倍', no),
  ]
}
