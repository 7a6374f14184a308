/*
 * Draws a post that stays unreadable as a block of fixed height. The header, without menu or
 * profile link, and up to three lines of text come first, then the blur layer. The tips and the
 * bar of counts follow the blur in the tree, so they are drawn above it and stay sharp.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { BlurLayer } from '@/components/image/BlurLayer'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, view } from '@/components/parts/Part'
import { px2dpBy393 } from '@/components/scale/px2dpBy393'
import { useTheme } from '@/components/theme/useTheme'
import { formatNumber } from '@/core/util/counts'
import { GossipHeaderCore } from '@/page/content/gossip/card/GossipHeaderCore'
import type { Gossip } from '@/page/record/gossip/Gossip'

interface Props {
  gossip: Gossip
  /** Why it cannot be read. */
  tips: string
}

/**
 * Also the bottom offset of the tips. Of the 180 units of height the bar takes 44 and the tips the
 * next 68, which leaves 68 above them.
 */
const barHeight = px2dpBy393(44)

/**
 * Tips and Bar are placed absolutely, so the length of the text does not move them; whatever
 * exceeds the block is cut off.
 */
const { Block, Text, Mask, Tips, TipsText, Bar, Item, Count } = makeParts((tokens, isDark) => ({
  Block: view({
    height: px2dpBy393(180),
    padding: px2dpBy393(16),
    overflow: 'hidden',
    backgroundColor: tokens['bg-card'],
  }),
  Text: text({ marginTop: px2dpBy393(10), fontSize: px2dpBy393(16), color: tokens['common-primary'] }),
  Mask: part(BlurLayer, {}),
  Tips: view({
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: barHeight,
    height: px2dpBy393(68),
    alignItems: 'center',
    justifyContent: 'center',
  }),
  TipsText: text({ fontSize: px2dpBy393(14), color: isDark ? tokens['common-secondary'] : '#6E727A' }),
  Bar: view({
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: barHeight,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: px2dpBy393(16),
  }),
  Item: view({ flexDirection: 'row', alignItems: 'center', gap: px2dpBy393(8) }),
  Count: text({ fontSize: px2dpBy393(13), color: isDark ? tokens['common-secondary'] : '#6E727A' }),
}))

/** A post that the reader may know of, and not read. */
export function GossipMaskHeader({ gossip, tips }: Props) {
  const { tokens } = useTheme()
  const { spreads, cmts, likes } = gossip
  // The order here is the order on screen. Each kind serves as icon name and as key, so it must
  // not appear twice. A missing count is shown as 0.
  const counts = [
    ['share', spreads],
    ['comment', cmts],
    ['like', likes],
  ] as const
  return (
    <Block>
      <GossipHeaderCore gossip={gossip} showUnwill={false} prohibitOpenProfile />
      <Text numberOfLines={3}>{gossip.text}</Text>
      <Mask />
      <Tips>
        <TipsText>{tips}</TipsText>
      </Tips>
      <Bar>
        {counts.map(([kind, count = 0]) => (
          <Item key={kind}>
            <IconPicture kind={kind} size={px2dpBy393(18)} color={tokens['common-secondary']} />
            <Count>{formatNumber(count)}</Count>
          </Item>
        ))}
      </Bar>
    </Block>
  )
}
