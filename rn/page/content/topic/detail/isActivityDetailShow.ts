import type { GlobalTopicHeaderData } from '@/page/record/topic/GlobalTopicHeaderData'

type Activity = Pick<GlobalTopicHeaderData, 'banner' | 'explicit_text' | 'inner_text'>

/** Whether a campaign goes on in the topic, and has something to say. */
export const isActivityDetailShow = (topic?: Activity | null) =>
  Boolean(topic?.banner?.length || topic?.explicit_text || topic?.inner_text)
