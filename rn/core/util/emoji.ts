/** The faces that the comment input offers. A text holds their codes: the names in brackets. */
export const emojiCodes = [
  '[微笑]',
  '[愉快]',
  '[大笑]',
  '[呲牙]',
  '[偷笑]',
  '[笑哭]',
  '[调皮]',
  '[得意]',
  '[坏笑]',
  '[害羞]',
  '[色]',
  '[亲亲]',
  '[发呆]',
  '[疑问]',
  '[思考]',
  '[惊讶]',
  '[惊恐]',
  '[尴尬]',
  '[无语]',
  '[白眼]',
  '[流汗]',
  '[捂脸]',
  '[流泪]',
  '[大哭]',
  '[委屈]',
  '[难过]',
  '[发怒]',
  '[抓狂]',
  '[晕]',
  '[睡]',
  '[闭嘴]',
  '[再见]',
  '[奋斗]',
  '[生病]',
  '[赞]',
  '[踩]',
  '[爱心]',
  '[心碎]',
  '[玫瑰]',
  '[咖啡]',
  '[庆祝]',
  '[礼物]',
] as const

export type EmojiCode = (typeof emojiCodes)[number]

const known = new Set<string>(emojiCodes)

/** The text without its faces. Other words in brackets stay. */
export const filterEmoji = (text: string) =>
  text.replace(/\[[\u4e00-\u9fa5a-z_]+\]/gi, code => (known.has(code) ? '' : code))
