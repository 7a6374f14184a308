/*
 * Sends one text into a combined circle and reports how it went. The click is tracked first, then
 * the member's profile is checked, and then the post is sent. Success is tracked, passed to
 * onSuccess and announced by a toast. The boolean answer tells the form whether to empty its box.
 */
import { useSending } from '@/core/form/useSending'
import { toast } from '@/core/message/toast'
import { usePageContext } from '@/core/page/PageContext'
import { trackEvent } from '@/core/tracking/trackEvent'
import { badProfileIntercept } from '@/page/content/badProfileIntercept'
import { type PublishedGossip, publishGossip } from '@/page/content/gossip/publishGossip'
import type { AiSuggestion } from '@/page/content/publish/aiText/AiColumn'

export interface PublishedAiText extends PublishedGossip {
  /** The suggestion that it began with. */
  post_id?: AiSuggestion['id']
}

interface Options {
  combo_circle_id: number | string
  onSuccess: (reply: PublishedAiText) => void
}

export interface AiText {
  text: string
  /** Where it comes from. */
  content_id?: AiSuggestion['id']
  column_name?: string
}

const scene = 'combination_user_guide'

/** Publishes texts into a combined circle, one at a time. Answers whether it is online. */
export function useAiTextPublish({ combo_circle_id, onSuccess }: Options) {
  const { react_id } = usePageContext()
  const track = (event: string, fields: object) => trackEvent(event, { combo_circle_id, scene, ...fields })

  const { isSending, send } = useSending(async ({ text, content_id, column_name }: AiText) => {
    track('ai_textbox_send_click', { content_id, column_name })
    // A false answer ends the attempt without a failure toast, and the form keeps the text.
    if (!(await badProfileIntercept())) return false
    const extra_infomation = { react_id, fr: scene, link_card_src: 'combo_circle_post', combo_id: combo_circle_id }
    const options = { labels: '61799', publish_event_name: 'combination_user_guide_ai_pub', extra_infomation }
    // A rejected request becomes undefined, so it takes the same failure branch as a reply whose
    // result is not ok.
    const reply = await publishGossip(text, '', options).catch(() => undefined)
    if (reply?.result !== 'ok') {
      toast('发布失败，请稍后再试')
      return false
    }
    track('ai_textbox_cont_posted', { content_id, gid: reply.gossip?.id })
    // The id of the suggestion is added to the reply as post_id, even when the member has
    // rewritten the text.
    onSuccess({ ...reply, post_id: content_id })
    toast('发布成功')
    return true
  })
  return { isSending, publish: send }
}
