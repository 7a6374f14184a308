/*
 * Gathers the operations on an anonymous post into one object, so that callers need a single
 * import. Many members are functions of neighbouring modules passed on as they are; the others add
 * a little around a request, such as merging in the login fields, filling a default or showing a
 * failure. The object holds no state, and what a call needs comes in as arguments, often with the
 * page context. Failures differ by member: some reach the caller, others end here in a message.
 */
import { linkFields } from '@/core/config/routeFields'
import { toJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'
import { toast } from '@/core/message/toast'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import type { AuthInfo } from '@/core/page/AuthInfo'
import type { PageContextValue } from '@/core/page/PageContext'
import { kt_post } from '@/core/request/kt_get'
import type { RequestError } from '@/core/request/RequestError'
import { withoutCredentials } from '@/core/request/withoutCredentials'
import { getResourceUri } from '@/core/share/getResourceUri'
import { sendAuthorityEmitter } from '@/page/content/gossip/actions/authorize'
import { fetchCancelGossiphDetailCollect, fetchGossiphDetailCollect } from '@/page/content/gossip/actions/collectGossip'
import { getCache, getDefaultUsername, sendComment } from '@/page/content/gossip/actions/commentGossip'
import { deleteGossip, deleteLocalGossip } from '@/page/content/gossip/actions/deleteGossip'
import { fetchFollowed } from '@/page/content/gossip/actions/followGossip'
import { gossipShotAsked, type SharedGossipImage } from '@/page/content/gossip/actions/gossipEvents'
import {
  handleClickFunctionItem,
  handleClickShareItem,
  resetShareUrl,
} from '@/page/content/gossip/actions/gossipPanelActions'
import {
  castVote,
  fetchShareTexts,
  type GossipVoteParams,
  getMiniProfile,
  takeVoteBack,
} from '@/page/content/gossip/api/gossipRequests'
import { type GossipOpening, openGossipDetail } from '@/page/content/gossip/open/openGossipDetail'
import {
  sendGossipCollectBroadcast,
  sendGossipFeedActionChangedBroadcast,
  sendGossipFollowedBroadcast,
} from '@/page/post/actions/gossipNews'
import { sendGossipDeleteBroadcast } from '@/page/post/actions/sendGossipDeleteBroadcast'
import type { Gossip } from '@/page/record/gossip/Gossip'
import type { GossipId } from '@/page/record/gossip/GossipId'
import KeltoFriend from '@/resource/share/KeltoFriend.png'

interface PageOfGossip {
  react_id?: string
  comments_orderby_mode?: number | string
}

/** What members do to an anonymous post, for whoever shows one. */
export const GossipActions = {
  // The empty default replaces only an undefined order; one that the caller names is passed on.
  openGossipDetail: ({ comments_orderby_mode = '', ...opening }: GossipOpening & PageOfGossip) =>
    openGossipDetail({ ...opening, comments_orderby_mode }),

  /** Through the host's own panel of channels. */
  async shareGossip({ gossip, context }: { gossip: Gossip; context: PageContextValue }) {
    const { id, egid, text, share_url, author } = gossip
    // Awaited before the panel opens, so a failed request rejects and no panel appears. A reply
    // without `desc` leaves just the prefix in the description.
    const { desc = '' } = await fetchShareTexts({ ...context.auth_info, gid: id, egid })
    const share = {
      title: text,
      desc: `热评：${desc}`,
      url: share_url,
      gossipId: id,
      gossip_author: author,
      icon_url: getResourceUri({ url: KeltoFriend }),
    }
    // The optional call does nothing on a host that lacks this method. The record crosses as JSON
    // text and passes through `withoutCredentials` first.
    KeltoNative.native_share_v5?.(context.react_id, 'all', withoutCredentials(toJson(share)))
  },

  // Later spreads win: a field in `params` replaces one of the same name from the link or the
  // login.
  fetchVote: ({ context, ...params }: GossipVoteParams & { context: PageContextValue }) =>
    castVote({ ...context.auth_info, ...linkFields(context.req), ...params }),
  // Unlike `fetchVote`, this takes the login fields directly and sends no link fields; leaving out
  // `auth_info` spreads nothing.
  cancelVote: (params: GossipVoteParams, auth_info?: AuthInfo) => takeVoteBack({ ...auth_info, ...params }),

  fetchFollowed,
  deleteGossip,
  deleteLocalGossip,
  fetchGossiphDetailCollect,
  fetchCancelGossiphDetailCollect,

  sendGossipFeedActionChangedBroadcast,
  sendGossipDeleteBroadcast,
  sendGossipCollectBroadcast,
  sendGossipFollowedBroadcast,

  handleClickShareItem,
  handleClickFunctionItem,
  resetShareUrl,

  async getMiniProfile(author?: { mpid?: GossipId; empid?: string }) {
    try {
      // The name means the imported request, not this method. The `await` matters: without it a
      // rejection would skip the catch below.
      return await getMiniProfile(author)
    } catch (error) {
      // Only an error with a truthy `err_code` gets this message, but every error is thrown on, so
      // callers must still handle it.
      if ((error as RequestError).err_code) toast('加载失败，请稍后再试')
      throw error
    }
  },

  sendComment,
  getDefaultUsername,
  getCache,

  /** Gives somebody new a card with which they may look into a circle. */
  async openNewcomerCard({ uid }: { uid: GossipId }) {
    try {
      const reply = await kt_post<{ ret?: unknown }>('go_gossip_zephrin/external/v2/circle/open_newcomer_card', { uid })
      // Success is the text 'true'; a boolean true would go to the error handler. Since the catch
      // also ends there, callers cannot tell the outcome from the promise.
      if (reply.ret === 'true') toast('体验卡开通成功')
      else toast_error_handler(reply)
    } catch (error) {
      toast_error_handler(error)
    }
  },

  sendAuthorityEmitter,
  sendShareGossipImgEmitter: (image: SharedGossipImage) => gossipShotAsked.send(image),
}
