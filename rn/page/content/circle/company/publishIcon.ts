import type { CompanyCircleFeedsReply } from '@/page/record/circle/CompanyCircleFeedsReply'

/** The button that floats over a circle, and the words beside it. */
export interface GuidePublishIcon {
  show_icon?: number
  /** The words are shown now. */
  show_text?: number
  /** They wait until the member has scrolled. */
  need_show_text?: number
  guide_type?: string
  guide_text?: string
  configs?: object
  burn_after_read?: boolean | number
}

export function iconOf({ guide_publish_icon }: CompanyCircleFeedsReply): GuidePublishIcon {
  const need_show_text = guide_publish_icon?.show_text
  const guide_type = Number(need_show_text) > 1 ? 'ai_text_guide' : 'daily_guide'
  return { ...guide_publish_icon, show_text: 0, need_show_text, guide_type }
}

const texts: Record<string, string> = {
  ai_textbox_exit: '点击这里，可以发帖哦！',
  ai_textbox_send: '想要继续发帖，可以点击这里哦',
}

export const iconWithGuide = (icon: GuidePublishIcon, kind = ''): GuidePublishIcon => ({
  ...icon,
  ...{ show_icon: 1, show_text: 1, guide_type: kind || 'daily_guide', guide_text: texts[kind] ?? '' },
})

export const iconWithWaitingText = (icon: GuidePublishIcon): GuidePublishIcon => ({
  ...icon,
  ...{ show_icon: 1, show_text: icon.need_show_text ?? 0, need_show_text: 0 },
})
