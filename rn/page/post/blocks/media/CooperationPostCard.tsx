import type { StyleProp, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'
import { QuoteBox } from '@/page/post/blocks/text/QuoteBox'
import { useOpenQuote } from '@/page/post/blocks/text/useOpenQuote'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { getPostBlock } from '@/page/record/feed/getPostBlock'
import type { PostBlock } from '@/page/record/feed/PostBlock'
import rings from '@/resource/feed/sign/cooperation.png'

interface Props {
  feed: FeedItem
  /** The block that tells of the offer, where the card knows it. */
  post?: Pick<PostBlock, 'cooperation_card' | 'quote_card'>
  /** Where the card stands, for the record of a tap. */
  from?: string
  /** Comes before the offer opens. */
  onClick?: () => void
  /** Records a tap, in the place of the quote's own record. */
  pingClick?: () => void
  /** Leaves out how the offer stands. */
  disableStatus?: boolean
  /** A stronger ground, for cards without one of their own. */
  dark?: boolean
  style?: StyleProp<ViewStyle>
}

const { Status } = makeParts(tokens => ({
  Status: text({ flexShrink: 0, fontSize: 12, lineHeight: 20, color: tokens['common-blue'] }),
}))

/** What a post offers or seeks to work on together. */
export function CooperationPostCard({ feed, post = getPostBlock(feed), from, onClick, pingClick, ...look }: Props) {
  const { disableStatus, dark, style } = look
  const open = useOpenQuote(feed, from, pingClick)
  const { cooperation_card, quote_card } = post ?? {}
  if (!cooperation_card) return null

  const { title, desc, icon, target, button } = cooperation_card
  const press = () => {
    onClick?.()
    open({ ...quote_card, target })
  }
  return (
    <QuoteBox
      picture={icon ? { uri: icon } : rings}
      title={title || '查看合作'}
      subtitle={desc}
      mark={!disableStatus && button?.text ? <Status>{button.text}</Status> : null}
      onPress={target ? press : undefined}
      dark={dark}
      style={style}
    />
  )
}
