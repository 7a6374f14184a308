/*
 * Draws up to three winners side by side as cards whose size, colours and background follow from
 * their position. The parent settles the place and decides whether a card is wrapped in a tracker;
 * the card itself draws the face in its ring, the name and the quote, and opens the creator on a
 * tap. In a picture nothing is tracked and the press is disabled.
 */
import { FramedAvatar } from '@/components/avatar/FramedAvatar'
import { covering } from '@/components/image/covering'
import { AngleGradient } from '@/components/motion/AngleGradient'
import { makeParts } from '@/components/parts/makeParts'
import { image, part, text, touchable, view } from '@/components/parts/Part'
import { DrefRichText } from '@/components/richText/DrefRichText'
import { circle } from '@/components/scale/design750'
import { ExposureTracker } from '@/core/exposure/ExposureTracker'
import { openCreator, trackCreatorShow } from '@/page/content/hot/creators/openCreator'
import type { RankedCreator } from '@/page/content/hot/hotApi'
import place1 from '@/resource/hot/place1.png'
import place2 from '@/resource/hot/place2.png'
import place3 from '@/resource/hot/place3.png'

interface Props {
  /** In the order in which they stand. */
  winner: readonly RankedCreator[]
  /** They stand in a picture, which nobody taps. */
  isViewShot?: boolean
}

/** By where they stand: the best has the largest card, between the others. */
const looks = [
  { img: place2, bgW: 108, bgH: 176, avatarSize: 52, borderSize: 2, color: ['#F6B26B', '#FFF1DC', '#E0802A'] },
  { img: place1, bgW: 124, bgH: 200, avatarSize: 64, borderSize: 2.5, color: ['#FF9D8C', '#FFE9E2', '#E8543F'] },
  { img: place3, bgW: 108, bgH: 176, avatarSize: 52, borderSize: 2, color: ['#EBCB5E', '#FFF8DD', '#C99412'] },
] as const

/**
 * The cards stand on a common base line, so the middle one, 200 high against 176, rises 24 above
 * its neighbours.
 */
const { Row, Card, Ground, Name, Quote } = makeParts(tokens => ({
  Row: view(
    {
      flexDirection: 'row',
      alignItems: 'flex-end',
      justifyContent: 'center',
      paddingVertical: 16,
      backgroundColor: tokens['bg-card'],
    },
    // The picture has a ground of its own.
    { isViewShot: { backgroundColor: 'transparent' } },
  ),
  Card: touchable(
    {
      alignItems: 'center',
      paddingTop: 35,
      paddingHorizontal: 8,
      borderRadius: 10,
      backgroundColor: tokens['bg-card'],
    },
    { first: { paddingTop: 38, marginHorizontal: 4 } },
  ),
  Ground: image(covering),
  Name: text(
    { marginTop: 12, fontSize: 16, lineHeight: 20, fontWeight: '600', color: tokens['common-primary'] },
    { first: { marginTop: 14, fontSize: 18, lineHeight: 24 } },
  ),
  Quote: part(DrefRichText, {
    marginTop: 6,
    fontSize: 12,
    lineHeight: 16,
    color: tokens['common-primary'],
    opacity: 0.7,
  }),
}))

/**
 * One stop for each of the three colours of a look; a fourth colour would need a fourth stop.
 */
const stops = [0.12, 0.5, 0.88]
const left = { x: 0, y: 0.5 }
const right = { x: 1, y: 0.5 }
/**
 * The gradient runs level from left to right, and turning the ring is what makes it slant.
 */
const turned = { transform: [{ rotate: '-40deg' }] }
/**
 * A child turns with its parent, so the face is turned back: -40 + 40 = 0. Change both angles
 * together, or the faces tilt.
 */
const upright = { transform: [{ rotate: '40deg' }] }
/**
 * Cutting a quote takes its closing mark away, so the sign for the cut brings a new one.
 */
const cutQuote = { text: '…”' }

/** The three who write best. */
export const TopCreators = ({ winner, isViewShot = false }: Props) => (
  <Row isViewShot={isViewShot}>
    {winner.map((creator, position) => {
      // Somebody alone is the best.
      const place = winner.length === 1 ? 1 : position
      // Places count from 0 in drawing order. Two winners arrive as second and first and keep 0
      // and 1; somebody alone has position 0 and would get the look of the second without the
      // exception above.
      const card = <TopCreator key={creator.uid ?? creator.euid} {...{ creator, place, isViewShot }} />
      // Drawing a picture must not count as showing the creators, so the card goes out without a
      // tracker. It is then the direct child of the row and needs the key itself.
      if (isViewShot) return card
      return (
        <ExposureTracker
          key={creator.uid ?? creator.euid}
          exposure={false}
          once
          click={false}
          onShow={() => trackCreatorShow(creator)}
        >
          {card}
        </ExposureTracker>
      )
    })}
  </Row>
)

function TopCreator({ creator, place, isViewShot }: { creator: RankedCreator; place: number; isViewShot: boolean }) {
  const { avatar, name, desc } = creator
  // A position beyond the three looks falls back to the first entry. The border is taken off the
  // face on both sides, 64 - 2 * 2.5 = 59, so the ring keeps its full avatarSize.
  const { img, bgW, bgH, avatarSize, borderSize, color } = looks[place] ?? looks[0]
  const first = place === 1
  return (
    <Card
      first={first}
      style={{ width: bgW, height: bgH }}
      activeOpacity={1}
      pressThrottle={800}
      disabled={isViewShot}
      onPress={() => openCreator(creator)}
    >
      <Ground source={img} />
      <AngleGradient
        colors={color}
        locations={stops}
        start={left}
        end={right}
        style={[circle(avatarSize), { padding: borderSize }, turned]}
      >
        <FramedAvatar uri={avatar} shape="round" size={avatarSize - 2 * borderSize} style={upright} />
      </AngleGradient>
      <Name first={first} numberOfLines={1}>
        {name}
      </Name>
      {desc ? (
        <Quote text={`“${desc.replace(/\r?\n|\r/g, ' ')}”`} numberOfLines={2} truncationToken={cutQuote} />
      ) : null}
    </Card>
  )
}
