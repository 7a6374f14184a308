/*
 * Holds what the cards, the sheet and the profile do with a lead: opening its pages, claiming it,
 * and choosing the words and icons shown for it. The functions keep no state; they work from the
 * lead and the viewer's membership passed in. The ones that open something check their target
 * first and quietly do nothing without one. A claim goes to the server first, and the other pages
 * are told only after it has succeeded.
 */
import type { IconKind } from '@/components/icon/iconPictures'
import { AppConfig } from '@/core/config/AppConfig'
import { open_contact_detail } from '@/core/navigation/openers/open_contact_detail'
import { openNodePage } from '@/core/navigation/openers/openNodePage'
import { openSchema } from '@/core/navigation/openSchema'
import type { AuthInfo } from '@/core/page/AuthInfo'
import type { AddFriendOptions, DialogPresenter } from '@/page/network/AddFriendOptions'
import { getLine2 } from '@/page/network/card/contactLines'
import { type ClaimReply, claimLead, tellClaimed, toastClaimed } from '@/page/network/sale/claimLead'
import type { Lead } from '@/page/network/sale/Lead'
import { tryAddFriend } from '@/page/network/tryAddFriend'

/** Nobody's profile. */
const team = 82

/** A company has no profile of a person, nor has who stays anonymous. */
export const hasProfile = ({ id, ktid, type, is_no_jump_profile, is_anony }: Lead) =>
  !type && !is_no_jump_profile && !is_anony && Number(ktid || id) !== team

/** Opens the profile of a lead who has one. */
export function goToDetail(
  lead: Lead = {},
  from?: string,
  { position, sid }: { position?: number; sid?: string } = {},
) {
  const { id, ktid, outofrel, trackable_token } = lead
  if (!hasProfile(lead)) return
  // The query always names a source and a position, "nofr" and null when the caller gives none,
  // while the outer `from` may stay undefined.
  open_contact_detail({
    uid: id || ktid,
    trackable_token,
    from,
    query: { from: from || 'nofr', position: position ?? null, outofrel, sid },
  })
}

const distances: Partial<Record<number, string>> = { 1: '好友', 2: '二度人脉', 3: '三度人脉' }

interface Viewer {
  /** 1 while the viewer's own membership lasts. */
  my_mem_st?: number
}

/**
 * Returns a single label or a list of them, so `getTagRelations` wraps and flattens the result.
 * The lock is tested before the case for members: distance 3 with a lock gives one label to a
 * viewer without membership and two to a member. Distance 1 is never treated as locked.
 */
export function getDistRelations({ dist = 0, my_mem_st = 0, lock }: Viewer & Pick<Lead, 'dist' | 'lock'>) {
  const label = distances[dist]
  // Distances other than 1 to 3, and a missing one, have no words.
  if (!label) return []
  if (my_mem_st !== 1 && lock && dist > 1) return ['人脉圈外']
  return my_mem_st === 1 && dist === 3 ? ['人脉圈外', '会员可见'] : label
}

interface TagOptions extends Viewer {
  contact?: Lead
  /** Friends in common, and the field of work. */
  need_cmf?: boolean
  /**
   * This and `need_cmf` matter only for a lead without `relations`, because only then is
   * `getLine2` asked.
   */
  need_pf_major?: boolean
}

/** The words under a lead. */
export function getTagRelations({ contact = {}, my_mem_st, need_cmf, need_pf_major }: TagOptions) {
  // No lead at all gives no words, so `getLine2` is not asked about an empty object.
  if (Object.keys(contact).length === 0) return []
  const { loc, relations, dist, lock } = contact
  const joined = relations || getLine2(contact, need_cmf, need_pf_major)
  // Splits at the full-width comma. With no place, "同事，，校友" and distance 1, the parts are an empty
  // place, 同事, an empty part, 校友 and 好友; the filter leaves the last three that have words.
  return [loc, ...joined.split('，'), ...[getDistRelations({ dist, lock, my_mem_st })].flat()].filter(
    (label): label is string => Boolean(label),
  )
}

interface Control {
  icon: IconKind
  title: string
  /** Of the icon. */
  color?: 'blue' | 'black'
}

interface FollowLook {
  is_follow?: boolean
  follow_icon_color?: 'blue' | 'black'
  cancel_text?: string
}

/**
 * The chosen colour counts only for a claimed lead, as the plus is always blue. An empty
 * `cancel_text` falls back to the default title.
 */
export const getFollowInfo = ({ is_follow = false, follow_icon_color = 'blue', cancel_text }: FollowLook): Control =>
  is_follow
    ? { icon: 'tick', title: cancel_text || '已领取', color: follow_icon_color }
    : { icon: 'plus', title: '领取', color: 'blue' }

/**
 * `is_follow` is how the lead stands before the call: false claims it, true releases it.
 */
interface Claim {
  uid2?: number | string
  is_follow?: boolean
  from?: string
}

/** Claims a lead, or releases who is claimed. Every open page hears it. */
export async function onFollowAction({
  uid2 = 0,
  is_follow = false,
  from = 'follow_action',
}: Claim): Promise<ClaimReply> {
  // Without an id no request is made. The empty reply has no `ret`, so callers that test for 1
  // take it as not done.
  if (!uid2) return {}
  const claim = { uid2, is_follow, channel: from }
  const reply = await claimLead(claim)
  // Any other `ret` is handed back without news, so open lists keep their state. If the request
  // throws, the error reaches the caller, which has to catch it.
  if (reply.ret === 1) {
    tellClaimed(claim)
    toastClaimed(claim)
  }
  return reply
}

/** Opens the chat. */
export function toIM(id?: number | string, react_id = '', fr = '') {
  // A number must be above zero and a string must not be empty, so 0, -1 and "" open nothing.
  if (typeof id === 'number' ? id > 0 : id) openSchema(react_id, `vornkelto://messagebox?id=${id}&fr=${fr}`)
}

/** Writes to somebody at once, or invites to a call: both on a web page. */
export function goUhChat(u2?: number | string, from = 'fc_search', is_phone: number | string = 0) {
  // `Number` lets both 1 and "1" choose the title for calls; every other value gets the title for
  // writing.
  const title = Number(is_phone) === 1 ? '电话邀约' : '极速联系'
  if (u2) openNodePage('bizmember/uh_chat', { u2, from, is_phone }, { title, flag: false, data: '' })
}

/**
 * Any state other than "applied" offers to add the friend.
 */
export function getAddInfo(state = 'addfr', isShort = false): Control {
  if (state === 'applied') return { icon: 'tick', title: isShort ? '已申请' : '好友申请中' }
  return { icon: 'plus', title: isShort ? '+ 好友' : '加好友' }
}

interface Request {
  search_value?: string
  auth_info?: Partial<AuthInfo>
  u1?: number | string
  u2: number | string
  from?: string
  options?: AddFriendOptions
  dialog?: DialogPresenter | null
  extra?: { sid?: string }
}

/**
 * Turns named options into the fixed order of arguments that `tryAddFriend` takes. That order must
 * be kept in step with it. A null dialog is passed on as undefined.
 */
export const addFriend = ({
  search_value = '',
  auth_info = {},
  u1,
  u2,
  from,
  options = {},
  dialog,
  extra = {},
}: Request) => tryAddFriend(search_value, auth_info, AppConfig, u1, u2, from, options, dialog ?? undefined, extra)

const callTexts: Partial<Record<number, string>> = {
  1: '点击发起电话沟通邀约',
  2: '暂时无法电话沟通',
  3: '对方确认后即可电话沟通',
  4: '暂时无法电话沟通',
  5: '点击立即拨打电话',
}

/** What the call control says of an invitation. */
export function getCallInfo({ status = 0, icon = '' }: { status?: number; icon?: string }) {
  const desc = callTexts[status]
  // A status without a text, such as 0 or 6, gives an empty object, so a caller has to expect that
  // `title` and `desc` are missing.
  return desc ? { status, icon, title: '电话沟通', desc } : {}
}
