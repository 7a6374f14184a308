/*
 * Draws a card that leads the member towards a membership, and records its exposure under the key
 * it is given. Its words and link come in through `guide`: title and button fall back to fixed
 * words when theirs are missing or empty, while the middle text is simply left out. Card and
 * button share one handler, so a tap on either goes the same way.
 */
import { View } from 'react-native'
import { Button } from '@/components/button/Button'
import { makeParts } from '@/components/parts/makeParts'
import { part } from '@/components/parts/Part'
import { ExposureTracker } from '@/core/exposure/ExposureTracker'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { useTapOnce } from '@/core/util/useTapOnce'
import { openMemberCentre } from '@/page/network/open/openMemberCentre'
import type { MemberGuide } from '@/page/network/radar/RadarItem'
import { radarCardParts } from '@/page/network/radar/radarCardParts'

interface Props {
  guide?: MemberGuide
  ping_extra?: Record<string, unknown>
  exposure_key?: string
}

const { Lines, Title, Words } = radarCardParts
const { Card } = makeParts((_tokens, isDark) => ({
  Card: part(radarCardParts.Card, { backgroundColor: isDark ? '#2E2617' : '#FFF6E6' }),
}))

/** What a membership would open in this list. */
export function MemberGuideCard({ guide = {}, ping_extra, exposure_key }: Props) {
  const page = usePageContext()
  const { title, text, button_text, url } = guide
  // A `url` in the guide wins. A missing or empty one sends the tap to `openMemberCentre` instead,
  // so the card leads somewhere even with no guide at all.
  const open = useTapOnce(() => (url ? openSchemaThrottle(page, url) : openMemberCentre('network_radar')))
  return (
    <ExposureTracker event="radar.member_guide" extra={ping_extra} exposureKey={exposure_key} once>
      {/* Around the card, so that taps on its button are heard too. */}
      <View>
        <Card accessibilityRole="none" activeOpacity={0.8} pressThrottle={500} onPress={open}>
          <Lines>
            <Title numberOfLines={1}>{title || '开通会员，查看全部雷达人脉'}</Title>
            {text ? <Words numberOfLines={2}>{text}</Words> : null}
          </Lines>
          <Button type="button_s_exact_gold_round" onClick={open}>
            {button_text || '去开通'}
          </Button>
        </Card>
      </View>
    </ExposureTracker>
  )
}
