import { readAs, record } from '@/core/record/record'
import type { Shape, Shaped } from '@/core/record/Shape'
import { flag, listOf, number, text } from '@/core/record/values'
import { kel_get, kel_post } from '@/core/request/kel_get'
import { circlePaths } from '@/page/content/circle/api/circlePaths'
import { askWithGossipNews } from '@/page/post/actions/askWithGossipNews'
import { gossip } from '@/page/record/gossip/Gossip'

type Id = number | string

interface Member {
  uid: string
}

/** Some answers have their fields under `data`. */
const within =
  <Fields extends object>(fields: Shape<Fields>): Shape<Fields> =>
  value =>
    fields((value as { data?: unknown } | undefined)?.data ?? value)

const education = within(record({ should_popup: flag, popup_count: number }))

/** Whether to tell the member that their school is certified by now, and how often that was done. */
export const getBigCompanyExposureEduCertStatus = (member: Member) =>
  kel_get(circlePaths.exposureEducation, { ...member }).then(readAs(education))

const offer = record({
  should_popup: flag,
  /** Why nothing is offered. */
  toast_text: text,
  popup_info: record({ button_text: text, sub_title: text }),
  has_school: flag,
  is_edu_certified: flag,
})

export interface ExposureOffer extends Shaped<typeof offer> {}

/** Whether the member's post can be shown in the circles of big companies, and what that still needs. */
export const checkBigCompanyExposureAfterPublish = (member: Member) =>
  kel_get(circlePaths.exposureOffer, { ...member }).then(readAs(within(offer)))

export const reportBigCompanyExposureConfirmClick = (member: Member) =>
  kel_post(circlePaths.exposureConfirmed, { ...member })

interface Behavior {
  /** 3 for a post that began with a text of the assistant. */
  op_type: number
  combo_id: Id
  content_id: string
}

export const uploadComboCircleBehavior = (behavior: Behavior) =>
  kel_post(circlePaths.combinedBehavior, { ...behavior }, undefined, { outlivesPage: true })

const cards = record({ cards: listOf(gossip), has_more: flag })

/** What stands at the top of the answer comes before what lies in it. */
const cardPage = (value: unknown): Shaped<typeof cards> => ({
  ...cards((value as { data?: unknown } | undefined)?.data),
  ...cards(value),
})

interface PageQuery {
  /** The member. */
  u: Id
  /** From 0. */
  page: number
  count: number
}

const askCards = (path: string, query: PageQuery) =>
  askWithGossipNews(() => kel_get(path, { ...query }).then(cardPage), 'cards')

/** Posts of interns who want to come to the company, in one of two orders. */
export const getInternExposePosts = (query: PageQuery & { sort_mode: Id; target_circle_cid: Id }) =>
  askCards(circlePaths.exposedPosts, query)

/** The member's own that companies see. */
export const getMyInternExposePosts = (query: PageQuery) => askCards(circlePaths.ownExposedPosts, query)

/** Companies that look for interns. */
export const getInternRecruitPosts = (query: PageQuery) => askCards(circlePaths.recruitingPosts, query)
