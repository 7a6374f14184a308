/*
 * Answers a single status route from the recruiter record and the member id. Version 3 turns the
 * new style off and limits the search, while the texts and the payment fields are fixed.
 */
import { Hono } from 'hono'
import { recruiterOf } from '../../world/recruit/recruiters'
import { subscriptionsOf } from '../../world/recruit/subscriptions'
import type { ApiEnv } from '../ApiEnv'
import { ok } from '../reply'

/** What recruiters have and lack. Who works with the older tab has no recruiting membership. */
export const recruiterStatus = new Hono<ApiEnv>().basePath('/web/sdk/jobs/recruiter/status')

recruiterStatus.get('/', c => {
  const { world, member } = c.var
  const isOlder = recruiterOf(world, member.id).version === 3
  // Importing is open to member 1036 up to and including ten subscriptions; the eleventh turns it
  // off.
  return ok(c, {
    data: {
      newRecruitorStyle: !isOlder,
      search_limited: isOlder,
      can_import_subscribe: member.id === 1036 && subscriptionsOf(world, member.id).length <= 10,
      memberLevel: member.id === 1036 ? 6 : 5,
      paymentText: '升级招聘会员，查看更多人才动态',
      paymentStatus: 1,
      paymentDisabled: false,
      talentBankFeature: true,
      jumpMemberCenterFr: 'recruiter_index',
    },
  })
})
