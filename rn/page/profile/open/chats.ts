/*
 * Opens conversations with the member of a profile. `openChat` and `continueConnect` share one
 * call to the host's chat and differ in the flags and the record, while `openUhChat` goes to a web
 * page instead. Fields of the page's own route are read from `req` and passed on.
 */
import { plainReq, readRoute } from '@/core/config/routeFields'
import { KeltoNative } from '@/core/host/KeltoNative'
import { openNodePage } from '@/core/navigation/openers/openNodePage'
import { record } from '@/core/record/record'
import { number, text } from '@/core/record/values'
import { contact_detail_new_ping } from '@/page/person/contact_detail_new_ping'
import type { OnRoute } from '@/page/profile/open/ProfileProps'
import { readLicInfo } from '@/page/recruit/readLicInfo'

const route = record({ mid: text, anonymousTalk: number, fromPhonebook: number })

/**
 * A missing `mid` reaches the host as null, a missing member id as an empty string. The flags stay
 * false unless `openChat` sets them.
 */
const openHostChat = ({ req, basicData }: OnRoute, isAnonymous = false, isFromPhonebook = false) =>
  KeltoNative.chat?.(
    readRoute(req, route).mid || null,
    String(basicData?.uinfo?.id ?? ''),
    isAnonymous,
    null,
    isFromPhonebook,
  )

/** The chat with the member. */
export async function openChat({ pingParams, ...page }: OnRoute) {
  // Only the number 1 switches a flag on; 0 or a missing field leaves it off.
  const { anonymousTalk, fromPhonebook } = readRoute(page.req, route)
  openHostChat(page, anonymousTalk === 1, fromPhonebook === 1)
  // The chat is opened first, so it need not wait for `readLicInfo`. `pingParams` is spread last
  // and overrides equal fields.
  contact_detail_new_ping({
    event_name: 'profile_detail_bottom_btn_send_msg',
    req: page.req,
    ...(await readLicInfo()),
    ...pingParams,
  })
}

/** The same where the two have written to each other already. */
export const continueConnect = (page: OnRoute = {}) => openHostChat(page)

/** Writes to somebody who is no friend yet. */
export function openUhChat({ showNewMemberTip, req, basicData }: OnRoute & { showNewMemberTip?: { show?: unknown } }) {
  // The route's own `fr` moves to `fr2`, because `fr` has to say `profile` here.
  const { biz, sid, type, from, fr, uh_jid, voyager_params_page } = plainReq(req)
  const query = {
    u2: basicData?.card?.id,
    biz,
    sid,
    type,
    from,
    fr2: fr,
    uh_jid,
    voyager_params_page,
    fr: 'profile',
    show_new_member_tip: showNewMemberTip?.show || 0,
  }
  openNodePage('uh_chat', query, { title: '极速联系', flag: false })
}
