/*
 * Draws the head of a company's reviews from the store: the overall score with its parts, the tags
 * to filter by, and the button for writing a review. As an observer it redraws when the score or
 * the chosen tag changes. Choosing a tag goes straight to the store, while writing a review is
 * left to the caller.
 */
import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { Button } from '@/components/button/Button'
import { ChoiceChips } from '@/components/choice/ChoiceChips'
import { StarScore } from '@/components/layout/StarScore'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import type { CompanyReviewListStore } from '@/page/company/review/CompanyReviewListStore'
import { ratingParts } from '@/page/company/review/ratingParts'

interface Props {
  store: CompanyReviewListStore
  /** What others know of it, where the summary does not say. */
  reviewCount?: number
  /**
   * Called only from the button that can_review lets appear.
   */
  onRate: () => void
  /**
   * Drawn at the end of the heading line, whether or not there are scores.
   */
  corner?: ReactNode
}

const { Card, Heading, Title, Scores, Whole, Total, Count, Parts, PartLine, PartName, PartScore, Rate } = makeParts(
  tokens => ({
    Card: view({ gap: 16, padding: 16, backgroundColor: tokens['bg-card'] }),
    Heading: view({ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 }),
    Title: text({ flexShrink: 1, fontSize: 16, fontWeight: '600', lineHeight: 22, color: tokens['common-primary'] }),
    Scores: view({ flexDirection: 'row', alignItems: 'center', gap: 24 }),
    Whole: view({ alignItems: 'center', gap: 4 }),
    Total: text({ fontSize: 36, fontWeight: '600', lineHeight: 42, color: tokens['common-primary'] }),
    Count: text({ fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] }),
    Parts: view({ flex: 1, gap: 6 }),
    PartLine: view({ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' }),
    PartName: text({ fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
    PartScore: text({ fontSize: 13, fontWeight: '500', lineHeight: 18, color: tokens['common-primary'] }),
    Rate: view({ alignItems: 'stretch' }),
  }),
)

/** In stars, of tenths. */
const starsOf = (tenths = 0) => (tenths / 10).toFixed(1)

/** How a company is rated as a whole, what that is about, and the way to rate it oneself. */
export const ReviewSummary = observer(function ReviewSummary({ store, reviewCount, onRate, corner }: Props) {
  // chooseTag can be taken off the store like this because it is an arrow function and keeps its
  // this.
  const { billboardData, tags, content_tag_id, chooseTag } = store
  // The count falls back from the billboard to the prop and then to 0. total has three cases:
  // undefined, as before the first answer, shows the plain title without scores; 0 says that
  // nobody has rated; 43 shows 4.3 in both text and stars. A part missing from scores reads 0.0.
  const { total, scores = {}, review_count = reviewCount ?? 0, can_review } = billboardData
  return (
    <Card>
      <Heading>
        <Title accessibilityRole="header">{total === 0 ? '还没有人给这家公司打分' : '公司评分'}</Title>
        {corner}
      </Heading>
      {total ? (
        <Scores>
          <Whole>
            <Total>{starsOf(total)}</Total>
            <StarScore score={total / 10} starStyle={closeStar} />
            {review_count > 0 ? <Count>{`${review_count}条点评`}</Count> : null}
          </Whole>
          <Parts>
            {ratingParts.map(({ key, label }) => (
              <PartLine key={key}>
                <PartName>{label}</PartName>
                <PartScore>{starsOf(scores[key])}</PartScore>
              </PartLine>
            ))}
          </Parts>
        </Scores>
      ) : null}
      <ChoiceChips
        isSingle
        options={tags.map(({ id, name, count }) => ({ value: id, label: count ? `${name} ${count}` : name }))}
        chosen={tags.flatMap(({ id }) => (String(id) === String(content_tag_id) ? id : []))}
        onToggle={chooseTag}
      />
      {can_review ? (
        <Rate>
          <Button type="button_l_block_blue_round" onClick={onRate}>
            写点评
          </Button>
        </Rate>
      ) : null}
    </Card>
  )
})

/**
 * Kept outside so that StarScore gets the same object at each render; it is read only when the
 * summary draws, long after this line has run.
 */
const closeStar = { marginRight: 2 }
