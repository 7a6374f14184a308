/*
 * Shows the notice of the member centre as a bar in which one line at a time rolls past, each
 * staying three seconds. Colours and icon come with the notice, and the bar falls back on cream
 * and gold without them. With no lines there is no bar.
 */
import { VerticalRollingView } from '@/components/carousel/VerticalRollingView'
import { makeParts } from '@/components/parts/makeParts'
import { netImage, text, view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'
import type { VipCenterInfo } from '@/page/member/ios/centreRecords'
import { SectionCard } from '@/page/member/pay/part/SectionCard'
import { memberColor } from '@/styles/member/memberColor'

interface Props {
  notice?: VipCenterInfo['notice']
}

/**
 * The bar, the line height and the rolling view share this one height. If they differed, a line
 * would sit off centre or its neighbour would show.
 */
const height = scaleSize(74)

const { Bar, Icon, Lines, Line } = makeParts(() => ({
  Bar: view({
    flexDirection: 'row',
    alignItems: 'center',
    height,
    marginHorizontal: -16,
    paddingHorizontal: 12,
    borderRadius: 8,
    pointerEvents: 'none',
  }),
  Icon: netImage({ width: 28, height: 24, marginRight: 8 }),
  Lines: view({ flex: 1, height }),
  Line: text({ fontSize: 13, lineHeight: height, color: memberColor.gold }),
}))

/** Golden lines that take turns. */
export function MemberNoticeBar({ notice = {} }: Props) {
  // `font_color` has no default here, because without it the gold of `Line` already applies.
  const { icon, text: lines = [], bg_color = memberColor.cream, font_color } = notice
  if (lines.length === 0) return null
  return (
    <SectionCard no_padding>
      <Bar style={{ backgroundColor: bg_color }}>
        {icon ? <Icon source={{ uri: icon }} resizeMode="contain" /> : null}
        <Lines>
          <VerticalRollingView
            startNow
            data={lines.map(content => ({ content }))}
            stayTime={3000}
            viewHeight={height}
            renderLine={({ content }) => (
              <Line numberOfLines={1} style={font_color ? { color: font_color } : undefined}>
                {content}
              </Line>
            )}
          />
        </Lines>
      </Bar>
    </SectionCard>
  )
}
