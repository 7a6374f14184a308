/*
 * Publishes a text written on a card into a combo circle and reports how it went. The order is:
 * flag and click event, the publishing itself, then on success the event and the broadcast, and
 * after a short wait the behaviour report, the toast and the callback. On failure a toast is all
 * that follows.
 */
import { toast } from '@/core/message/toast'
import { trackEvent } from '@/core/tracking/trackEvent'
import { uploadComboCircleBehavior } from '@/page/content/circle/api/internApi'
import { publishGossip } from '@/page/content/gossip/publishGossip'
import { broadcastCircleGossipPublished } from '@/page/content/publish/queue/broadcastCircleGossipPublished'

type Id = number | string

interface CardPublish {
  circle_id: Id
  /** The suggestion with which the text began. */
  postId?: Id
  columnName?: string
  content: string
  react_id: string
  /** Set while the text is on its way. */
  isSubmiting: { current: boolean }
  publishTips?: string
  successCallback?: () => void
}

const failed = '发布失败，请稍后再试'
const published = '发布成功!\n点击右上 + 可继续发帖'

export const AICardPublisher = {
  /** Answers the timer after which the member learns that the post is online; nothing when it is not. */
  async handleCardPublish({ circle_id, postId, columnName, content, react_id, isSubmiting, ...after }: CardPublish) {
    const fields = { combo_circle_id: circle_id, content_id: postId }
    // The handler sets this flag but does not look at it, so holding back a second send is up to
    // the caller who owns it.
    isSubmiting.current = true
    trackEvent('ai_textbox_send_click', { ...fields, column_name: columnName })
    const extra_infomation = {
      react_id,
      fr: 'ai_publish_card',
      link_card_src: 'combo_circle_post',
      combo_id: circle_id,
    }
    // A rejected request becomes undefined and so takes the same path as a reply whose result is
    // not "ok".
    const reply = await publishGossip(content, '', { labels: '61799', extra_infomation }).catch(() => undefined)
    // Cleared before the result is looked at, so the member can send again after a failure.
    isSubmiting.current = false
    if (reply?.result !== 'ok') {
      toast(failed)
      return
    }

    trackEvent('ai_textbox_cont_posted', { ...fields, gid: reply.gossip?.id })
    broadcastCircleGossipPublished(reply, react_id, { combo_id: circle_id })
    // The caller can clear this timer, for instance on leaving; then the report, the toast and the
    // callback all stay out, though the post is published.
    return setTimeout(async () => {
      // A missing postId is sent as an empty text, while a postId of 0 is sent as "0".
      const behavior = { op_type: 3, combo_id: circle_id, content_id: String(postId ?? '') }
      // A failed report is swallowed, since the post is already out and the member should still
      // get the toast.
      await uploadComboCircleBehavior(behavior).catch(() => undefined)
      toast(after.publishTips || published)
      after.successCallback?.()
    }, 300)
  },
}
