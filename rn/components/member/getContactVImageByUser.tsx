import { Image, type ImageProps } from 'react-native'
import { InlineImage } from '@/components/image/InlineImage'
import { getJudgeIconByUser, type Judged } from '@/components/member/judge'

interface Look extends Partial<ImageProps> {
  /** It stands in a run of text. */
  inline?: boolean
  /** The lines of version 6 are smaller than those before. */
  isUIV6?: boolean
  /** Nothing keeps it off the text before it. */
  noMargin?: boolean
}

interface Question {
  userInfo?: Judged | null
  componentParams?: Look
}

/** A person's verification mark, to stand after the name or the career; nothing for who has none. */
export function getContactVImageByUser({ userInfo, componentParams = {} }: Question) {
  const uri = getJudgeIconByUser({ userInfo })
  if (!uri) return null

  const { inline, isUIV6, noMargin, style, ...image } = componentParams
  const Picture = inline ? InlineImage : Image
  const side = isUIV6 ? 12 : 14
  const look = { width: side, height: side, marginLeft: noMargin ? 0 : 4 }
  return <Picture source={{ uri }} accessibilityLabel="已认证" {...image} style={[look, style]} />
}
