/*
 * Draws the top of the ranking over a background picture: the viewer's own standing, the title and
 * the podium. It takes out the props for the own line and hands the rest on to `GiftPodium`
 * untouched.
 */
import type { ComponentProps } from 'react'
import { Avatar } from '@/components/avatar/Avatar'
import { BAR_HEIGHT } from '@/components/bar/barHeight'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'
import { GiftPodium } from '@/page/growth/gift/GiftPodium'
import type { RankedMember } from '@/page/growth/gift/giftApi'
import listTitle from '@/resource/growth/gift/listTitle.png'
import ground from '@/resource/growth/gift/ranking.png'

/**
 * Whatever `GiftPodium` needs is required here too, so a new prop there reaches it without a
 * change in this component.
 */
interface Props extends ComponentProps<typeof GiftPodium> {
  /** The member who looks. */
  headerInfo?: Partial<RankedMember>
  /**
   * Called for a press on the own line, which is left out without `headerInfo`. A missing rank or
   * a rank of 0 reads as not ranked yet, and a missing gift count as 0.
   */
  onOpenSelf: () => void
}

/**
 * The top padding keeps the content clear of a title bar of `BAR_HEIGHT`, while the picture behind
 * still reaches the upper edge.
 */
const { Head, Behind, Ground, Own, OwnText, Title } = makeParts(() => ({
  Head: view({ paddingTop: BAR_HEIGHT + 8, paddingBottom: 12, overflow: 'hidden' }),
  // Without room of its own, unlike the head: the device counts a share of what that leaves.
  Behind: view({ position: 'absolute', inset: 0 }),
  Ground: image({ width: '100%', height: '100%' }),
  Own: touchable({ flexDirection: 'row', alignItems: 'center', alignSelf: 'center', gap: 8, minHeight: 32 }),
  OwnText: text({ flexShrink: 1, fontSize: 13, lineHeight: 18, color: '#fff' }),
  Title: image({ alignSelf: 'center', width: 160, height: 32, marginVertical: 12 }),
}))

/** Where the member stands, and the first three. */
export const GiftRankingHead = ({ headerInfo, onOpenSelf, ...podium }: Props) => (
  <Head>
    <Behind>
      <Ground source={ground} resizeMode="cover" />
    </Behind>
    {headerInfo ? (
      <Own accessibilityRole="link" onPress={onOpenSelf}>
        <Avatar uri={headerInfo.avatar} size={32} shape="round" border="#fff" />
        <OwnText>
          {`${headerInfo.rank ? `我排在第 ${headerInfo.rank} 名` : '我还没有上榜'}，收到 ${headerInfo.gift_count ?? 0} 件礼物`}
        </OwnText>
      </Own>
    ) : null}
    <Title source={listTitle} accessibilityLabel="收礼榜" />
    <GiftPodium {...podium} />
  </Head>
)
