/** The faces that the comment input offers. A text holds their codes: the names in brackets. */
export const emojiCodes = [
  '[微笑]',
  '[大笑]',
  '[笑哭]',
  '[偷笑]',
  '[憨笑]',
  '[呲牙]',
  '[可爱]',
  '[害羞]',
  '[色]',
  '[亲亲]',
  '[得意]',
  '[酷]',
  '[调皮]',
  '[坏笑]',
  '[眨眼]',
  '[愉快]',
  '[撇嘴]',
  '[流泪]',
  '[大哭]',
  '[委屈]',
  '[难过]',
  '[叹气]',
  '[发怒]',
  '[抓狂]',
  '[惊讶]',
  '[惊恐]',
  '[尴尬]',
  '[疑问]',
  '[思考]',
  '[无语]',
  '[白眼]',
  '[嘘]',
  '[闭嘴]',
  '[发呆]',
  '[困]',
  '[睡]',
  '[晕]',
  '[吐]',
  '[流汗]',
  '[生病]',
] as const

const known = new Set<string>(emojiCodes)

/** The text without its faces. Other words in brackets stay. */
export const filterEmoji = (text: string) =>
  text.replace(/\[[\u4e00-\u9fa5a-z_]+\]/gi, code => (known.has(code) ? '' : code))
