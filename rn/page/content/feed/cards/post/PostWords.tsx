import type { StyleProp, ViewStyle } from 'react-native'
import { CardText } from '@/page/post/blocks/text/CardText'
import { useMarkedTexts } from '@/page/post/blocks/text/MarkedTexts'
import { type PostCardName, postRules } from '@/page/post/blocks/text/postRules'
import { TitleCore } from '@/page/post/blocks/text/TitleCore'
import type { PostBlock } from '@/page/record/feed/PostBlock'

interface Props {
  /** Each card writes a post in its own way. */
  card: PostCardName
  post: PostBlock
  options?: Parameters<typeof postRules>[2]
  /** The post stands alone on its page: nothing is cut. */
  isWhole?: boolean
  displayIcon?: boolean
  /** The links of the title open too. */
  newRichText?: boolean
  textColor?: string
  titleStyle?: StyleProp<ViewStyle>
  textStyle?: StyleProp<ViewStyle>
  /** A press beside the links. */
  onPress?: () => void
  onLongPress?: () => void
  onPressUrl?: (url: string) => void
  /** A press on the words that end a cut text, when it is not one on the text. */
  onPressTruncationToken?: () => void
}

/** The title and the text of a post. */
export function PostWords({ card, post: given, options, isWhole, displayIcon = false, newRichText, ...look }: Props) {
  const { titleStyle, textStyle, ...text } = look
  const post = useMarkedTexts(given)
  const words = postRules(card, post, options)
  const { numberOfLines } = words.text
  return (
    <>
      <TitleCore
        title={words.title}
        displayIcon={displayIcon}
        newRichText={newRichText}
        numberOfLines={isWhole ? 0 : undefined}
        style={titleStyle}
      />
      <CardText
        {...words.text}
        {...text}
        text={isWhole ? post.text : words.text.text}
        numberOfLines={isWhole ? 0 : numberOfLines}
        folds={!isWhole}
        style={textStyle}
      />
    </>
  )
}
