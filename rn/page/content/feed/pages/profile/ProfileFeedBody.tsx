/*
 * Chooses one layout for a post by a fixed order of checks: cooperation offer, job under a label,
 * bare job card, share, and last the post's own words and media. The first match returns, so
 * moving a check changes what a post that fits several of them looks like. The handlers come
 * ready-made in actions; taps on media and quotes are reported through its pingClick, each with
 * its own click area.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'
import { square } from '@/components/scale/square'
import type { itemActions } from '@/page/content/feed/cards/frame/itemActions'
import { PostWords } from '@/page/content/feed/cards/post/PostWords'
import { FeedJobCard } from '@/page/content/feed/FeedJobCard'
import { QuoteCardChooser } from '@/page/content/feed/pages/profile/QuoteCardChooser'
import { CooperationPostCard } from '@/page/post/blocks/media/CooperationPostCard'
import { PostMedia } from '@/page/post/blocks/media/PostMedia'
import { CardText } from '@/page/post/blocks/text/CardText'
import { isCooperationPost, isJobPost } from '@/page/post/blocks/text/postRules'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { FeedClickArea } from '@/page/record/feed/feedEvents'
import type { PostBlock } from '@/page/record/feed/PostBlock'

export interface ProfileFeedLook {
  /** Shows a job post under its label, one of several. */
  onlyChangeJobFeed?: boolean
  /** The room inside of the card. */
  contentWidth?: number
  hideTitleIcon?: boolean
  /** Where the card stands. On a profile, offers have a ground of their own. */
  from?: string
}

interface Props extends ProfileFeedLook {
  feed: FeedItem
  post: PostBlock
  /** In the list, from 0. */
  position?: number
  textColor?: string
  actions: ReturnType<typeof itemActions>
}

const { Label } = makeParts(tokens => ({
  Label: text({ marginVertical: 8, fontSize: 14, lineHeight: 20, color: tokens['common-primary'] }),
}))

/**
 * These styles stand outside of the component, so the same objects are handed down on every
 * render.
 */
const underWords = { marginTop: 8 }
const underTitle = { marginTop: 6 }
const underLabel = { marginTop: 0 }
const jobWords = { fontSize: 14, lineHeight: 22, numberOfLines: 3, memImageStyle: square(15) }

/** What a post says: an offer by itself, another's words with what they are about, or its own text and pictures. */
export function ProfileFeedBody({ feed, post, textColor, actions, ...look }: Props) {
  // contentWidth counts as 327 when it is left out, the same fallback that ProfileFeedCard uses
  // for its own widths.
  const { onlyChangeJobFeed, contentWidth = 327, hideTitleIcon, from, position: idx } = look
  const { text, is_share, is_job_card, quote_card: quoted } = post
  const dark = from === 'profile_detail'
  const words = {
    textColor,
    onPress: actions.onPressCard,
    onLongPress: actions.onLongPressCard,
    onPressUrl: actions.onPressRichTextUrl,
  }
  const quote = {
    feed,
    idx,
    scene: from,
    listWidth: contentWidth,
    pingClick: () => actions.pingClick(FeedClickArea.quote_card),
  }
  // The media are a separate argument because a share shows those of the post it quotes, while
  // feed stays the outer post in both cases.
  const renderMedia = (media: Pick<PostBlock, 'imgs' | 'video'>) => (
    <PostMedia
      feed={feed}
      post={media}
      list_width={contentWidth}
      onPress={() => actions.pingClick(FeedClickArea.img)}
      imageStyle={underWords}
      videoStyle={underWords}
    />
  )

  if (isCooperationPost(post))
    return (
      <>
        <Label>发布合作</Label>
        <CooperationPostCard dark={dark} feed={feed} from={from} style={underLabel} />
      </>
    )
  // Stands before the plain job check, so a job post gets its label here. The post itself is not
  // tested, so the flag has to come together with a job post.
  if (onlyChangeJobFeed)
    return (
      <>
        <Label>发布职位</Label>
        <FeedJobCard feed={feed} idx={idx} from={from} style={underLabel} />
      </>
    )
  // A job post without a job_card record falls through and is drawn as a share or as ordinary
  // words.
  if (isJobPost(post) && post.job_card)
    return <FeedJobCard dark={dark} feed={feed} idx={idx} from={from} style={underLabel} />
  // Text of nothing but blanks counts as none: "  " trims to "", and then a shared job gets the
  // stock sentence, any other share the quoted text. The title is taken out, and the pictures and
  // video are those of the quote, not of the sharing post.
  if (is_share)
    return (
      <>
        {is_job_card || quoted?.is_job_card ? (
          <CardText {...words} {...jobWords} text={text?.trim() || '转发一个招聘职位'} />
        ) : (
          <PostWords
            {...words}
            card="FeedPostCard"
            post={{ ...post, title: undefined, text: text?.trim() || quoted?.text }}
          />
        )}
        {renderMedia({ imgs: quoted?.imgs, video: quoted?.video })}
        <QuoteCardChooser {...quote} is_open_tag />
      </>
    )
  // Unlike in a share, the quote card is drawn here only if the post has a quote record.
  return (
    <>
      <PostWords
        {...words}
        card="FeedPostCard"
        post={post}
        displayIcon={Boolean(post.is_job_qa) && !hideTitleIcon}
        textStyle={post.title ? underTitle : undefined}
      />
      {renderMedia(post)}
      {quoted ? <QuoteCardChooser {...quote} is_open_tag /> : null}
    </>
  )
}
