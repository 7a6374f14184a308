/*
 * Draws the two sides of the vote next to each other, with a badge over the one whose votes count
 * double. The sides go by their place in `options`: the first is for the deletion, the second
 * against it. A tap hands back the option itself with 1 for yes or 0 for no.
 */
import { Image } from 'react-native'
import { AngleGradient } from '@/components/motion/AngleGradient'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, touchable, view } from '@/components/parts/Part'
import type { ReferendumOption } from '@/page/record/gossip/ReferendumRecord'
import versus from '@/resource/gossip/versus.png'

interface Props {
  /** For the deletion, and against it. */
  options: readonly ReferendumOption[]
  onVote: (option: ReferendumOption, vote_option: 0 | 1) => void
}

/**
 * The measures hang together. The badge starts 13 above the row, within its margin of 20, and the
 * pill of 20 ends 7 below the top edge. The word, 20 high in a ground of 36, starts at 8. The
 * badge takes no touches, so a tap on it reaches the button below.
 */
const { Row, Side, Ground, Word, Badge, Pill, BadgeWord } = makeParts(() => ({
  Row: view({ flexDirection: 'row', marginTop: 20 }),
  Side: touchable({ flex: 1 }),
  Ground: part(
    AngleGradient,
    { alignItems: 'center', justifyContent: 'center', height: 36 },
    {
      isLeft: { borderTopLeftRadius: 18, borderBottomLeftRadius: 18 },
      isRight: { borderTopRightRadius: 18, borderBottomRightRadius: 18 },
    },
  ),
  Word: text({ fontSize: 14, lineHeight: 20, fontWeight: '600', color: '#FFFFFF' }),
  Badge: view(
    { position: 'absolute', top: -13, width: 91, height: 25, pointerEvents: 'none' },
    { isLeft: { left: 0 }, isRight: { right: 0 } },
  ),
  // It ends above the words of the button.
  Pill: view({
    alignItems: 'center',
    justifyContent: 'center',
    height: 20,
    borderWidth: 1,
    borderColor: '#FFFFFF',
    borderRadius: 10,
    backgroundColor: '#FFE7B8',
  }),
  BadgeWord: text({ fontSize: 11, lineHeight: 15, fontWeight: '500', color: '#8A4B00' }),
}))

// It lies over both edges: else the ground would shine through.
const between = { zIndex: 1, width: 22, height: 36, marginHorizontal: -1 }
/**
 * From the left edge to the right one at half height, in fractions of the ground's size.
 */
const across = { start: { x: 0, y: 0.5 }, end: { x: 1, y: 0.5 } }
const red = ['#FF6E52', '#FF5267']
const blue = ['#8189FF', '#2E71FF']

/** Where colleagues vote whether a post is deleted. */
export function ReferendumButtons({ options, onVote }: Props) {
  const [yes, no] = options
  // Gives the place of the side that counts double: 0 puts the badge left, 1 right, and -1 leaves
  // it out. If both were marked, the first would get it.
  const doubled = options.findIndex(({ is_privilage_vote = 0 }) => is_privilage_vote > 0)
  // One option alone draws nothing, since each side needs its own to hand back.
  if (!yes || !no) return null
  return (
    <Row>
      <Side onPress={() => onVote(yes, 1)}>
        <Ground isLeft {...across} colors={red}>
          <Word>赞成删帖</Word>
        </Ground>
      </Side>
      <Image source={versus} style={between} />
      <Side onPress={() => onVote(no, 0)}>
        <Ground isRight {...across} colors={blue}>
          <Word>反对删帖</Word>
        </Ground>
      </Side>
      {doubled < 0 ? null : (
        <Badge isLeft={doubled === 0} isRight={doubled > 0}>
          <Pill>
            <BadgeWord>企业票数加倍</BadgeWord>
          </Pill>
        </Badge>
      )}
    </Row>
  )
}
