/*
 * Draws the overall score and, once that is above 0, one row for each entry of ratingParts. A tap
 * travels from the star through StarRatingInput to `set` as a change of a single field, and the
 * new score returns as `value`. Tapping cannot bring a score back to 0: with 1 given, the first
 * star makes it 0.5 and then 1 again, so the parts do not vanish under the member's finger.
 */
import { memo } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import type { RatingScores } from '@/page/company/review/edit/ratingDraft'
import { StarRatingInput } from '@/page/company/review/edit/StarRatingInput'
import { ratingParts } from '@/page/company/review/ratingParts'

type Set = (changes: Partial<RatingScores>) => void

const { Card, Row, Label, Value } = makeParts(tokens => ({
  Card: view({ paddingVertical: 20, paddingHorizontal: 16, backgroundColor: tokens['bg-card'] }),
  Row: view({ flexDirection: 'row', alignItems: 'center', marginTop: 6 }, { first: { marginTop: 5 } }),
  Label: text(
    { width: 72, fontSize: 14, lineHeight: 20, color: tokens['common-secondary'] },
    { whole: { fontSize: 15, fontWeight: '600', color: tokens['common-primary'] } },
  ),
  Value: text({
    flex: 1,
    fontSize: 14,
    fontVariant: ['tabular-nums'],
    lineHeight: 20,
    textAlign: 'right',
    color: tokens['common-secondary'],
  }),
}))

/** The whole first; its parts once that has a score. */
export const ScoreRows = ({ set, ...scores }: RatingScores & { set: Set }) => (
  <Card>
    <Score field="total" label="整体体验" value={scores.total} set={set} />
    {scores.total > 0
      ? ratingParts.map(({ key, label }, index) => (
          <Score key={key} field={key} label={label} value={scores[key]} isFirst={index === 0} set={set} />
        ))
      : null}
  </Card>
)

interface ScoreProps {
  field: keyof RatingScores
  label: string
  value: number
  isFirst?: boolean
  set: Set
}

/**
 * Props are compared one by one and `value` is a plain number, so a tap on one row leaves the
 * others unrendered. An inline `set` from the caller would undo that.
 */
const Score = memo(function Score({ field, label, value, isFirst, set }: ScoreProps) {
  const isWhole = field === 'total'
  return (
    <Row first={isFirst} style={isWhole && top}>
      <Label whole={isWhole}>{label}</Label>
      <StarRatingInput
        accessibilityLabel={label}
        value={value}
        starSize={isWhole ? 22 : 20}
        starGap={isWhole ? 12 : 14}
        useHalfEmptyImage={isWhole}
        clickStarFull
        onChange={score => set({ [field]: score })}
      />
      <Value>{value.toFixed(2)}</Value>
    </Row>
  )
})

/**
 * The overall row opens the card, whose own padding already spaces it, so the Row's margin of 6 is
 * taken away.
 */
const top = { marginTop: 0 }
