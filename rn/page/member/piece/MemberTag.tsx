/*
 * Draws a one-line tag, or nothing for a missing or empty text; a `tag_style_type` other than
 * 'filled', even an unknown one, gets the outlined look.
 */
import { MemberTagStyles } from '@/styles/member/MemberTagStyles'

interface Props {
  tag_style_type?: string
  text?: string
}

const { SolidTag, SolidTagText, FilledTag, FilledTagText } = MemberTagStyles

/** A small grey tag: outlined, or "filled". */
export function MemberTag({ tag_style_type = 'solid', text }: Props) {
  if (!text) return null
  return tag_style_type === 'filled' ? (
    <FilledTag>
      <FilledTagText numberOfLines={1}>{text}</FilledTagText>
    </FilledTag>
  ) : (
    <SolidTag>
      <SolidTagText numberOfLines={1}>{text}</SolidTagText>
    </SolidTag>
  )
}
