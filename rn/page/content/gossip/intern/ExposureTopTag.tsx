import { useEffect, useState } from 'react'
import { IconPicture } from '@/components/icon/IconPicture'
import { TipBubble } from '@/components/overlay/TipBubble'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { scriptEventOf } from '@/core/events/scriptEventOf'
import { logV2 } from '@/core/tracking/pingUrls'

/** The list is scrolled: what explains one of its posts would hang in the air. */
export const exposureTipHidden = scriptEventOf<unknown>('GOSSIP_HIDE_EXPOSURE_TIP_EVENT')

const { Frame, Row, Source, Info, SourceText, More, MoreText } = makeParts(tokens => ({
  Frame: view({ zIndex: 1, marginBottom: 10 }),
  Row: view({ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 }),
  Source: view({ flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 4 }),
  Info: touchable({}),
  SourceText: text({ flexShrink: 1, fontSize: 12, lineHeight: 16, color: tokens['common-blue'] }),
  More: touchable({ flexDirection: 'row', alignItems: 'center', gap: 2 }),
  MoreText: text({ fontSize: 12, lineHeight: 16, color: tokens['common-secondary'] }),
}))

const widened = { top: 4, bottom: 4, left: 4, right: 4 }
// The bubble is as white as the card: its edge is a shadow, from which the arrow sticks out.
const below = {
  ...{ top: 26, left: 0, right: 0, borderRadius: 4, backgroundColor: '#FFFFFF' },
  boxShadow: '0 2px 16px rgba(21, 22, 31, 0.24)',
}
const atInfo = { left: 176, marginTop: -12 }

/** Over a post of an intern in the circle of a company: where it comes from, and what that means. */
export function ExposureTopTag({ onMore }: { onMore: () => void }) {
  const { tokens } = useTheme()
  const [showExposureTip, setShown] = useState(false)
  const hideExposureTip = () => setShown(false)
  useEffect(() => exposureTipHidden.hear(() => setShown(false)), [])
  const explain = () => {
    logV2('', 'company_circle.intern_card_exp.show', {})
    setShown(true)
  }
  return (
    <Frame>
      <Row>
        <Source>
          <IconPicture kind="face" size={14} color={tokens['common-blue']} />
          <SourceText numberOfLines={1}>来自实习圈·师兄师姐帮帮我</SourceText>
          <Info hitSlop={widened} accessibilityLabel="说明" pressThrottle={500} onPress={explain}>
            <IconPicture kind="info" size={12} color={tokens['common-tertiary']} />
          </Info>
        </Source>
        <More hitSlop={widened} pressThrottle={500} onPress={onMore}>
          <MoreText>查看更多</MoreText>
          <IconPicture kind="right" size={8} color={tokens['common-tertiary']} />
        </More>
      </Row>
      {showExposureTip ? (
        <TipBubble
          title="该贴来自实习圈，仅作为内推职位交流使用，对应用户无法进入到你的同事圈"
          style={below}
          arrowStyle={atInfo}
          onClose={hideExposureTip}
        />
      ) : null}
    </Frame>
  )
}
