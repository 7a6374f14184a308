/*
 * Stands above the posts and takes what it shows from two stores: the offer to subscribe from the
 * root store, and the banner, topics and categories from its `mainListStore`. As an observer of
 * its own it draws again when these change, whatever the list around it does. Taps go back to the
 * stores or, for the banner, to navigation together with the page context.
 */
import { observer } from 'mobx-react-lite'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { netImage, text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import type { HotRankStore } from '@/page/content/hot/HotRankStore'
import { ENABLE_HOT_LIST_CATEGORY_SWITCH } from '@/page/content/hot/main/HotMainListStore'
import { TopicRank } from '@/page/content/hot/main/TopicRank'
import { SubscribeNoticeCard } from '@/page/content/notice/badge/SubscribeNoticeCard'
import type { ExtraFeedInfo } from '@/page/post/FeedCard'

interface Props {
  rootStore: HotRankStore
  extraFeedInfo: ExtraFeedInfo
}

/**
 * The column's padding of 12 on both sides leaves 351 of a screen that is 375 wide, and the ratio
 * then makes the banner 72 high.
 */
const { Column, Banner, Picture, TitleRow, Title, Switch, SwitchText } = makeParts(tokens => ({
  Column: view({ paddingHorizontal: 12, paddingTop: 8 }),
  Banner: touchable({ marginBottom: 12 }),
  Picture: netImage({ width: '100%', aspectRatio: 351 / 72, borderRadius: 8 }),
  TitleRow: view({ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: 48 }),
  Title: text({ fontSize: 16, fontWeight: '600', color: tokens['common-primary'] }),
  Switch: touchable({ flexDirection: 'row', alignItems: 'center', gap: 4 }),
  SwitchText: text({ fontSize: 13, color: tokens['common-secondary'] }),
}))

/** Above the hot posts: an offer to be told of news, a banner, and the topics. */
export const HotMainHeader = observer(function HotMainHeader({ rootStore, extraFeedInfo }: Props) {
  const context = usePageContext()
  const { tokens } = useTheme()
  const { showSubscribeEntry, subscribe, mainListStore } = rootStore
  // `changeDialogStatus` still works when taken off the store, since it is an arrow function in a
  // field and keeps its `this`.
  const { bonusBanner, topics, categorys, changeDialogStatus } = mainListStore
  // The switch needs the flag and a category as well: `categorys` is empty until `getAllCategory`
  // has brought some, so the button cannot open an empty dialog.
  return (
    <>
      {showSubscribeEntry ? <SubscribeNoticeCard onSubscribe={subscribe} /> : null}
      <Column>
        {bonusBanner ? (
          <Banner accessibilityLabel="活动" onPress={() => openSchemaThrottle(context, bonusBanner.target)}>
            <Picture source={{ uri: bonusBanner.img }} />
          </Banner>
        ) : null}
        <TopicRank topics={topics} extraFeedInfo={extraFeedInfo} />
        <TitleRow>
          <Title>正在热议</Title>
          {ENABLE_HOT_LIST_CATEGORY_SWITCH && categorys.length > 0 ? (
            <Switch pressThrottle={800} onPress={changeDialogStatus}>
              <IconPicture kind="exchange" size={14} color={tokens['common-secondary']} />
              <SwitchText>切换行业</SwitchText>
            </Switch>
          ) : null}
        </TitleRow>
      </Column>
    </>
  )
})
