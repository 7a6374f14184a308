import type { Animated } from 'react-native'
import { BAR_HEIGHT } from '@/components/bar/barHeight'
import { makeParts } from '@/components/parts/makeParts'
import { animatedView, text, view } from '@/components/parts/Part'
import type { HelpTheme } from '@/page/content/feed/pages/help/getThemePageApi'
import head from '@/resource/feed/help/head.png'
import { RuleBarParts } from '@/styles/content/RuleBarParts'

const { Top, TopBg } = RuleBarParts

const { Texts, Fading, Title, Intro } = makeParts(() => ({
  // The tab of the rules is at the right edge.
  Texts: view({ marginTop: BAR_HEIGHT + 10, marginLeft: 20, marginRight: 44 }),
  Fading: animatedView({}),
  Title: text({ fontSize: 24, lineHeight: 32, fontWeight: 'bold', color: 'white' }),
  Intro: text({ marginTop: 6, fontSize: 13, lineHeight: 20, color: 'white' }),
}))

interface Props extends HelpTheme {
  /** How far the page has scrolled. */
  animateScrollY: Animated.Value
}

/** What the theme is about, over a picture. Each text is gone before it would shine through the title bar. */
export function HelpHead({ title = '职场帮帮忙', intro, animateScrollY }: Props) {
  const fade = (from: number, to: number) => ({
    opacity: animateScrollY.interpolate({ inputRange: [from, to], outputRange: [1, 0], extrapolate: 'clamp' }),
  })
  return (
    <Top>
      <TopBg source={head} resizeMode="cover" />
      <Texts>
        <Fading style={fade(0, 20)}>
          <Title numberOfLines={1}>{title}</Title>
        </Fading>
        {intro ? (
          <Fading style={fade(20, 48)}>
            <Intro numberOfLines={2}>{intro}</Intro>
          </Fading>
        ) : null}
      </Texts>
    </Top>
  )
}
