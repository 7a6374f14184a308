/*
 * Draws the entries of `score_map` as a row of radio buttons and keeps no state. The caller passes
 * the chosen place back in, and it decides picture, word style and checked state together. While
 * nothing is chosen, no place matches and each face stays pale.
 */
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'
import { score_map } from '@/page/member/questionnaire/score_map'

interface Props {
  /** The place of the chosen one. */
  chosen?: number
  /**
   * Receives the place in `score_map`, not the score: the first face gives 0 although its score is
   * 1.
   */
  onChoose: (index: number) => void
}

const { Row, Face, Picture, Word } = makeParts(tokens => ({
  Row: view({ flexDirection: 'row', justifyContent: 'space-between' }),
  Face: touchable({ alignItems: 'center', gap: 4, minWidth: 52, paddingVertical: 4 }),
  Picture: image({ width: 32, height: 32 }),
  Word: text(
    { fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] },
    { chosen: { fontWeight: '600', color: tokens['common-primary'] } },
  ),
}))

/** Five faces, from discontent to delight. */
export const Faces = ({ chosen, onChoose }: Props) => (
  <Row accessibilityRole="radiogroup">
    {score_map.map(({ score, text, def, select }, index) => (
      <Face key={score} accessibilityRole="radio" aria-checked={index === chosen} onPress={() => onChoose(index)}>
        <Picture source={index === chosen ? select : def} />
        <Word chosen={index === chosen}>{text}</Word>
      </Face>
    ))}
  </Row>
)
