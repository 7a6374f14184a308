/*
 * Draws the head of the employer board for the campaign's current phase: a banner, the award tabs,
 * a title and the way to the rules. The window's width and the phase go through getHeaderInfo,
 * whose answer decides which of these appear and how large they are. The chosen award lives in the
 * store, while whether the rules are open is kept here.
 */
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { Image, useWindowDimensions } from 'react-native'
import { PopupModal } from '@/components/overlay/PopupModal'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'
import { square } from '@/components/scale/square'
import { useTheme } from '@/components/theme/useTheme'
import { CategoryTabBar } from '@/page/content/feed/list/tabs/CategoryTabBar'
import { EmployerIndexRules } from '@/page/content/hot/companies/EmployerIndexRules'
import { getHeaderInfo } from '@/page/content/hot/companies/getHeaderInfo'
import type { WorthGoListStore } from '@/page/content/hot/companies/WorthGoListStore'
import { PeriodTitleRow } from '@/styles/fragment/PeriodTitleRow'

/**
 * The banner is taken out of the flow, so it adds no height to the frame; flex-end sets the tabs
 * at the frame's lower edge, over the picture.
 */
const { Frame, Banner, TitleRow, Rule, RuleText, Awards } = makeParts(() => ({
  Frame: view({ justifyContent: 'flex-end' }),
  Banner: image({ position: 'absolute', top: 0, left: 0 }),
  TitleRow: view({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 44,
    paddingHorizontal: 12,
  }),
  Rule: touchable({ flexDirection: 'row', alignItems: 'center', gap: 4 }),
  RuleText: text({ fontSize: 12 }),
  Awards: view({ paddingBottom: 4 }),
}))

/**
 * Percentages of the parent, so an icon without text takes its size from the rule's wrapper_style.
 */
const whole = { width: '100%', height: '100%' } as const
const clear = { backgroundColor: 'transparent' }

/** What the campaign shows above its employers in each of its phases. */
export const BoardHeader = observer(function BoardHeader({ store }: { store: WorthGoListStore }) {
  const { width } = useWindowDimensions()
  const { isDark, tokens } = useTheme()
  const [showsRules, setShowsRules] = useState(false)
  const info = getHeaderInfo(width, store.campaignPhase)
  // A phase without header info shows nothing. The return comes after the hooks, which must run in
  // the same order at each render.
  if (!info) return null

  const { banner, title, rule, show_tab, offset_top } = info
  // In light mode this is false, which React Native skips in a style array. It stands after the
  // title's own style so that the dark colour wins.
  const inDark = isDark && { color: tokens['common-primary'] }
  // The tab bar wants objects with a name, while the store holds bare names.
  const tabs = store.tabsData.map(name => ({ name }))
  // Built once and placed in one of two spots: over the banner when title is undefined, or beside
  // the title when there is one. Only an explicit false for show_text hides the words; the label
  // still names the button then.
  const entry = (
    <Rule style={rule.wrapper_style} accessibilityLabel="榜单规则" onPress={() => setShowsRules(true)}>
      {rule.show_text === false ? (
        <Image source={{ uri: rule.icon }} style={whole} />
      ) : (
        <>
          <Image source={{ uri: rule.icon }} tintColor={tokens['common-secondary']} style={square(12)} />
          <RuleText style={[rule.text_style, isDark && { color: tokens['common-secondary'] }]}>榜单规则</RuleText>
        </>
      )}
    </Rule>
  )
  // offset_top is measured on the full-size picture and scaled to the shown one: 300 of a height
  // of 600, shown at 200, gives a frame of 300 * 200 / 600 = 100. A tap on the tab that is already
  // active does not reach the store.
  return (
    <>
      <Frame style={{ height: (offset_top * banner.show_h) / banner.height }}>
        <Banner source={{ uri: banner.uri }} style={{ width: banner.show_w, height: banner.show_h }} />
        {title === undefined && entry}
        {show_tab === 1 ? (
          <Awards>
            <CategoryTabBar
              store={{ tabs, activeTabIndex: store.activeTabIndex }}
              onTabChange={index => index !== store.activeTabIndex && store.changeTab(index)}
              style={clear}
            />
          </Awards>
        ) : null}
      </Frame>
      {title ? (
        <TitleRow>
          <PeriodTitleRow {...title} text_style={[title.text_style, inDark]} />
          {entry}
        </TitleRow>
      ) : null}
      <PopupModal visible={showsRules} title="榜单规则" footer={null} onClose={() => setShowsRules(false)}>
        <EmployerIndexRules />
      </PopupModal>
    </>
  )
})
