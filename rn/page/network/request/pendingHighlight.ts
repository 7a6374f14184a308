import type { FriendRequestTask, RelationHighlight } from '@/page/network/request/FriendRequestTask'

// How a request is shown where what two people have in common comes first.

const trimmed = (text: unknown) => (typeof text === 'string' ? text.trim() : '')

export const normalizePendingHighlightGroup = (flag: unknown) => (flag === 1 || flag === '1' ? 1 : 0)

/** The kind counts as a number alone, the group also as text. */
export const shouldUsePendingHighlightCard = (group: unknown, { type }: FriendRequestTask) =>
  normalizePendingHighlightGroup(group) === 1 && type === 1

/** What nobody has written says nothing. */
export const shouldShowHighlightIntentMessage = ({
  intent_msg,
  is_default_intent_msg,
}: Pick<FriendRequestTask, 'intent_msg' | 'is_default_intent_msg'>) =>
  Boolean(trimmed(intent_msg)) && !is_default_intent_msg

export function getRelationHighlightData({ images = [], imageType, text }: RelationHighlight = {}) {
  const sentence = trimmed(text)
  return sentence || images.length > 0 ? { images, imageType, text: sentence } : undefined
}

/** Name and career of who asks, under either of their names. */
export const getTaskTexts = ({ title, name, text, rtext }: FriendRequestTask) => ({
  title: trimmed(title) || trimmed(name),
  career: trimmed(text) || trimmed(rtext),
})

export function getPendingHighlightPresentation(task: FriendRequestTask) {
  const riskText = trimmed(task.cards?.risk_text)
  return {
    ...getTaskTexts(task),
    riskText,
    intentMessage: !riskText && shouldShowHighlightIntentMessage(task) ? trimmed(task.intent_msg) : '',
    activeStatus: trimmed(task.active_status),
    relation: getRelationHighlightData(task.relation_highlight),
  }
}
