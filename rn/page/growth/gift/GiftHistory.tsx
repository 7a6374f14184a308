/*
 * Shows how many gifts were received and sent, a switch for the public gift wall, and two tabs
 * with the lists. The summary and the wall setting are loaded apart, so either can appear without
 * the other. The chosen kind of name goes down to both lists, so one choice holds for both tabs.
 * When gifts change, this page asks again for the summary alone.
 */
import { useState } from 'react'
import { ChoiceChips } from '@/components/choice/ChoiceChips'
import { SwitchItem } from '@/components/choice/SwitchItem'
import { Page } from '@/components/page/Page'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { ScrollableTabView } from '@/components/tab/ScrollableTabView'
import { TabBarV5 } from '@/components/tab/TabBarV5'
import { useBroadcast } from '@/core/events/useBroadcast'
import { useRecord } from '@/core/list/useRecord'
import { fetchGiftSummary, fetchGiftWall, giftSums } from '@/page/growth/gift/giftApi'
import { giftsChanged } from '@/page/growth/gift/giftsChanged'
import { ReceivedGiftList } from '@/page/growth/gift/ReceivedGiftList'
import { SentGiftList } from '@/page/growth/gift/SentGiftList'
import { setGiftWall } from '@/page/growth/setGiftWall'

const { Head, Sums, Names } = makeParts(tokens => ({
  Head: view({ backgroundColor: tokens['bg-card'] }),
  Sums: text({
    paddingTop: 12,
    paddingHorizontal: 16,
    fontSize: 14,
    lineHeight: 20,
    color: tokens['common-secondary'],
  }),
  Names: view({ paddingVertical: 8, paddingHorizontal: 16 }),
}))

const nameTypes = [
  { value: 0, label: '全部' },
  { value: 1, label: '实名' },
  { value: 2, label: '匿名' },
]

/**
 * Keeps three states apart: 0 becomes false, 1 becomes true, and a missing setting stays
 * undefined, so that unknown is not taken for off. It serves the first load and, as `ask`, the
 * switch.
 */
const isShown = async () => {
  const { show_gift_wall } = await fetchGiftWall()
  return show_gift_wall === undefined ? undefined : Boolean(show_gift_wall)
}

/** The gifts that the member has got and given, and whether others see the former. */
export default function GiftHistory() {
  // 0 stands for all, so nothing is filtered by name at first.
  const [nameType, choose] = useState(0)
  const summary = useRecord({ fetcher: fetchGiftSummary })
  useBroadcast(giftsChanged, summary.retry)
  // Both sums are undefined until the summary is there. The line is then left out, whereas a true
  // 0 is shown.
  const { received_count, sent_count } = giftSums(summary.data) ?? {}
  const wall = useRecord({ fetcher: async () => ({ isOn: await isShown() }) })
  return (
    <Page pageTitle="礼物记录">
      <Head>
        {received_count === undefined || sent_count === undefined ? null : (
          <Sums>{`收到 ${received_count} 件，送出 ${sent_count} 件`}</Sums>
        )}
        <SwitchItem title="公开我的礼物墙" isOn={wall.data?.isOn} course={course} />
        <Names>
          <ChoiceChips
            isSingle
            size="s"
            accessibilityLabel="送礼身份"
            options={nameTypes}
            chosen={[nameType]}
            onToggle={choose}
          />
        </Names>
      </Head>
      <ScrollableTabView renderTabBar={() => <TabBarV5 style={sides} />}>
        <ReceivedGiftList key="received" tabLabel="收到的礼物" nameType={nameType} />
        <SentGiftList key="sent" tabLabel="送出的礼物" nameType={nameType} />
      </ScrollableTabView>
    </Page>
  )
}

/**
 * Declared below the component but read only when it renders, after the module has run to its end.
 * As one constant it is also the same object at each render.
 */
const sides = { paddingHorizontal: 20 }

// The profile asks anew when the member comes back to it.
const course = { save: setGiftWall, ask: isShown, tell: () => {} }
