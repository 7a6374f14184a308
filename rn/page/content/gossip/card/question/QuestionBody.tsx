/*
 * Draws the question itself: a line for its header, a bold title, a description that folds, the
 * pictures and a box for the job. useMarkedTexts supplies what is drawn, while the click pings of
 * the pictures are read from the question as it was passed in. The press handlers belong to the
 * caller and go to both texts and the job box, so that a touch there counts as one on the card.
 */
import { Avatar } from '@/components/avatar/Avatar'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { supportNativeRichText } from '@/components/richText/supportNativeRichText'
import { mergePings } from '@/core/tracking/pingUrls'
import { FeedImageGrid } from '@/page/post/blocks/media/FeedImageGrid'
import { CardText } from '@/page/post/blocks/text/CardText'
import { useMarkedTexts } from '@/page/post/blocks/text/MarkedTexts'
import { QuoteBox } from '@/page/post/blocks/text/QuoteBox'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import type { JobQuestionBlock } from '@/page/record/feed/jobQuestionBlock'
import type { PostHeader } from '@/page/record/feed/PostBlock'
import jobTile from '@/resource/feed/mark/jobTile.png'

interface Props {
  feed: FeedItem
  question: JobQuestionBlock
  /** Of the description. */
  numberOfLines?: number
  isHidden?: boolean
  /**
   * Keeps 64 free at the right of the topmost line, over which the caller lays its badge.
   */
  isBesideBadge?: boolean
  onPress: () => void
  onLongPress: () => void
}

const { Body, Row, Name, Salary } = makeParts(tokens => ({
  Body: view({ gap: 8 }),
  Row: view({ flexDirection: 'row', alignItems: 'center', gap: 8 }, { isBesideBadge: { marginRight: 64 } }),
  Name: text({ flexShrink: 1, fontSize: 14, color: tokens['common-secondary'] }),
  Salary: text({ flexShrink: 0, fontSize: 14, fontWeight: 'bold', color: tokens['common-blue'] }),
}))

/**
 * The gap in Body already parts the box from what is above it.
 */
const flat = { marginTop: 0 }
/**
 * The same width as in Row. The title needs it only when no name line stands above it, so change
 * both together.
 */
const besideBadge = { marginRight: 64 }

/**
 * Empty parts are dropped before the join: a title A and a desc B give "A · B", a title alone
 * gives "A" with no dot after it.
 */
export const NameLine = ({ header, isBesideBadge }: { header: PostHeader; isBesideBadge?: boolean }) => (
  <Row isBesideBadge={isBesideBadge}>
    <Avatar uri={header.icon} size={24} shape="round" />
    <Name numberOfLines={1}>{[header.title, header.desc].filter(Boolean).join(' · ')}</Name>
  </Row>
)

/** What is asked, and the job that it is about. */
export function QuestionBody({ feed, question, numberOfLines = 5, isHidden = true, ...props }: Props) {
  const { isBesideBadge, onPress, onLongPress } = props
  // The text stands in for a missing description only if there is a title. With title A and text
  // B, A is bold and B follows below. With B alone, B becomes the bold line and the description
  // stays undefined, or the same words would appear twice.
  const { header, title, text: words, desc = title ? words : undefined, imgs, jd } = useMarkedTexts(question)
  const press = { onPress, onLongPress }
  // The job box names itself by the job's title, then its position, then a fixed label, so it has
  // a heading even when both are missing. Company and city are joined like the parts of the name
  // line.
  return (
    <Body>
      {header?.title ? <NameLine header={header} isBesideBadge={isBesideBadge} /> : null}
      <CardText
        {...press}
        text={title || words}
        fontSize={17}
        fontWeight="bold"
        lineSpace={3}
        numberOfLines={5}
        style={isBesideBadge && !header?.title ? besideBadge : undefined}
      />
      <CardText
        {...press}
        folds
        text={desc}
        fontSize={16}
        lineSpace={3}
        lineHeight={supportNativeRichText() ? undefined : 25}
        numberOfLines={numberOfLines}
      />
      <FeedImageGrid
        images={imgs}
        isHidden={isHidden}
        feed_data={feed}
        clickPings={mergePings(question.imgs_click_ping, question.imgs_click_pings)}
      />
      {jd ? (
        <QuoteBox
          picture={jobTile}
          title={jd.title || jd.position || '查看职位'}
          subtitle={[jd.company, jd.city].filter(Boolean).join(' · ')}
          mark={jd.salary ? <Salary>{jd.salary}</Salary> : null}
          onPress={onPress}
          style={flat}
        />
      ) : null}
    </Body>
  )
}
