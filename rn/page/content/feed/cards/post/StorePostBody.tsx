/*
 * Stacks the words of a post, its media and its hot block, and connects the first two to the
 * card's actions and video ref. It keeps no state: the caller owns the ref, which goes straight to
 * PostMedia, and presses on the words go to the handlers in actions.
 */
import type { Ref } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { part, view } from '@/components/parts/Part'
import type { CardActions } from '@/page/content/feed/cards/frame/CardActions'
import { TouchableWords } from '@/page/content/feed/cards/post/TouchableWords'
import { HotBlock } from '@/page/post/blocks/media/HotBlock'
import { PostMedia } from '@/page/post/blocks/media/PostMedia'
import type { PostCardName, postRules } from '@/page/post/blocks/text/postRules'
import type { InlineVideoHandle } from '@/page/post/video/useInlineVideo'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import type { PostBlock } from '@/page/record/feed/PostBlock'

interface Props {
  card: PostCardName
  feed: FeedItem
  post: PostBlock
  actions: CardActions
  videoRef: Ref<InlineVideoHandle>
  list_width: number
  /**
   * Taken from the third parameter of postRules, so the two types cannot drift apart.
   */
  options: Parameters<typeof postRules>[2]
  isHidden?: boolean
  isV6?: boolean
  /** Closer to what follows. */
  isTight?: boolean
}

/**
 * With isV6 the body stands 8 below the header instead of 16. The negative margin of isTight draws
 * the media 4 closer to the words.
 */
const { Body, Words } = makeParts(() => ({
  Body: view({ marginTop: 16 }, { isV6: { marginTop: 8 } }),
  Words: part(TouchableWords, {}, { isTight: { marginBottom: -4 } }),
}))

const underTitle = { marginBottom: 10 }
/**
 * Pictures and video get the same distance from the words.
 */
const aboveMedia = { marginTop: 13 }

/** What was written among friends: title, text, and what belongs to them. */
export const StorePostBody = ({ card, feed, post, actions, videoRef, list_width, ...look }: Props) => (
  <Body isV6={look.isV6}>
    <Words
      card={card}
      post={post}
      options={look.options}
      isTight={look.isTight}
      titleStyle={underTitle}
      onPress={actions.onPressCard}
      onLongPress={actions.onLongPressCard}
      onPressUrl={actions.onPressRichTextUrl}
    />
    <PostMedia
      ref={videoRef}
      feed={feed}
      post={post}
      list_width={list_width}
      isHidden={look.isHidden}
      imageStyle={aboveMedia}
      videoStyle={aboveMedia}
    />
    <HotBlock data={post.hot} />
  </Body>
)
