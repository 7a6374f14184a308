import { isActivityDetailShow } from '@/page/content/topic/detail/isActivityDetailShow'
import type { GlobalTopicHeaderData } from '@/page/record/topic/GlobalTopicHeaderData'

/** "white": on a dark picture. "money": under a picture, on a card. */
export type TopicLook = 'empty' | 'white' | 'money'

/** What lies behind the name of the topic. */
export type TopicGround = 'product' | 'money' | 'activity' | 'plain'

interface Topic {
  header: GlobalTopicHeaderData
  isMoneyTopic: boolean
  isAiProduct: boolean
}

export function groundOf({ header, isMoneyTopic, isAiProduct }: Topic): TopicGround {
  if (isAiProduct) return 'product'
  if (isMoneyTopic) return 'money'
  return header.head_pic && isActivityDetailShow(header) ? 'activity' : 'plain'
}

export const lookOn = { product: 'white', money: 'money', activity: 'white', plain: 'empty' } as const
