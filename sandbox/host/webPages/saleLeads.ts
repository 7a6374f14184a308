/*
 * Covers contact with sale leads. Quick contact only tells and seeing the visitors only asks; the
 * invitation and the follow ask first and tell after an ok reply.
 */
import type { WebPages } from './WebButton'

const pages: WebPages = {
  'bizmember/uh_chat': [
    {
      text: '发送极速联系',
      tell: ({ u2 }) => ({ action: 'member_uh_chat_send_success', data: { u2 } }),
    },
    {
      text: '发送电话邀约',
      ask: ({ u2 }) => `sdk/member/sale_member/send_invitation?receiver_uid=${u2}`,
      tell: ({ u2 }) => ({ action: 'member_sale_send_invitation_success', data: { uid: u2, status: 3 } }),
    },
  ],
  'member/search_follow': [
    {
      text: '领取裴照',
      // The person is fixed: 1102 stands here and in the news below, so both must change together.
      ask: () => 'sdk/member/member_sale_follow?uid2=1102',
      tell: () => ({ action: 'member_sale_follow', data: { uid2: 1102, is_follow: true } }),
      stays: true,
    },
  ],
  'member/feed_visitor/list': [
    { text: '看完访客', ask: ({ feed_id }) => `sdk/member/sale_member/visitors_seen?feed_id=${feed_id}` },
  ],
}

export default pages
