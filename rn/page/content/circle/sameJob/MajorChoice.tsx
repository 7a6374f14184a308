/*
 * Draws a scrolling list of circles under a title and a hint, one touchable row for each circle.
 * The hint names the member's position when there is one and is a general sentence otherwise. A
 * tap hands the circle to the caller, which does the loading; nothing is remembered here.
 */
import { makeParts } from '@/components/parts/makeParts'
import { netImage, scrollView, text, touchable, view } from '@/components/parts/Part'
import { STATUS_BAR_HEIGHT } from '@/components/theme/textStyles'
import type { SameJobCircle } from '@/page/content/circle/api/sameJobApi'

interface Props {
  majors: readonly SameJobCircle[]
  /** Of the member. */
  position?: string
  /**
   * Gets the whole circle, so the caller can pick the fields it needs.
   */
  onChoose: (circle: SameJobCircle) => void
}

/**
 * Words takes the width that the picture leaves, or the full row when a circle has no icon, which
 * gives the one-line texts an edge to be cut at.
 */
const { Ground, Title, Hint, Row, Sign, Words, Name, Desc } = makeParts(tokens => ({
  Ground: scrollView({ flex: 1, padding: 16, paddingBottom: 80 + STATUS_BAR_HEIGHT }),
  Title: text({ marginTop: 12, fontSize: 20, fontWeight: '600', color: tokens['common-primary'] }),
  Hint: text({ marginTop: 4, marginBottom: 16, fontSize: 14, color: tokens['common-secondary'] }),
  Row: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginBottom: 8,
    padding: 16,
    borderRadius: 8,
    backgroundColor: tokens['bg-card'],
  }),
  Sign: netImage({ width: 40, height: 40, borderRadius: 20 }),
  Words: view({ flex: 1, gap: 2 }),
  Name: text({ fontSize: 16, fontWeight: '500', color: tokens['common-primary'] }),
  Desc: text({ fontSize: 13, color: tokens['common-secondary'] }),
}))

/** In the place of the posts until the member has chosen a circle. */
export const MajorChoice = ({ majors, position, onChoose }: Props) => (
  <Ground>
    <Title>选一个同行圈</Title>
    <Hint>{position ? `你的职位是${position}，看看同行都在聊什么` : '看看同行都在聊什么'}</Hint>
    {majors.map(circle => (
      <Row key={circle.id} activeOpacity={0.8} onPress={() => onChoose(circle)}>
        {circle.icon ? <Sign source={{ uri: circle.icon }} /> : null}
        <Words>
          <Name numberOfLines={1}>{circle.name}</Name>
          {circle.desc ? <Desc numberOfLines={1}>{circle.desc}</Desc> : null}
        </Words>
      </Row>
    ))}
  </Ground>
)
