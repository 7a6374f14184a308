import { BAR_HEIGHT } from '@/components/bar/barHeight'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import type { HelpTheme } from '@/page/content/feed/pages/help/getThemePageApi'
import head from '@/resource/feed/help/head.png'
import { RuleBarParts } from '@/styles/content/RuleBarParts'

const { Top, TopBg } = RuleBarParts

const { Texts, Title, Intro } = makeParts(() => ({
  // The tab of the rules is at the right edge.
  Texts: view({ marginTop: BAR_HEIGHT + 10, marginLeft: 20, marginRight: 44 }),
  Title: text({ fontSize: 24, lineHeight: 32, fontWeight: 'bold', color: 'white' }),
  Intro: text({ marginTop: 6, fontSize: 13, lineHeight: 20, color: 'white' }),
}))

/** What the theme is about, over a picture. */
export const HelpHead = ({ title = '职场帮帮忙', intro }: HelpTheme) => (
  <Top>
    <TopBg source={head} resizeMode="cover" />
    <Texts>
      <Title numberOfLines={1}>{title}</Title>
      {intro ? <Intro numberOfLines={2}>{intro}</Intro> : null}
    </Texts>
  </Top>
)
