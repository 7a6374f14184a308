import { trendParts } from '@/page/network/trend/trendParts'

const { GoldCornerPosition, GoldCornerWrap, GoldCornerText } = trendParts

/** A word in the upper left corner of a tile. */
export const GoldCorner = ({ children }: { children?: string }) =>
  children ? (
    <GoldCornerPosition>
      <GoldCornerWrap>
        <GoldCornerText numberOfLines={1}>{children}</GoldCornerText>
      </GoldCornerWrap>
    </GoldCornerPosition>
  ) : null
