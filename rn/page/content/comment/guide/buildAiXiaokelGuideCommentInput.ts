export const AI_XIAOKEL_NAME = 'AI小栖'
export const AI_XIAOKEL_OFFICIAL_ACCOUNT_ID = '238681864'
export const AI_XIAOKEL_MENTION_SHORTCUT = {
  id: AI_XIAOKEL_OFFICIAL_ACCOUNT_ID,
  name: AI_XIAOKEL_NAME,
  type: 'user',
} as const

const { id, type } = AI_XIAOKEL_MENTION_SHORTCUT

// The one blank after a mention is part of it; more would be the writer's own.
const mention = new RegExp(`@${AI_XIAOKEL_NAME}(?: (?=\\S)|(?=[\\r\\n\\u2028\\u2029])|$)`, 'g')

/** A guide as the input takes it over: the assistant may be mentioned in it. */
export function buildAiXiaokelGuideCommentInput(text: string) {
  const mentionCount = text.match(mention)?.length ?? 0
  const atUserInfo = mentionCount
    ? { [AI_XIAOKEL_NAME]: Array.from({ length: mentionCount }, () => ({ id, type })) }
    : {}
  return { text, atUserInfo, mentionCount }
}
