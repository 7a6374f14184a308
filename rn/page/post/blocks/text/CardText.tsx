import type { ComponentProps } from 'react'
import { MarkedText } from '@/components/richText/MarkedText'
import { useTheme } from '@/components/theme/useTheme'
import { usePageContext } from '@/core/page/PageContext'
import { logV2 } from '@/core/tracking/pingUrls'
import { EVENT_NAMES, FeedClickArea } from '@/page/record/feed/feedEvents'

interface Props extends Omit<ComponentProps<typeof MarkedText>, 'truncationToken' | 'foldToken'> {
  /** The colour in the light theme; the dark one has its own. */
  lightColor?: string
  /** Where the text is cut, it ends in words that lead to the rest. */
  folds?: boolean
}

/**
 * A marked text of a card. It takes the presses on its place: inside a card that can be pressed, give it the card's
 * press as `onPress`. Pressed links are recorded, unless `onPressUrl` does that.
 */
export function CardText({ lightColor, textColor, folds, onPressUrl, ...text }: Props) {
  const { react_id } = usePageContext()
  const { tokens, isDark } = useTheme()
  const moreWords = (words: string) => (folds ? { text: words, textColor: tokens['common-link'] } : undefined)
  const recordLink = (url: string) =>
    logV2(react_id, EVENT_NAMES.FEED_CLICK, { area: FeedClickArea.content_url, rich_text_url: url })

  return (
    <MarkedText
      {...text}
      textColor={textColor ?? ((!isDark && lightColor) || tokens['common-primary'])}
      truncationToken={moreWords('...全文')}
      foldToken={moreWords('全文')}
      onPressUrl={onPressUrl ?? recordLink}
    />
  )
}
