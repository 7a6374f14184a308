import type { ReactNode } from 'react'
import { IconPicture } from '@/components/icon/IconPicture'
import { useTheme } from '@/components/theme/useTheme'
import { GoldCorner } from '@/page/network/trend/GoldCorner'
import { type TrendCardProps, TrendTracker } from '@/page/network/trend/TrendTracker'
import { trendParts } from '@/page/network/trend/trendParts'

const { ItemGradientBg, ItemContent, BlueText12Wrap, BlueText12 } = trendParts
const { AvatarOverlapWrap, Avatar20 } = trendParts

interface Props extends TrendCardProps {
  /** The headline stands in a gold mark at the corner. */
  hasCorner?: boolean
  hasBoldFoot?: boolean
  children?: ReactNode
}

const whole = { flex: 1 }

/** The tile of a trend, with a blue line at its foot. */
export function TrendFrame({ hasCorner, hasBoldFoot, children, ...card }: Props) {
  const { tokens } = useTheme()
  const { ratio, height, top, bottom } = card.item
  return (
    <ItemGradientBg is_first={card.position === 0} ratio={ratio} h={height}>
      <TrendTracker {...card} style={whole}>
        <ItemContent wide={hasCorner}>
          {children}
          <BlueText12Wrap>
            <BlueText12 bold={hasBoldFoot} numberOfLines={1}>
              {bottom?.text}
            </BlueText12>
            <IconPicture kind="right" size={10} color={tokens['common-blue']} />
          </BlueText12Wrap>
        </ItemContent>
        {hasCorner ? <GoldCorner>{top}</GoldCorner> : null}
      </TrendTracker>
    </ItemGradientBg>
  )
}

interface Faces {
  icon_list?: readonly string[]
  belowCorner?: boolean
}

/** Faces, each over the one before it. */
export const TrendFaces = ({ icon_list = [], belowCorner }: Faces) => (
  <AvatarOverlapWrap belowCorner={belowCorner}>
    {icon_list.filter(Boolean).map((uri, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the same face may come twice
      <Avatar20 key={index} shape="round" border uri={uri} pulled={index > 0} />
    ))}
  </AvatarOverlapWrap>
)
