/*
 * Lays out a company review as a card: author, topics, rating, words and media, then place and
 * counts. It is driven by its props alone and keeps no state. Parts without data are left out, so
 * a sparse post gives a shorter card. Topics, words and media sit in a `Body` that lets touches
 * pass by, and the author header is given no target.
 */
import { Dimensions, StyleSheet } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { formatNumber } from '@/core/util/counts'
import { authorOf } from '@/page/content/feed/cards/header/authorOf'
import { ClassicAuthorHeader } from '@/page/content/feed/cards/header/ClassicAuthorHeader'
import { PostWords } from '@/page/content/feed/cards/post/PostWords'
import { PostMedia } from '@/page/post/blocks/media/PostMedia'
import { TopicList } from '@/page/post/blocks/media/TopicList'
import { CompanyRatingRow } from '@/page/post/CompanyRatingRow'
import type { PostBlock } from '@/page/record/feed/PostBlock'

interface Props {
  /** The block of the post, with where it was written. */
  card: PostBlock & { ip_loc?: string; circles?: unknown }
  likeCnt?: number
  cmtCnt?: number
}

/**
 * Padding at the left and right of the card. The width for media takes it off twice, so a window
 * 390 wide leaves 358; changing the padding elsewhere would make the media too wide or too narrow.
 */
const inset = 16

/**
 * `Body` turns off touches for itself and what it holds, so the blocks in it, made for posts that
 * can be tapped, do not react here.
 */
const { Card, Body, Source, Counts, Count } = makeParts(tokens => ({
  Card: view({ padding: inset, paddingBottom: 9, backgroundColor: tokens['bg-card'] }),
  Body: view({ pointerEvents: 'none' }),
  Source: text({ marginTop: 10, fontSize: 12, lineHeight: 17, color: tokens['common-tertiary'] }),
  Counts: view({ flexDirection: 'row', gap: 12, marginTop: 10 }),
  Count: text({ fontSize: 12, lineHeight: 17, color: tokens['common-tertiary'] }),
}))

const { apart, close } = StyleSheet.create({ apart: { marginTop: 12 }, close: { marginTop: 8 } })

/** How somebody rates a company, to look at: nothing in it can be tapped. */
export function CompanyReviewCard({ card, likeCnt, cmtCnt }: Props) {
  // The rating needs a `webcid`, not just a review. The place gives way to `circles` whenever that
  // is set, even to an empty list. A count of 0 is treated like a missing one, and with neither
  // count the whole line goes.
  const { header, topics, company_review_detail: review, ip_loc, circles } = card
  return (
    <Card>
      <ClassicAuthorHeader {...authorOf(header)} target={undefined} isV6 is_show_time={false} />
      {topics ? (
        <Body>
          <TopicList topics={topics} />
        </Body>
      ) : null}
      {review?.webcid ? <CompanyRatingRow data={review} style={apart} /> : null}
      <Body accessible={false}>
        <PostWords card="FeedPostCard" post={card} titleStyle={apart} textStyle={close} />
        <PostMedia
          feed={{}}
          post={card}
          list_width={Dimensions.get('window').width - 2 * inset}
          imageStyle={apart}
          videoStyle={apart}
        />
      </Body>
      {ip_loc && !circles ? <Source>{`发布于 ${ip_loc}`}</Source> : null}
      {likeCnt || cmtCnt ? (
        <Counts>
          {likeCnt ? <Count>{`${formatNumber(likeCnt)}赞`}</Count> : null}
          {cmtCnt ? <Count>{`${formatNumber(cmtCnt)}评论`}</Count> : null}
        </Counts>
      ) : null}
    </Card>
  )
}
