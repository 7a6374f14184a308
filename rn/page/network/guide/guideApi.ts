/*
 * Talks to the server for the guide: reads and advances the progress, fetches people to suggest,
 * and asks whom a new friend would bring. The functions differ in how they fail, and callers
 * depend on that: some turn a failure into an empty value, others let it reach the caller.
 */
import { AppConfig } from '@/core/config/AppConfig'
import type { PageContextValue } from '@/core/page/PageContext'
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { filledText, id, listOf, number, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { n_fetch } from '@/core/request/n_fetch'
import { serverPaths } from '@/page/network/data/serverPaths'
import { contactCardData } from '@/page/record/person/ContactCardData'

const guideInfo = record({
  /** 0 once the guide is over. */
  show_guide: number,
  progress_rate: number,
  user_type: id,
})

/** How far a new member has come. */
export interface GuideInfo extends Shaped<typeof guideInfo> {}

/**
 * A failure is not caught here, so the caller has to deal with it.
 */
export const getGuideInfo = () => kel_get(serverPaths.guideState, null, AppConfig.node).then(readAs(guideInfo))

export const add_guide_show_count = () => kel_get(serverPaths.guideShown, null, AppConfig.node).then(readAs(guideInfo))

/**
 * A failed report is swallowed and gives undefined, so it cannot interrupt the guide.
 */
export const add_guide_progress_rate = (progress_rate: number) =>
  kel_get(serverPaths.guideProgress, { progress_rate }, AppConfig.node).catch(() => undefined)

const group = record({ result: text, title: filledText, users: listOf(contactCardData) })

/** People of one kind, such as colleagues. */
export interface GuideGroup extends Shaped<typeof group> {}

/** Whom the member may know. A failure finds nobody. */
export async function get_guide_remmend_users(rec_type: string, user_type: unknown, context: PageContextValue) {
  // One batch of 30 at most; no further page is asked for.
  const query = { rec_type, page: 0, count: 30, user_type }
  const path = '/contact/recommend/v5/get_guide_remmend_users'
  // A failed request becomes an empty group. Its result is not ok either, so failure and refusal
  // both end as {}.
  const reply = await n_fetch(path, { query }, context).then(readAs(group), (): GuideGroup => ({}))
  return reply.result === 'ok' ? reply : {}
}

const feedback = record({
  result: text,
  company_infos: listOf(record({ logo: text, cname: text, cnum: number })),
  company_num: number,
})

/** Whom the member will meet through somebody. */
export interface AppliedDialogData extends Shaped<typeof feedback> {}

/**
 * Unlike the suggestions, this rejects on a failure as well as on a refusal. A caller that gets a
 * value can count on its result being ok.
 */
export async function fetchAppliedDialogData(uid2: number | string, context: PageContextValue) {
  const reply = await n_fetch('/contact/v5/add_friend_feedback', { query: { uid2 } }, context).then(readAs(feedback))
  if (reply.result !== 'ok') throw new Error('No feedback')
  return reply
}
