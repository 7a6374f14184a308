/*
 * Lists the creator's posts, named and anonymous, with a third tab for the packs already used. One
 * `TrafficPacks` is shared by the rows and by `SpreadQuestion`, which stands once beside the tabs
 * and not in each row. The number of packs left is a separate request. It feeds both `PacksLeft`
 * and the question, and is asked again whenever `packSpent` is broadcast.
 */
import { useEffect, useState } from 'react'
import { TitleBar } from '@/components/bar/TitleBar'
import { IconPicture } from '@/components/icon/IconPicture'
import { Page } from '@/components/page/Page'
import { makeParts } from '@/components/parts/makeParts'
import { touchable } from '@/components/parts/Part'
import { ScrollableTabView } from '@/components/tab/ScrollableTabView'
import { useTheme } from '@/components/theme/useTheme'
import { useBroadcast } from '@/core/events/useBroadcast'
import { useRecord } from '@/core/list/useRecord'
import { record } from '@/core/record/record'
import { getCreatorDepositsApi, getGossipListApi, getListApi } from '@/page/content/creator/api/spreadApi'
import { OwnContentList } from '@/page/content/creator/content/OwnContentList'
import type { AskContent } from '@/page/content/creator/content/OwnContentStore'
import { TabPage } from '@/page/content/creator/content/TabPage'
import { readAnswer } from '@/page/content/creator/readAnswer'
import { PacksLeft } from '@/page/content/creator/spread/PacksLeft'
import { publishBar } from '@/page/content/creator/spread/PublishBar'
import { SpreadCardMap } from '@/page/content/creator/spread/SpreadCardMap'
import { SpreadLogList } from '@/page/content/creator/spread/SpreadLogList'
import { SpreadPackFaqModal } from '@/page/content/creator/spread/SpreadPackFaqModal'
import { SpreadQuestion } from '@/page/content/creator/spread/SpreadQuestion'
import { SpreadRow } from '@/page/content/creator/spread/SpreadRow'
import { packSpent, type SpreadItem, TrafficPacks } from '@/page/content/creator/spread/TrafficPacks'
import { useShareAnswers } from '@/page/content/feed/useShareAnswers'
import { feedEnvelope } from '@/page/record/feed/FeedEnvelope'

const { Help } = makeParts(() => ({ Help: touchable({ padding: 12 }) }))

const readFeeds = readAnswer(feedEnvelope)
/**
 * Defined outside the component, like the one for anonymous posts, so the lists get the same
 * function at every render.
 */
const askFeeds: AskContent = (page, before_id) => getListApi(page, before_id).then(readFeeds)
const askGossips: AskContent = (page, before_id) => getGossipListApi(page, before_id).then(readFeeds)

const getPacks = async () => {
  const { data } = await getCreatorDepositsApi().then(readAnswer(record({ data: publishBar })))
  // Wrapped in an object, so an answer without `spread_pack` is still an answer, whose `left` is
  // undefined.
  return { left: data?.spread_pack }
}

/** Where a creator gives traffic packs to new posts. */
export default function CreatorSpreadFeeds() {
  const { tokens } = useTheme()
  const deposits = useRecord({ fetcher: getPacks })
  // The initializer runs at the first render alone. A new object at each render would part the
  // rows from the question and lose what it holds.
  const [packs] = useState(() => new TrafficPacks())
  // Kept in state so that `renderItem` stays the same function between renders. It closes over the
  // first `packs`, which is right because that state has no setter and is not replaced.
  const [list] = useState(() => ({
    feedCardMap: SpreadCardMap,
    extraFeedInfo: { tab: 'creator_spread' },
    renderItem: ({ item, index }: { item: SpreadItem; index: number }) => (
      <SpreadRow post={item} index={index} packs={packs} />
    ),
  }))
  const [isHelpOpen, setHelpOpen] = useState(false)
  useShareAnswers()
  // The arrow has no braces, so what `listen` returns goes to React as the cleanup of the effect.
  // With braces it would be dropped.
  useEffect(() => packs.listen(), [packs])
  // The count comes from the server, so it is asked for again after a pack is spent and not
  // reckoned here.
  useBroadcast(packSpent, deposits.retry)

  const help = (
    <Help accessibilityLabel="流量包说明" onPress={() => setHelpOpen(true)}>
      <IconPicture kind="help" size={20} color={tokens['common-primary']} />
    </Help>
  )
  return (
    <Page CustomTitleBar={<TitleBar title="内容流量包" rightComponent={help} />}>
      <PacksLeft packs={deposits} />
      <ScrollableTabView>
        <TabPage tabLabel="动态">
          <OwnContentList {...list} ask={askFeeds} emptyText="还没有发布动态" />
        </TabPage>
        <TabPage tabLabel="匿名动态">
          <OwnContentList {...list} ask={askGossips} emptyText="还没有发布匿名动态" />
        </TabPage>
        <TabPage tabLabel="使用记录">
          <SpreadLogList />
        </TabPage>
      </ScrollableTabView>
      <SpreadQuestion packs={packs} left={deposits.data?.left} />
      <SpreadPackFaqModal visible={isHelpOpen} onClose={() => setHelpOpen(false)} />
    </Page>
  )
}
