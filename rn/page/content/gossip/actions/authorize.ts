import { AppConfig } from '@/core/config/AppConfig'
import { hearAll } from '@/core/events/broadcastOf'
import type { PageContextValue } from '@/core/page/PageContext'
import { text } from '@/core/record/values'
import { forRun } from '@/core/storage/runMemory'
import { appendParams } from '@/core/util/urls'
import { gossipAuthorityMissing } from '@/page/content/gossip/actions/gossipEvents'
import { verificationAsked } from '@/page/content/gossip/card/gossipVerification'
import { showGossipCircleJudgeAlert } from '@/page/post/actions/feedPrompts'
import type { Gossip } from '@/page/record/gossip/Gossip'
import { getVerification } from '@/page/record/gossip/getVerification'

export type GossipOperation = 'SHARE' | 'LIKE' | 'COMMENT' | 'COMMENTBOX' | 'VOTE'

type Post = Pick<Gossip, 'auth_operation_set' | 'unjudged_circle_tip' | 'target'>

interface Intent {
  actionType: GossipOperation
  sourceData?: Post
  context?: PageContextValue
}

/** A post names the operations for which a member first has to prove where they work. */
export const authorize = ({ actionType, sourceData }: Intent) =>
  operationsIn(sourceData?.auth_operation_set).includes(actionType === 'COMMENTBOX' ? 'COMMENT' : actionType)
    ? 'DENY'
    : 'ALLOW'

/** They come as a list, or as one text with commas. */
const operationsIn = (set: unknown) =>
  (Array.isArray(set) ? set : typeof set === 'string' ? set.split(',') : []).map(operation =>
    text(operation)?.trim().toUpperCase(),
  )

/** True when the member may not do it. They are then told why, and the caller stops. */
export function requestAuthorize(actionType: GossipOperation, sourceData?: Post, context?: PageContextValue) {
  const isDenied = authorize({ actionType, sourceData, context }) === 'DENY'
  if (isDenied) askToVerify(sourceData)
  return isDenied
}

const askToVerify = (post?: Post) =>
  showGossipCircleJudgeAlert((post && getVerification(post).target) || `${AppConfig.node}profile/auth_detail?dstu=-1`)

/** Where a member proves one job. */
const judgePageOf = (id: number | string) =>
  appendParams(`${AppConfig.node}contact/auth_guide`, { id, expType: 'work', from: 'gossip', fromchain: 'gossip' })

/** Some posts and circles may be looked at, and no more: the page in front says so. */
export const sendAuthorityEmitter = () => gossipAuthorityMissing.send()

const prompts = forRun(() => ({ pages: 0, stop: () => {} }))

/** For pages on which that can happen, from mount to unmount. However many are open, the member is asked once. */
export function responseAuthorize(_page?: PageContextValue) {
  const open = prompts()
  open.pages += 1
  if (open.pages > 1) return
  open.stop = hearAll(
    gossipAuthorityMissing.hear(() => askToVerify()),
    verificationAsked.hear(({ work_exp_id }) => showGossipCircleJudgeAlert(judgePageOf(work_exp_id))),
  )
}

export function removeEventEmitter() {
  const open = prompts()
  if (open.pages === 0) return
  open.pages -= 1
  if (open.pages === 0) open.stop()
}
