/*
 * Stacks a dialog's picture, its title and subtitle, and a free paragraph in one scroll view,
 * leaving out whatever is empty. The lines of a title are joined into a single text, so a screen
 * reader meets one header and not several. When there is no title, the paragraph is the header
 * instead.
 */
import type { ReactNode } from 'react'
import { dialogTitle, dialogWords } from '@/components/overlay/dialogTexts'
import { makeParts } from '@/components/parts/makeParts'
import { image, scrollView, text, view } from '@/components/parts/Part'

export interface DialogTexts {
  /** Each text is a line. */
  title?: readonly string[]
  /**
   * ['a', 'b'] becomes one text, 'a' above 'b'.
   */
  subTitle?: readonly string[]
  onlyOneText?: ReactNode
  img?: string
}

interface Props extends DialogTexts {
  /**
   * Overrides the picture's own 120 by 120, which holds when this is undefined.
   */
  imgSize?: { width: number; height: number }
}

const { Scroll, Picture, Lines, Title, SubTitle, Paragraph } = makeParts(tokens => ({
  Scroll: scrollView({ flexGrow: 0, marginBottom: 12 }),
  Picture: image({ width: 120, height: 120 }),
  Lines: view({ alignSelf: 'stretch', gap: 8 }),
  Title: dialogTitle(tokens),
  SubTitle: dialogWords(tokens),
  Paragraph: text({ fontSize: 15, lineHeight: 24, textAlign: 'center', color: tokens['common-primary'] }),
}))

/**
 * The two side paddings of 24 are the 48 that `Dialog` takes off its width to size a picture: on a
 * 400-wide window, 360 - 48 = 312. Change them together.
 */
const content = { alignItems: 'center', gap: 16, paddingTop: 24, paddingBottom: 12, paddingHorizontal: 24 } as const

/** What a dialog shows of its caller's texts. What does not fit scrolls. */
export const DialogContent = ({ title = [], subTitle = [], onlyOneText, img, imgSize }: Props) => (
  <Scroll contentContainerStyle={content}>
    {img ? <Picture source={{ uri: img }} resizeMode="contain" style={imgSize} /> : null}
    {title.length + subTitle.length > 0 ? (
      <Lines>
        {title.length > 0 ? <Title accessibilityRole="header">{title.join('\n')}</Title> : null}
        {subTitle.length > 0 ? <SubTitle>{subTitle.join('\n')}</SubTitle> : null}
      </Lines>
    ) : null}
    {onlyOneText ? (
      <Paragraph accessibilityRole={title.length > 0 ? undefined : 'header'}>{onlyOneText}</Paragraph>
    ) : null}
  </Scroll>
)
