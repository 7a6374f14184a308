import type { GlobalTopicHeaderData } from '@/page/content/record/topic/GlobalTopicHeaderData'

/** Whether a campaign goes on in the topic, and has something to say. */
export const isActivityDetailShow = ({
  banner,
  explicit_text,
  inner_text,
}: Pick<GlobalTopicHeaderData, 'banner' | 'explicit_text' | 'inner_text'> = {}) =>
  Boolean(banner?.length || explicit_text || inner_text)
