import type { ReactNode, Ref } from 'react'
import { Dimensions, type StyleProp, type ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { part, view } from '@/components/parts/Part'
import { HotBlock } from '@/page/content/feed/cards/blocks/media/HotBlock'
import { PostMedia } from '@/page/content/feed/cards/blocks/media/PostMedia'
import { TopicList } from '@/page/content/feed/cards/blocks/media/TopicList'
import { CardNoteRow } from '@/page/content/feed/cards/blocks/text/CardNoteRow'
import { authorOf } from '@/page/content/feed/cards/header/authorOf'
import { ClassicAuthorHeader } from '@/page/content/feed/cards/header/ClassicAuthorHeader'
import { CircleSourceLine } from '@/page/content/feed/cards/post/CircleSourceLine'
import { PostQuote } from '@/page/content/feed/cards/post/PostQuote'
import { PostTags } from '@/page/content/feed/cards/post/PostTags'
import { PostVote } from '@/page/content/feed/cards/post/PostVote'
import { PostWords } from '@/page/content/feed/cards/post/PostWords'
import { postOf } from '@/page/content/feed/cards/post/postOf'
import type { FeedItem } from '@/page/content/feed/model/FeedItem'
import type { InlineVideoHandle } from '@/page/content/video/useInlineVideo'

interface Props {
  feed: FeedItem
  /** Lists cut the text and the pictures, the post's own page shows all. */
  isWhole?: boolean
  /** In the place of the author alone. */
  header?: ReactNode
  /** The room for pictures. */
  contentWidth?: number
  textColor?: string
  /** Names the list in the records of taps. */
  scene?: string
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
  style?: StyleProp<ViewStyle>
  /** What stands under the post, such as its action bar. */
  children?: ReactNode
}

const side = 16

const { Body, Note, Source } = makeParts(() => ({
  Body: view({ paddingHorizontal: side, paddingTop: 16, paddingBottom: 4 }),
  Note: part(CardNoteRow, { marginBottom: 10 }),
  Source: part(CircleSourceLine, { marginTop: 10 }),
}))

const underHeader = { marginTop: 10 }
const closeUnderHeader = { marginTop: 8 }

/** A post with its author above it. Most posts have few of the blocks, and what is missing costs nothing. */
export function PostView(props: Props) {
  const { feed, isWhole = false, header, scene, contentWidth = Dimensions.get('window').width - 2 * side } = props
  const post = postOf(feed)
  if (!post) return null
  return (
    <Body style={props.style}>
      {post.note ? <Note data={post.note} ellipsizeMode="middle" /> : null}
      {header ?? <ClassicAuthorHeader {...authorOf(post.header)} />}
      {post.global_topics ? <TopicList topics={post.global_topics} /> : null}
      <PostWords
        card="FeedPostCard"
        post={post}
        isWhole={isWhole}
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
        isHidden={!isWhole}
        getActionBarData={props.getActionBarData}
        imageStyle={underHeader}
        videoStyle={underHeader}
      />
      {post.hot ? <HotBlock data={post.hot} /> : null}
      {post.vote ? (
        <PostVote
          feed={feed}
          post={post}
          limit={isWhole ? Number.POSITIVE_INFINITY : 4}
          onPressCard={props.onPressText}
        />
      ) : null}
      <PostQuote isV6 feed={feed} post={post} listWidth={contentWidth} scene={scene} />
      <PostTags post={post} list_width={contentWidth} />
      {post.circle_info ? <Source data={post.circle_info} /> : null}
      {props.children}
    </Body>
  )
}
