/*
 * Lays out a label, the stars and the score as text in one row. The score lives with the caller: a
 * choice goes out through onChange and returns as a prop, and 0 shows the hint instead of a
 * number.
 */
import { Rating } from '@/components/choice/Rating'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'

interface Props {
  /** 0 for none. */
  score: number
  onChange: (score: number) => void
}

const { Row, Label, Score } = makeParts(tokens => ({
  Row: view({ flexDirection: 'row', alignItems: 'center', gap: 12, height: 44, paddingHorizontal: 16 }),
  Label: text({ fontSize: 14, color: tokens['common-primary'] }),
  Score: text({ fontSize: 13, color: tokens['common-tertiary'] }),
}))

/** From one to five, for what is scored. */
export const ScoreInput = ({ score, onChange }: Props) => (
  <Row>
    <Label>我的评分</Label>
    <Rating value={score} onChange={onChange} iconGap={8} />
    <Score>{score ? `${score}分` : '点击星星评分'}</Score>
  </Row>
)
