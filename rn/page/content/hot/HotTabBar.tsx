/*
 * Draws the tabs with their badges, and beside them a share button if the store's supportShareMap
 * holds the name of the open tab. For an AI product rank HotShareBoard gets card data and shares
 * by itself; for other tabs it gets a handler that copies a link or turns to the store for a
 * picture.
 */
import { observer } from 'mobx-react-lite'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { ScrollableTabBar } from '@/components/tab/ScrollableTabBar'
import type { TabBarProps } from '@/components/tab/TabBarProps'
import { KeltoNative } from '@/core/host/KeltoNative'
import { Channels, type ShareEntry } from '@/core/share/ShareConfig'
import { themes } from '@/core/theme/Theme'
import {
  AI_PRODUCT_RANK_SHARE_DATA,
  AI_PRODUCT_RANK_TAB_NAME,
  isAiProductRankTab,
  resolveAiProductRankSharePayload,
} from '@/page/content/hot/aiProductRank'
import type { HotRankStore } from '@/page/content/hot/HotRankStore'
import { HotShareBoard } from '@/page/content/hot/HotShareBoard'
import { hotLinkOf } from '@/page/content/hot/hotLinkOf'

interface Props extends TabBarProps {
  store: HotRankStore
}

const { Bar, Tabs, Badge } = makeParts(tokens => ({
  Bar: view({ flexDirection: 'row', height: 47, backgroundColor: tokens['bg-card'] }),
  Tabs: view({ flex: 1 }),
  Badge: text({
    position: 'absolute',
    top: 4,
    right: 0,
    paddingHorizontal: 4,
    borderRadius: 7,
    fontSize: 9,
    lineHeight: 14,
    color: tokens['common-text-white'],
    backgroundColor: themes.light.tokens['common-red'],
  }),
}))

/** The tabs of the hot list, and where the open one can be shared. */
export const HotTabBar = observer(function HotTabBar({ store, ...bar }: Props) {
  const { tabsData, curTab, supportShareMap, shareChannel } = store
  const isAi = isAiProductRankTab(curTab)
  // AI ranks go by one constant, whatever their own tab_name, both for the look-up in
  // supportShareMap and for tracking. With no open tab this is undefined, which is not in the map,
  // so no button appears.
  const tabName = isAi ? AI_PRODUCT_RANK_TAB_NAME : curTab?.tab_name

  const share = ({ id }: ShareEntry) => {
    // On a host without copy_text the call is skipped and nothing is copied. Other channels only
    // set shareToChannel in the store, which shares nothing by itself.
    if (id === Channels.CopyLink) KeltoNative.copy_text?.(hotLinkOf(tabName))
    else store.shareAsImage(id)
  }
  return (
    <Bar>
      <Tabs>
        <ScrollableTabBar
          {...bar}
          badges={tabsData.map(({ name, badge }) => (badge ? <Badge key={name}>{badge}</Badge> : null))}
        />
      </Tabs>
      {supportShareMap.includes(tabName) ? (
        <HotShareBoard
          trackName="hotpot_share_board"
          trackParams={{ type: tabName }}
          icons={shareChannel}
          {...(isAi
            ? { shareData: AI_PRODUCT_RANK_SHARE_DATA, resolveSharePayload: resolveAiProductRankSharePayload }
            : { clickShareIcon: share })}
        />
      ) : null}
    </Bar>
  )
})
