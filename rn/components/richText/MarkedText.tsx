import { useRef } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { DrefLegacyText } from '@/components/richText/DrefLegacyText'
import { NativeRichTextView } from '@/components/richText/NativeRichTextView'
import { isCompanyLink, mayOpenUrl, openRichTextUrl } from '@/components/richText/openRichTextUrl'
import { type RichText, richTextStyle } from '@/components/richText/RichText'
import type { RichTextProps } from '@/components/richText/RichTextProps'
import { supportNativeRichText } from '@/components/richText/supportNativeRichText'
import { urlOfPress } from '@/components/richText/urlOfPress'
import { useTheme } from '@/components/theme/useTheme'
import { usePageContext } from '@/core/page/PageContext'

interface Props
  extends Omit<RichText, 'reactId' | 'useCache' | 'text'>,
    Pick<RichTextProps, 'ellipsizeMode' | 'memImageStyle'> {
  text?: string
  emojiSize?: number
  style?: StyleProp<ViewStyle>
  /** A press beside links. The text may be cut. */
  onPress?: (isCut: boolean) => void
  /** A press on the words that end a cut text, when it is not one on the text. */
  onPressTruncationToken?: () => void
  onLongPress?: () => void
  /** A press on a link, before it opens. */
  onPressUrl?: (url: string) => void
  /** What lies around takes all presses. */
  isInert?: boolean
  /** Of a comment under a post or an article: it leads only to the profiles of members whom it names with a token. */
  isComment?: boolean
}

/** So long a link that was pressed again opens nothing. */
const throttleTime = 500

/**
 * A marked text with links that open, drawn by the host where that can do it. With `isInert` it still swallows taps,
 * unless a view with `pointerEvents="box-only"` lies around it.
 */
export function MarkedText(props: Props) {
  const {
    emojiSize,
    ellipsizeMode,
    memImageStyle,
    style,
    onPress,
    onPressTruncationToken = () => onPress?.(true),
    onLongPress,
    onPressUrl,
    isInert,
    isComment,
    ...given
  } = props
  const { react_id } = usePageContext()
  const { tokens } = useTheme()
  const lastPress = useRef({ url: '', time: 0 })
  const look = { textColor: tokens['common-primary'], ...given }
  const text = props.text?.trim()
  if (!text) return null

  const comment = isComment ? text : undefined
  const tellUrl = (url: string) => {
    const { url: lastUrl, time } = lastPress.current
    const now = Date.now()
    if (url === lastUrl && Math.abs(now - time) < throttleTime) return
    lastPress.current = { url, time: now }
    onPressUrl?.(url)
  }
  const pressUrl = (url?: string) => {
    if (url) tellUrl(url)
    openRichTextUrl(react_id, url, comment)
  }

  if (supportNativeRichText()) {
    return (
      <NativeRichTextView
        richText={{ ...look, text, reactId: react_id, useCache: true }}
        emojiSize={emojiSize}
        ellipsizeMode={ellipsizeMode}
        style={style}
        isInert={isInert}
        onPressContent={({ nativeEvent }) => onPress?.(Boolean(nativeEvent.showTruncation))}
        onPressTruncationToken={onPressTruncationToken}
        onLongPressContent={onLongPress}
        onPressUrl={({ nativeEvent }) => pressUrl(nativeEvent.url)}
      />
    )
  }
  const pressNode: RichTextProps['onPressNode'] = (event, report) => {
    const url = urlOfPress(report)
    if (!url) return
    // The node itself knows more of the way: the member's token, the title of a web page.
    if (!isCompanyLink(url) && mayOpenUrl(url, comment)) return tellUrl(url)
    event.preventDefault()
    event.navigated = true
    pressUrl(url)
  }
  return (
    <DrefLegacyText
      text={text}
      numberOfLines={look.numberOfLines}
      truncationToken={look.truncationToken}
      emojiSize={emojiSize}
      ellipsizeMode={ellipsizeMode}
      memImageStyle={memImageStyle}
      style={[richTextStyle(look), style]}
      callback={onPress && (({ showTruncation }) => onPress(Boolean(showTruncation)))}
      onPressTruncationToken={onPressTruncationToken}
      onLongPress={onLongPress}
      onPressNode={pressNode}
    />
  )
}
