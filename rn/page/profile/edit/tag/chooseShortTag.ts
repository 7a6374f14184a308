/** A tag of a few letters, one of ours or the member's own. */
export interface ShortTag {
  tag_text: string
  is_custom?: boolean
}

const longestShortTag = 8
export const mostShortTags = 5

/** The choice after a tap on a tag, or why there is none. */
export function chooseShortTag(
  chosen: readonly ShortTag[],
  { tag_text, is_custom = false }: ShortTag,
): readonly ShortTag[] | string {
  if (tag_text.length > longestShortTag) return `标签文案不超过${longestShortTag}个字`
  if (is_custom && /[^\u4e00-\u9fa5a-z\d]/i.test(tag_text)) return '标签不能含有标点符号或空格'
  const others = chosen.filter(tag => tag.tag_text !== tag_text)
  if (others.length < chosen.length) return others
  if (chosen.length >= mostShortTags) return `最多可选${mostShortTags}个标签`
  return [...chosen, { tag_text, is_custom }]
}
