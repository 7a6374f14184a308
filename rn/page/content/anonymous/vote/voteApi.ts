/*
 * Sends a written vote to the server and reads the number that it gets there. The shapes of the
 * request and of the reply stand here, so that callers deal with plain fields.
 */
import { linkFields } from '@/core/config/routeFields'
import { toJson } from '@/core/host/Json'
import type { PageContextValue } from '@/core/page/PageContext'
import { readAs, record } from '@/core/record/record'
import { idIfAny } from '@/core/record/values'
import { kel_post } from '@/core/request/kel_get'

export interface WrittenVote {
  subject: string
  /** 1 for a single choice, -1 for several. */
  upper_limit: number
  options: readonly { option_content: string }[]
  /** 1: the results are there for those too who have not voted. */
  allow_direct_view: number
}

/**
 * A reply may lack the number, so callers have to deal with undefined.
 */
const created = record({ vote_id: idIfAny })

export const createVoteApi = ({ auth_info, req }: PageContextValue, webcid: string, vote: WrittenVote) => {
  // Later fields win: webcid and u replace fields of the same name from the link. The vote itself
  // travels as one JSON text.
  const params = { ...auth_info, ...linkFields(req), webcid, u: auth_info.u, vote_info: toJson(vote) }
  // The request is marked to outlive the page, as the member may close it before the answer
  // arrives.
  return kel_post('gossip/v3/create_vote', params, undefined, { outlivesPage: true }).then(readAs(created))
}
