/** The longest text that an AI text box sends. White space at its ends does not count. */
export const MAX_LENGTH = 1000
const MIN_LENGTH = 10

/** Why a text cannot be sent; nothing when it can. */
export function checkAiText(text: string) {
  const { length } = text.trim()
  if (length === 0) return '请输入内容'
  if (length < MIN_LENGTH) return '字数太少了，再说得详细些吧'
  return length > MAX_LENGTH ? '字数太多了' : undefined
}
