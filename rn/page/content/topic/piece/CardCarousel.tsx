/*
 * Draws topics as cards in a carousel, with narrower strips beneath that look like the edges of
 * cards behind. It keeps no state: Carousel turns the cards and reports the index through
 * onCardIndexChanged. Taps go back to the caller, who decides where they lead. The strips depend
 * on visibleCount alone, not on how many topics there are.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import { Carousel } from '@/components/carousel/Carousel'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'
import logo from '@/resource/topic/logo.png'

/** A topic of the community or of a circle: the server calls its route by either name. */
export interface CarouselTopic {
  /**
   * Serves as the card's key, with name as the fallback, so topics without an id need distinct
   * names.
   */
  id?: number | string
  name?: string
  desc?: string
  /**
   * Neither this nor target is read here; callbacks receive the whole topic, and the caller picks
   * the one that is set.
   */
  schema?: string
  target?: string
}

export interface CarouselStyle {
  /**
   * Applied to the cards and to the strips below, so that a background set here colours the whole
   * pile alike.
   */
  boxStyle?: StyleProp<ViewStyle>
  titleStyle?: StyleProp<TextStyle>
  descStyle?: StyleProp<TextStyle>
  /** Around everything. */
  style?: StyleProp<ViewStyle>
}

interface Props {
  /**
   * With a single topic the counter is left out; with three, the first card reads 1/3.
   */
  data: readonly CarouselTopic[]
  /** How many cards show: the one in front, and the edges of those behind it. */
  visibleCount: number
  /** Seconds that a card stays. */
  autoplayTimeout?: number
  autoplay?: boolean
  /**
   * Hides only the publish button. The link to all topics stays.
   */
  hideButtons?: boolean
  customStyle: CarouselStyle
  /**
   * Called for a tap on the card itself, with the topic's index in data.
   */
  openTopicList: (topic: CarouselTopic, index: number) => void
  /**
   * Gets no topic, since the link leads to the choice among all of them.
   */
  openTopicSelect: () => void
  onCardIndexChanged: (index: number) => void
  publishTopic: (topic: CarouselTopic, index: number) => void
}

/**
 * Edge shrinks and fades with depth: at depth 1 it is 94% wide with opacity 0.75, at depth 2 it is
 * 88% wide with opacity 0.45. At most two are drawn: a visibleCount of 1 gives none, 2 gives one,
 * and 3 or more gives both.
 */
const { Frame, Card, Line, Logo, Name, Place, Desc, Foot, All, Publish, Edge } = makeParts(tokens => ({
  Frame: view({}),
  Card: touchable({ height: 112, padding: 16, borderRadius: 8 }),
  Line: view({ flexDirection: 'row', alignItems: 'center' }),
  Logo: image({ width: 16, height: 16, marginRight: 4 }),
  Name: text({ flexShrink: 1, fontSize: 16, fontWeight: '500', lineHeight: 22 }),
  Place: text({ marginLeft: 'auto', paddingLeft: 16, fontSize: 12, color: tokens['common-tertiary'] }),
  Desc: text({ marginTop: 4, fontSize: 13, lineHeight: 18 }),
  Foot: view({
    position: 'absolute',
    right: 16,
    bottom: 12,
    left: 16,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  }),
  All: text({ fontSize: 13, lineHeight: 28, color: tokens['common-secondary'] }),
  Publish: text({
    overflow: 'hidden',
    paddingHorizontal: 12,
    borderRadius: 14,
    fontSize: 12,
    fontWeight: 'bold',
    lineHeight: 28,
    color: tokens['common-blue'],
    backgroundColor: tokens['common-blue-bg'],
  }),
  Edge: view(
    { alignSelf: 'center', height: 5, borderBottomLeftRadius: 8, borderBottomRightRadius: 8 },
    { depth: (depth: number) => ({ width: `${100 - 6 * depth}%` as const, opacity: 0.75 - 0.3 * (depth - 1) }) },
  ),
}))

/** Topics on a small pile of cards, of which the front one turns by itself. */
export const CardCarousel = ({ data, visibleCount, customStyle, ...props }: Props) => (
  <Frame style={customStyle.style}>
    <Carousel
      autoplay={props.autoplay}
      autoplayTimeout={props.autoplayTimeout}
      showsPagination={false}
      onIndexChanged={props.onCardIndexChanged}
    >
      {data.map((topic, index) => (
        <Card
          key={String(topic.id ?? topic.name)}
          accessibilityRole="none"
          activeOpacity={0.9}
          onPress={() => props.openTopicList(topic, index)}
          style={customStyle.boxStyle}
        >
          <Line>
            <Logo source={logo} />
            <Name numberOfLines={1} style={customStyle.titleStyle}>
              {topic.name}
            </Name>
            {data.length > 1 ? <Place>{`${index + 1}/${data.length}`}</Place> : null}
          </Line>
          {topic.desc ? (
            <Desc numberOfLines={1} style={customStyle.descStyle}>
              {topic.desc}
            </Desc>
          ) : null}
          <Foot>
            <All accessibilityRole="link" onPress={props.openTopicSelect}>
              全部话题
            </All>
            {!props.hideButtons && (
              <Publish accessibilityRole="button" onPress={() => props.publishTopic(topic, index)}>
                我也说说
              </Publish>
            )}
          </Foot>
        </Card>
      ))}
    </Carousel>
    {[1, 2].slice(0, visibleCount - 1).map(depth => (
      <Edge key={depth} depth={depth} style={[customStyle.boxStyle, flatTop]} />
    ))}
  </Frame>
)

/**
 * Comes after boxStyle in the style list, so the strips stay square at the top, where they meet
 * the card, even if boxStyle rounds its corners.
 */
const flatTop = { borderTopLeftRadius: 0, borderTopRightRadius: 0 }
