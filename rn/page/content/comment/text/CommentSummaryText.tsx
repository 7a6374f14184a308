import type { ComponentProps } from 'react'
import { MarkedText } from '@/components/richText/MarkedText'
import { plainRunText } from '@/components/richText/markup/plainRunText'
import { picturesRun } from '@/page/content/comment/text/imagePreviewRoute'

interface Summary {
  name?: string
  /** Marked up, as `bodyOf` gives it. */
  text?: string
  /** Addresses of pictures that can be looked at. */
  images?: readonly string[]
  /** Pictures that are only told of. */
  staticImages?: readonly unknown[]
}

interface Props {
  businessData: Summary
  richTextProps?: Omit<ComponentProps<typeof MarkedText>, 'text'>
}

/** A comment in short: who says it, what, and whether there are pictures. */
export const CommentSummaryText = ({ businessData, richTextProps }: Props) => (
  <MarkedText isComment {...richTextProps} text={summaryOf(businessData)} />
)

function summaryOf({ name, text = '', images, staticImages }: Summary) {
  const who = name ? `${plainRunText(name)}：` : ''
  const pictures = images?.map(url => ({ url }))
  return (who + text + (staticImages?.length ? ' [图片]' : '') + picturesRun(pictures, '#1641B9')).trim()
}
