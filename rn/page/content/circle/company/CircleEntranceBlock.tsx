/*
 * Draws the block above the posts: the key figures of the circle, a row of actions and the bar of
 * tabs with its sort orders. Everything shown comes from the circle's store, and taps go back into
 * it or, for sharing, to the page. The store leads and the bar follows: a tap changes the store,
 * and a change of the active tab from elsewhere is passed to the bar through its handle.
 */
import { observer } from 'mobx-react-lite'
import { useEffect, useRef } from 'react'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { sorts2 } from '@/page/content/anonymous/list/sorts'
import { introductionOf } from '@/page/content/circle/combined/circleIntroduction'
import { useCircle } from '@/page/content/circle/company/CircleContext'
import { type ContentTabsHandle, ContentTabsWithSort } from '@/page/content/circle/company/ContentTabsWithSort'

/**
 * Both callbacks belong to the surrounding page, which owns the share panel and has to act before
 * the tab changes.
 */
interface Props {
  /** Opens the panel that shares the circle. */
  goShare: () => void
  /** Told before another tab opens. */
  beforeTabCallback: (index: number) => void
}

/**
 * Arrow turns by half a circle with its up variant, so one icon serves for folding and unfolding.
 */
const { Block, Head, Facts, Fact, Value, Label, Actions, Action, Arrow } = makeParts(tokens => ({
  Block: view({ backgroundColor: tokens['bg-page'] }),
  Head: view({ flexDirection: 'row', alignItems: 'center', gap: 20, paddingHorizontal: 16, paddingVertical: 6 }),
  Facts: view({ flex: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: 20, rowGap: 4 }),
  Fact: view({ flexDirection: 'row', alignItems: 'baseline', gap: 4 }),
  Value: text({ fontSize: 14, fontWeight: 'bold', color: tokens['common-primary'] }),
  Label: text({ fontSize: 12, color: tokens['common-secondary'] }),
  Actions: view({ flexDirection: 'row', gap: 16 }),
  Action: touchable({}),
  Arrow: view({}, { up: { transform: [{ rotate: '180deg' }] } }),
}))

/** What there is to know of a circle, and the tabs of what is written in it. */
export const CircleEntranceBlock = observer(function CircleEntranceBlock({ goShare, beforeTabCallback }: Props) {
  const circle = useCircle()
  const context = usePageContext()
  const { tokens } = useTheme()
  // circleTop is undefined until there is something to show; the empty default then yields no
  // figures instead of an error. Reading these fields here makes the observer redraw when they
  // change.
  const { tabs, activeTabIndex, activeSort, circleTop = {}, drawerVisible, combinationMainListStore: combined } = circle
  // The bar is keyed by selectedWebcid, so another circle mounts a new one. The ref already points
  // to it when the effect runs, as refs are attached before effects.
  const bar = useRef<ContentTabsHandle>(null)
  // Another circle may open with another tab.
  useEffect(() => bar.current?.setTab(activeTabIndex), [activeTabIndex])

  // Reads selectedWebcid at the tap, so the invitation is for the circle open at that time. The
  // button stands only where isCurrentCompany holds.
  const invite = () => openSchemaThrottle(context, screenRoute('CircleInvitePage', { webcid: circle.selectedWebcid }))
  // The name of a figure serves as its React key, so names must differ within one circle.
  const { core_area_data_list: facts = [], core_data_show_cnt } = circleTop
  // Zero counts as not given and also becomes 2. With five figures and a count of 0, two are shown
  // folded and five unfolded, and the arrow appears since 5 > 2. With just two figures there is
  // nothing to unfold, and no arrow.
  const fewest = core_data_show_cnt || 2
  // drawerVisible lives in the store rather than here, because others fold it too: CircleFreshness
  // does so before it refreshes.
  const shown = drawerVisible ? facts : facts.slice(0, fewest)
  return (
    <Block>
      <Head>
        <Facts>
          {shown.map(({ name, value }) => (
            <Fact key={name}>
              <Value>{value}</Value>
              <Label>{name}</Label>
            </Fact>
          ))}
        </Facts>
        <Actions>
          {facts.length > fewest ? (
            <Action
              accessibilityLabel={drawerVisible ? '收起' : '展开'}
              hitSlop={8}
              onPress={() => circle.setDrawerVisible(!drawerVisible)}
            >
              <Arrow up={drawerVisible}>
                <IconPicture kind="down" size={18} color={tokens['common-secondary']} />
              </Arrow>
            </Action>
          ) : null}
          {circle.isCurrentCompany ? (
            <Action accessibilityLabel="邀请同事" hitSlop={8} onPress={invite}>
              <IconPicture kind="add-friend" size={18} color={tokens['common-secondary']} />
            </Action>
          ) : null}
          {circle.isCombinationCircle && introductionOf(combined).desc ? (
            <Action
              accessibilityLabel="圈子介绍"
              hitSlop={10}
              onPress={() => combined.setComboCircleInfoModalVisible(true)}
            >
              <IconPicture kind="info" size={18} color={tokens['common-secondary']} />
            </Action>
          ) : null}
          <Action accessibilityLabel="分享圈子" hitSlop={10} onPress={goShare}>
            <IconPicture kind="share" size={18} color={tokens['common-secondary']} />
          </Action>
        </Actions>
      </Head>
      <ContentTabsWithSort
        ref={bar}
        key={circle.selectedWebcid}
        tabs={tabs}
        activeTabIdx={activeTabIndex}
        activeOrderBy={activeSort}
        sorts={circle.isCombinationCircle ? sorts2 : undefined}
        handleTabChange={({ tabIndex }) => {
          // Has to run before changeTab: until then the store still names the tab that is being
          // left, which the page may need.
          beforeTabCallback(tabIndex)
          circle.changeTab(tabIndex)
        }}
        handleOrderChange={circle.changeSort}
      />
    </Block>
  )
})
