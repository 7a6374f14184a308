/*
 * Gathers the quotes that opinions on an article refer to, and keeps the state of the sheet that
 * lists those opinions. The body reports presses and its count of shown quotes through `taps`. A
 * press on a quote fills `opened`, which makes the returned `sheet` visible, and both underlining
 * words and writing from the sheet end in `publish`.
 */
import { isEqual } from 'es-toolkit'
import { useMemo, useRef, useState } from 'react'
import { openRichTextUrl } from '@/components/richText/openRichTextUrl'
import { usePageContext } from '@/core/page/PageContext'
import { previewImages } from '@/core/share/previewImages'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import type { ArticleFeed } from '@/page/content/article/ArticleFeed'
import type { PressedImages } from '@/page/content/article/body/ArticleWebBody'

export interface BodyTaps {
  onImagePress: (pressed: PressedImages) => void
  onUrlPress: (url?: string) => void
  /** Without words: whatever is said about the article. */
  onQuotePress: (quote?: string) => void
  onQuotesShown: (count: number) => void
  onQuoteUnderline: (quote: string) => void
}

/** What can be done to the text of an article, and what is said about it. */
export function useArticleText(feed: ArticleFeed, publish: (quote?: string) => void) {
  const { react_id } = usePageContext()
  // The quote sits in an object so that a press without words, `{ quote: undefined }`, still
  // differs from plain undefined, which means closed.
  const [opened, open] = useState<{ quote?: string }>()
  const [quotesShown, showQuotes] = useState(0)

  const opinions = (feed.feeds?.feeds ?? []).map(({ feed }) => feed)
  // An empty quote becomes [], which flatMap flattens away, and the Set merges repeats: 'a', '',
  // 'b', 'a' gives ['a', 'b'], in order of first appearance.
  const found = [...new Set(opinions.flatMap(({ quote_text }) => quote_text || []))]
  // The text hears of new words alone.
  const quotes = useRef(found)
  // `found` is a new array at each render, so it is compared by content. The old reference stays
  // in use until the words or their order differ.
  if (!isEqual(quotes.current, found)) quotes.current = found

  const onImagePress = useEffectEvent(({ index: idx, images }: PressedImages) =>
    previewImages({
      react_id,
      idx,
      images: images.map(({ url, w = 0, h = 0 }) => ({ url, x: w, y: h })),
      ...{ pageX: 0, pageY: 0, img_width: 0, img_height: 0 },
    }),
  )
  const onUrlPress = useEffectEvent((url?: string) => openRichTextUrl(react_id, url))
  const onQuoteUnderline = useEffectEvent((quote: string) => publish(quote))
  // Made once, with no dependencies. A handler added here must not read props or state directly,
  // or it would keep the values of the first render.
  const taps: BodyTaps = useMemo(
    () => ({
      onImagePress,
      onUrlPress,
      onQuotePress: quote => open({ quote }),
      onQuotesShown: showQuotes,
      onQuoteUnderline,
    }),
    [],
  )
  const { quote } = opened ?? {}
  return {
    taps,
    quotes: quotes.current,
    quotesShown,
    sheet: {
      visible: opened !== undefined,
      quote,
      opinions: quote ? opinions.filter(({ quote_text }) => quote_text === quote) : opinions,
      onClose: () => open(undefined),
      onWrite: () => publish(quote),
    },
  }
}
