import type { ReactNode, Ref } from 'react'
import { Dimensions, StyleSheet } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { part } from '@/components/parts/Part'
import { CircleSourceLine } from '@/page/content/feed/cards/post/CircleSourceLine'
import { PostQuote } from '@/page/content/feed/cards/post/PostQuote'
import { PostRating } from '@/page/content/feed/cards/post/PostRating'
import { PostTags } from '@/page/content/feed/cards/post/PostTags'
import { PostVote } from '@/page/content/feed/cards/post/PostVote'
import { PostWords } from '@/page/content/feed/cards/post/PostWords'
import { postOf } from '@/page/content/feed/cards/post/postOf'
import { HotBlock } from '@/page/post/blocks/media/HotBlock'
import { PostMedia } from '@/page/post/blocks/media/PostMedia'
import { TopicList } from '@/page/post/blocks/media/TopicList'
import { CardNoteRow } from '@/page/post/blocks/text/CardNoteRow'
import { cardInset } from '@/page/post/cardInset'
import type { InlineVideoHandle } from '@/page/post/video/useInlineVideo'
import type { FeedItem } from '@/page/record/feed/FeedItem'

interface Props {
  feed: FeedItem
  /** The author, with what the member can do to the post. */
  header: ReactNode
  /** The room for pictures. */
  contentWidth?: number
  textColor?: string
  /** Names the list in the records of taps. */
  scene?: string
  /** Unless false, the post names its topics, and its circle. */
  showTopics?: boolean
  showCircleInfo?: boolean
  videoRef?: Ref<InlineVideoHandle>
  /** The bar below the pictures in the viewer, asked for at a tap; without it, that of the post. */
  getActionBarData?: () => object
  /** A press on the text beside its links. */
  onPressText?: () => void
  onLongPressText?: () => void
  /** A press on a link of the text, before it opens. */
  onPressLink?: (url: string) => void
  /** A press on the words that end a cut text. */
  onPressFoldToken?: () => void
  /** What stands under the post, such as its action bar. */
  children?: ReactNode
}

const { Note, Source } = makeParts(() => ({
  Note: part(CardNoteRow, { marginBottom: 10 }),
  Source: part(CircleSourceLine, { marginTop: 10 }),
}))

const { underHeader, closeUnderHeader } = StyleSheet.create({
  underHeader: { marginTop: 10 },
  closeUnderHeader: { marginTop: 8 },
})

/** A post in a list, between its author and what stands below. Most posts have few of these blocks. */
export function PostView(props: Props) {
  const { feed, header, scene, contentWidth = Dimensions.get('window').width - 2 * cardInset } = props
  const post = postOf(feed)
  if (!post) return null
  return (
    <>
      {post.note ? <Note data={post.note} ellipsizeMode="middle" /> : null}
      {header}
      {post.global_topics && props.showTopics !== false ? <TopicList topics={post.global_topics} /> : null}
      {post.company_review_detail ? <PostRating post={post} /> : null}
      <PostWords
        card="FeedPostCard"
        post={post}
        displayIcon={Boolean(post.is_job_qa)}
        textColor={props.textColor}
        titleStyle={underHeader}
        textStyle={closeUnderHeader}
        onPress={props.onPressText}
        onLongPress={props.onLongPressText}
        onPressUrl={props.onPressLink}
        onPressTruncationToken={props.onPressFoldToken}
      />
      <PostMedia
        ref={props.videoRef}
        feed={feed}
        post={post}
        list_width={contentWidth}
        getActionBarData={props.getActionBarData}
        imageStyle={underHeader}
        videoStyle={underHeader}
      />
      {post.hot ? <HotBlock data={post.hot} /> : null}
      {post.vote ? <PostVote feed={feed} post={post} onPressCard={props.onPressText} /> : null}
      <PostQuote isV6 feed={feed} post={post} listWidth={contentWidth} scene={scene} />
      <PostTags post={post} list_width={contentWidth} />
      {post.circle_info && props.showCircleInfo !== false ? <Source data={post.circle_info} /> : null}
      {props.children}
    </>
  )
}
