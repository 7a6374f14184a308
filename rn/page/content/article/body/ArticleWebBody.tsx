import { memo, useEffect, useRef, useState } from 'react'
import type { WebView } from 'react-native-webview'
import { articleDocument, showArticle, showQuotes } from '@/page/content/article/body/articleDocument'
import {
  IMAGE_PRESS_MESSAGE,
  QUOTE_PRESS_MESSAGE,
  QUOTE_SHOWED_MESSAGE,
  QUOTE_UNDERLINE_MESSAGE,
  type readMessage,
  URL_PRESS_MESSAGE,
} from '@/page/content/article/body/articleMessages'
import { HeightReportingWebView } from '@/page/content/article/body/HeightReportingWebView'

export interface PressedImages {
  index: number
  images: { url: string; w?: number; h?: number }[]
}

interface Props {
  content: string
  /** The words about which somebody has said something. The same list while it holds the same. */
  quotes: readonly string[]
  /** The text has its height, or a new one. */
  onLoad: (height: number) => void
  onImagePress: (pressed: PressedImages) => void
  onUrlPress: (url?: string) => void
  /** Underlined words were pressed. */
  onQuotePress: (quote: string) => void
  /** So many of the quotes stand in the text. */
  onQuotesShown: (count: number) => void
  /** The reader has marked words to say something about them. */
  onQuoteUnderline: (quote: string) => void
}

const source = { html: articleDocument }
const everywhere = ['*']
/** The view never leaves its document, and nothing that a text says opens by itself. */
const stays = ({ url }: { url: string }) => url.startsWith('about:')

/** The text of an article. It is handed to the web view once: new quotes are underlined in what is there. */
export const ArticleWebBody = memo(function ArticleWebBody({ content, quotes, onLoad, ...on }: Props) {
  const view = useRef<WebView>(null)
  const [isLoaded, setLoaded] = useState(false)
  const [script] = useState(() => showArticle(content))
  useEffect(() => {
    if (isLoaded) view.current?.injectJavaScript(showQuotes(quotes))
  }, [isLoaded, quotes])

  const take = ({ type, data }: ReturnType<typeof readMessage>) => {
    const { index = 0, images = [], text, count = 0, url } = data
    if (type === IMAGE_PRESS_MESSAGE && images[index]) on.onImagePress({ index, images })
    if (type === URL_PRESS_MESSAGE) on.onUrlPress(url)
    if (type === QUOTE_PRESS_MESSAGE && text) on.onQuotePress(text)
    if (type === QUOTE_UNDERLINE_MESSAGE && text) on.onQuoteUnderline(text)
    if (type === QUOTE_SHOWED_MESSAGE) on.onQuotesShown(count)
  }
  return (
    <HeightReportingWebView
      ref={view}
      source={source}
      originWhitelist={everywhere}
      onShouldStartLoadWithRequest={stays}
      injectedJavaScript={script}
      onLoad={height => {
        setLoaded(true)
        onLoad(height)
      }}
      onMessage={take}
    />
  )
})
