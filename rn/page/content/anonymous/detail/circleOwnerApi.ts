import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { flag, number, text } from '@/core/record/values'
import { kel_get, kel_post } from '@/core/request/kel_get'
import type { GossipId } from '@/page/record/gossip/GossipId'

/** Until the server's own names are known, these stand for them. */
const paths = {
  rights: 'gossip/v3/circle_menu_options',
  pick: 'gossip/v3/change_excellent',
  companyVisibility: 'gossip/v3/change_company_visible',
  internVisibility: 'gossip/v3/change_intern_visible',
}

interface PostOfCircle {
  gid?: GossipId
  circles?: GossipId
}

const circleRights = record({
  /** The member owns the circle. */
  is_admin: flag,
})

export interface CircleRights extends Shaped<typeof circleRights> {}

/** What the member may do to a post as one of its circle. */
export const menuOptionsApi = (post: PostOfCircle) =>
  kel_get(paths.rights, post).then(readAs(record({ data: circleRights })))

const pick = record({ data: record({ ret: number, msg: text }) })

/** The owner of a circle picks a post with `state` 1, no longer with 0. */
export const changeExcellent = (params: PostOfCircle & { state: number }) =>
  kel_post(paths.pick, params).then(readAs(pick))

interface Visibility {
  gid?: GossipId
  state: unknown
}

const changed = record({ result: text })

/** Whoever hides a post learns that it stays in sight, also when they have gone on. */
const lasting = { outlivesPage: true }

/** Who may see a post in its circle. */
export const changeCompanyGossipVisibleApi = (params: Visibility) =>
  kel_post(paths.companyVisibility, params, undefined, lasting).then(readAs(changed))
export const changeInternGossipVisibleApi = (params: Visibility) =>
  kel_post(paths.internVisibility, params, undefined, lasting).then(readAs(changed))
