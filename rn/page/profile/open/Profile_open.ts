/*
 * Gathers the ways that lead out of a profile into one object: those to the web host come from
 * `webPages`, the chats, the avatar and the verification from modules of their own, and the rest
 * is written here. None of them relies on `this`, so a method can be handed over bare as a press
 * handler, as the title bar does with the search. Beside opening something, many also record the
 * tap. Host functions are called optionally: where the host lacks one, nothing opens, but the
 * record is still sent.
 */
import { AppConfig } from '@/core/config/AppConfig'
import { toJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'
import { open_contact_detail } from '@/core/navigation/openers/open_contact_detail'
import { openExpListPage } from '@/core/navigation/openers/openExpListPage'
import { openRNPage, openWebPage } from '@/core/navigation/openSchema'
import { currentPage } from '@/core/page/currentPage'
import { appendParams } from '@/core/util/urls'
import { contact_detail_new_ping } from '@/page/person/contact_detail_new_ping'
import { continueConnect, openChat, openUhChat } from '@/page/profile/open/chats'
import { openAvatarImage } from '@/page/profile/open/openAvatarImage'
import { openJudge } from '@/page/profile/open/openJudge'
import type { OnProfile, ProfileProps } from '@/page/profile/open/ProfileProps'
import { webPages } from '@/page/profile/open/webPages'

/** Where the buttons of a profile lead. */
export const Profile_open = {
  ...webPages,
  openChat,
  continueConnect,
  openUhChat,
  openAvatarImage,
  openJudge,

  /** The own profile, as others see it. */
  previewMyProfile({ card, mycard }: ProfileProps) {
    open_contact_detail({
      uid: mycard?.id,
      trackable_token: card?.trackable_token,
      query: { isPreviewingMyPublicProfile: true },
    })
    contact_detail_new_ping({ event_name: 'profile_detail_menu_preview_self' })
  },

  /** What the member may see of the viewer, and the other way round. */
  openSetPermissionPage({ card = {} }: ProfileProps = {}, buttonName?: string) {
    // The default for `card` covers only a missing one, so the host gets `{}` as JSON rather than
    // no value.
    KeltoNative.contact_block_setting?.(toJson(card), toJson({ is_show_blackbtn: 0 }))
    contact_detail_new_ping({ event_name: 'profile_detail_menu_click_perimission', buttonName })
  },

  openRankOrder({ card, uinfo }: ProfileProps, address?: string) {
    // Recorded ahead of the check, so a tap counts even where the member has no `rank_order` and
    // nothing opens.
    contact_detail_new_ping({ event_name: 'profile_detail_rank_order' })
    if (!uinfo?.rank_order) return
    const { profession, major } = uinfo.rank_order
    // An `address` from the caller wins over this list. An empty `encode_ktid` falls through to
    // `ktid`.
    const list = appendParams(`${AppConfig.node}contact/rank_top_list`, {
      profession,
      major,
      u2: card?.encode_ktid || card?.ktid,
      time: 'year',
      rank_type_v2: 'pf',
      province: '全国',
    })
    openWebPage(address || list, '影响力榜')
  },

  openExpList({ basicData = {}, id, isWork, pingParams }: OnProfile & { id?: string | number; isWork?: unknown }) {
    // A missing `isMe` counts as somebody else's page, since `!undefined` makes
    // `isPreviewingMyPublicProfile` true below.
    const { uinfo = {}, isMe, ta, card } = basicData
    // `pingParams` comes last, so a `ping_type` of its own replaces this one.
    if (pingParams) contact_detail_new_ping({ ping_type: 'openExpList', ...pingParams })
    openExpListPage({
      uinfo,
      exp_id: id,
      isWork,
      isPreviewingMyPublicProfile: !isMe,
      ta,
      dist: card?.dist,
      srcFrom: currentPage.req.srcFrom || 'Profile_open',
    })
  },

  openSearchContact() {
    // One value is both the event name and the `fr` of the address, so a change here alters both.
    const fr = 'profile_title_search_bar'
    contact_detail_new_ping({ event_name: fr, target_type: 'click' })
    const address = appendParams(`${AppConfig.node}search/contacts_all`, { blank: 'true', highlight: 'true', fr })
    const bar = { show_search_title: true, search_hint: '搜索人脉', search_focus: true }
    KeltoNative.open_web_with_data?.(address, '', true, '', toJson(bar))
  },

  /** Where a member adds the true name. */
  openNameGuidePage: () => openRNPage(currentPage, 'EditBusinessCard', { from: 'Profile_open' }),
}
