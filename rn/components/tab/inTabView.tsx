/*
 * Puts a bar into a real tab view with one page for each label. Without a bar, renderTabBar stays
 * undefined and the choice is left to the tab view. Labels must differ, since they are the keys.
 */
import type { ReactElement } from 'react'
import { View } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'
import { ScrollableTabView } from '@/components/tab/ScrollableTabView'
import type { TabBarProps } from '@/components/tab/TabBarProps'

const { Page } = makeParts(tokens => ({
  Page: text({ padding: 24, textAlign: 'center', fontSize: 13, color: tokens['common-secondary'] }),
}))

/**
 * Only the part before the comma is shown: 关注,3 gives 关注的内容.
 */
const LabelledPage = ({ tabLabel = '' }: { tabLabel?: string }) => <Page>{`${tabLabel.split(',')[0]}的内容`}</Page>

/** For samples: a bar as it stands above pages. */
export const inTabView = (bar?: ReactElement<TabBarProps>, tabs = ['推荐', '关注', '同事'], initialPage = 0) => (
  <View style={{ height: 116 }}>
    <ScrollableTabView initialPage={initialPage} renderTabBar={bar && (() => bar)}>
      {tabs.map(tab => (
        <LabelledPage key={tab} tabLabel={tab} />
      ))}
    </ScrollableTabView>
  </View>
)
