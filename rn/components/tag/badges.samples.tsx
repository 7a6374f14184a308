/*
 * Gathers the samples of the count badges and the corner dot: on a picture, after a word, and in a
 * row that changes when it is tapped. Row and Label lay them out, while Wrapper from BadgeParts
 * holds a picture or a word together with the mark that belongs to it. The default export is the
 * finished list.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { alive } from '@/components/sample/alive'
import type { Samples } from '@/components/sample/Samples'
import { AnimatedBadge } from '@/components/tag/AnimatedBadge'
import { BadgeParts } from '@/components/tag/BadgeParts'
import { CornerDot } from '@/components/tag/CornerDot'
import { CountBadge } from '@/components/tag/CountBadge'
import { KTTouchableOpacity } from '@/components/touch/KTTouchableOpacity'

const { Row, Label } = makeParts(tokens => ({
  Row: view({ flexDirection: 'row', alignItems: 'center', gap: 32, paddingTop: 8 }),
  Label: text({ fontSize: 15, lineHeight: 21, color: tokens['common-primary'] }),
}))
const { Wrapper } = BadgeParts

/**
 * For a Row inside another Row: a gap of 4 instead of 32 keeps the badge next to its word, and the
 * top padding of 8 is not added a second time.
 */
const near = { gap: 4, paddingTop: 0 }
const icon = <IconPicture kind="comment" size={28} color="#AFB1BC" />

interface Counting {
  /**
   * Starts at 8 in the list below, where a tap asks for 9; the same number feeds the plain badge
   * and the one with words.
   */
  count: number
  onMore: () => void
}
/** Each tap brings one more. */
const Counter = alive(
  ({ count, onMore }: Counting) => (
    <KTTouchableOpacity onPress={onMore}>
      <Row>
        <Wrapper>
          {icon}
          <AnimatedBadge dot fixed />
        </Wrapper>
        <AnimatedBadge count={count} />
        <Wrapper>
          {icon}
          <AnimatedBadge text={`${count} 条新`} />
        </Wrapper>
      </Row>
    </KTTouchableOpacity>
  ),
  (change, { count }) => ({ onMore: () => change({ count: count + 1 }) }),
)

/**
 * 128 and 0 are the edge cases beside the plain 3: the tests of this folder expect 99+ for a count
 * of 100, and no digit for 0 while the picture stays.
 */
const samples: Samples[] = [
  {
    name: 'CountBadge',
    alsoCalled: ['Badge', 'BadgeParts'],
    states: {
      图上: (
        <Row>
          <CountBadge dot>{icon}</CountBadge>
          <CountBadge count={3}>{icon}</CountBadge>
          <CountBadge count={128}>{icon}</CountBadge>
          <CountBadge count={0}>{icon}</CountBadge>
        </Row>
      ),
      文字之后: (
        <Row>
          <Row style={near}>
            <Label>待处理</Label>
            <CountBadge count={12} />
          </Row>
          <Row style={near}>
            <Label>访客</Label>
            <CountBadge dot />
          </Row>
        </Row>
      ),
    },
  },
  { name: 'AnimatedBadge', states: { 点一下多一条: <Counter count={8} onMore={() => {}} /> } },
  {
    name: 'CornerDot',
    inline: true,
    states: {
      文字右上: (
        <Wrapper>
          <Label>动态</Label>
          <CornerDot.Dot />
        </Wrapper>
      ),
    },
  },
]
export default samples
