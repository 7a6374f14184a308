import { readHostJson } from '@/core/host/askHost'
import { KeltoNative } from '@/core/host/KeltoNative'
import { readSubscriptionGroup } from '@/core/member/readSubscriptionGroup'
import { currentPage } from '@/core/page/currentPage'

/** 1 for the app from Google Play, which may not sell everything. Requests carry the number as it is. */
export const isGooglePlay = async () => (currentPage.auth_info.channel === 'googlePlay' ? 1 : 0)

/** Adds what every request about memberships and their prices carries. */
export async function withMemberCommonParams<Params extends object>(
  params = {} as Params,
  { include_intro_offer = false } = {},
) {
  const ids = include_intro_offer ? await eligibleGroupIds() : []
  return {
    ...params,
    is_google_play: await isGooglePlay(),
    ...(ids.length > 0 && { has_eligible_group_ids: 1, eligible_group_ids: ids.join(',') }),
  }
}

async function eligibleGroupIds() {
  const groups = await readHostJson([], KeltoNative.getSubscriptionGroups)
  return groups.map(readSubscriptionGroup).flatMap(group => (group?.eligible ? group.subscription_group_id : []))
}
