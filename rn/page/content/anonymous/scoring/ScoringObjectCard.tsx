/*
 * Draws something to score as a row: cover, title, its score as stars and as text, how many took
 * part, and what the member gave. A tap opens the detail page and hands the object along, together
 * with the ids of its theme and community page.
 */
import { memo } from 'react'
import { Rating } from '@/components/choice/Rating'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { usePageContext } from '@/core/page/PageContext'
import { useTapOnce } from '@/core/util/useTapOnce'
import { ScoreCoverImage } from '@/page/content/anonymous/scoring/ScoreCoverImage'
import { coverOf, ratersText, scoreText } from '@/page/content/anonymous/scoring/scoreTexts'
import { openScoringGossipDetail } from '@/page/content/gossip/open/openGossipDetail'
import type { Gossip } from '@/page/record/gossip/Gossip'
import type { GossipId } from '@/page/record/gossip/GossipId'

interface Props {
  /**
   * The card is memoized and compares props by reference, so a new score has to come as a new
   * object. One changed in place would leave the row as it was.
   */
  object: Gossip
  subjectId?: GossipId
  webcid: GossipId
}

const { Row, Words, Title, Line, Score, Raters, Own, OwnText } = makeParts(tokens => ({
  Row: touchable({ flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 10 }),
  Words: view({ flex: 1, gap: 6 }),
  Title: text({ fontSize: 15, fontWeight: '600', color: tokens['common-primary'] }),
  Line: view({ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6 }),
  Score: text({ fontSize: 13, fontWeight: '600', color: tokens['common-blue'] }),
  Raters: text({ fontSize: 12, color: tokens['common-tertiary'] }),
  Own: view(
    { paddingHorizontal: 10, paddingVertical: 5, borderRadius: 14, backgroundColor: tokens['common-blue-bg'] },
    { done: { backgroundColor: tokens['tag-gray-bg'] } },
  ),
  OwnText: text({ fontSize: 12, color: tokens['common-blue'] }, { done: { color: tokens['common-secondary'] } }),
}))

/**
 * One object for all cards and renders, instead of a new style each time.
 */
const smallStar = { width: 12, height: 12 }

/** What members score, in a list and on the card of its theme. */
export const ScoringObjectCard = memo(function ScoringObjectCard({ object, subjectId, webcid }: Props) {
  const context = usePageContext()
  // Without a scoring_object the three values below are undefined: the row then leaves out the
  // number of raters and invites the member to score. An empty title gives way to the text.
  const { id: gid, egid, title, text, scoring_object = {} } = object
  // A my_score of 0 counts as not scored. With 4 the label is gray and names the 4, with 0 or none
  // it is blue and asks for a score. An interact_uv of 0 hides the raters.
  const { my_score, final_score, interact_uv } = scoring_object
  const open = useTapOnce(() =>
    openScoringGossipDetail({
      context,
      gid,
      egid,
      webcid,
      subject_id: subjectId,
      fr: 'rate_object_list',
      data: object,
    }),
  )
  return (
    <Row onPress={open}>
      <ScoreCoverImage uri={coverOf(object)} size={56} />
      <Words>
        <Title numberOfLines={1}>{title || text}</Title>
        <Line>
          <Rating disabled value={final_score} iconSize={smallStar} iconGap={2} />
          <Score>{scoreText(final_score)}</Score>
          {interact_uv ? <Raters>{ratersText(interact_uv)}</Raters> : null}
        </Line>
      </Words>
      <Own done={Boolean(my_score)}>
        <OwnText done={Boolean(my_score)}>{my_score ? `我打${my_score}分` : '去评分'}</OwnText>
      </Own>
    </Row>
  )
})
