/*
 * Draws a guide to another tab. A tap hands the whole item to `jumpToNestTabs`, which reads the
 * tab's type from it, so this card need not know the tabs.
 */
import { ExposureTracker } from '@/core/exposure/ExposureTracker'
import type { RadarItem } from '@/page/network/radar/RadarItem'
import { radarCardParts } from '@/page/network/radar/radarCardParts'

interface Props {
  /**
   * An empty `desc` is left out, and an empty `button_text` gives way to fixed words.
   */
  data: RadarItem
  tab_text?: string
  exposure_key?: string
  /** Opens the tab that the guide names. */
  jumpToNestTabs: (target: object) => void
}

const { Card, Lines, Title, Words, Way } = radarCardParts

/** Leads to another tab of the list. */
export const SubTabGuideCard = ({ data, tab_text, exposure_key, jumpToNestTabs }: Props) => (
  <ExposureTracker event="radar.tab_guide" extra={{ tab_text }} exposureKey={exposure_key} once>
    <Card activeOpacity={0.8} pressThrottle={500} onPress={() => jumpToNestTabs(data)}>
      <Lines>
        <Title numberOfLines={1}>{data.title}</Title>
        {data.desc ? <Words numberOfLines={2}>{data.desc}</Words> : null}
      </Lines>
      <Way>{data.button_text || '去看看'}</Way>
    </Card>
  </ExposureTracker>
)
