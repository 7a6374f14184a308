import { toJson } from '@/core/host/Json'
import type { ShareInfo } from '@/page/post/actions/shareInfo'

type Target = Pick<ShareInfo, 'share_publish_text' | 'user_webcid' | 'combo_id'>

/** The circle of the interns, as the server calls it. */
const internCircle = '10000'

/** How the host's editor is filled when a content is shared as a post: a plain one, or one in a circle. */
export function publishFields({ share_publish_text, user_webcid, combo_id }: Target, imgs?: unknown) {
  const fields = { imgs, content_text: share_publish_text }
  if (user_webcid) {
    const extra = { webcid: user_webcid, labels: '16704,0', tab_id: 'default', link_card_src: 'share' }
    return {
      ...fields,
      title: '发同事圈',
      text_holder: '友善交流、真诚对话，让我们共建友好互助的和谐同事圈~',
      circle_type: 5,
      extra_infomation: toJson(extra),
    }
  }
  if (String(combo_id) === internCircle) {
    const pub_users_source = 'combo_circle_intern_usernames'
    const extra = {
      combo_id,
      tab_id: 'default',
      labels: '61236,61881',
      link_card_src: 'intern_circle_post_and_share',
      pub_users_source,
      share_channel: 'kelto_gossip_circle',
    }
    return {
      ...fields,
      title: '发实习圈',
      text_holder: '说上几句吧...',
      combo_circle_type: 'intern',
      pub_users_source,
      circle_type: 8,
      extra_infomation: toJson(extra),
    }
  }
  return { ...fields, extra_infomation: toJson({ link_card_src: 'share' }) }
}
