/*
 * Builds samples of what surrounds a list of search results: a tip, tabs, filters and the results
 * themselves, exported as named states. Two functions make the variants of the tip and the tabs,
 * while the filters and results are written directly in the list. `onStage` wraps them, in some
 * cases with a number as well.
 */
import { View } from 'react-native'
import { iconPictures } from '@/components/icon/iconPictures'
import { Grey } from '@/components/sample/Grey'
import { onStage } from '@/components/sample/onStage'
import type { Samples } from '@/components/sample/Samples'
import { FilterOrderTabsStyles as tabs } from '@/styles/search/FilterOrderTabsStyles'
import { FilterSectionStyles as section } from '@/styles/search/FilterSectionStyles'
import { HighlightTipStyles as tip } from '@/styles/search/HighlightTipStyles'
import { getActiveFilterAStyles, ResultListStyles as list } from '@/styles/search/ResultListStyles'

const grey = '#9A9DAB'

/**
 * The word sits in a view of its own that is at most 150 wide, so a long one is cut there and the
 * text after it keeps its place. Without that view the word would compete with its neighbours for
 * the whole line.
 */
const tipBar = (word: string) => (
  <tip.Content>
    <tip.leftView>
      <tip.Text numberOfLines={1}>已为你展示</tip.Text>
      <tip.HighlightView>
        <tip.Highlight numberOfLines={1}>{word}</tip.Highlight>
      </tip.HighlightView>
      <tip.Text numberOfLines={1}>的结果</tip.Text>
    </tip.leftView>
    <tip.CloseView accessibilityLabel="关闭">
      <tip.Close source={iconPictures.close} tintColor={grey} />
    </tip.CloseView>
  </tip.Content>
)

/**
 * `fullWidth` both drops the order control and lets the tabs use its room. On a screen 375 wide
 * their limit goes from 287 to 327. Tabs beyond the limit are clipped. The first tab is the active
 * one, and the flag goes to the item and its text because each has its own active colour.
 */
const orderTabs = (fullWidth: boolean) => (
  <tabs.TabWrap>
    <tabs.TabContent fullWidth={fullWidth}>
      {['全部', '好友', '同事', '校友', '同行', '关注的人'].map((name, index) => (
        <tabs.TabItem key={name} active={index === 0}>
          <tabs.TabText active={index === 0}>{name}</tabs.TabText>
        </tabs.TabItem>
      ))}
    </tabs.TabContent>
    {fullWidth ? null : (
      <tabs.OrderOptions>
        <tabs.FilterText>排序</tabs.FilterText>
      </tabs.OrderOptions>
    )}
  </tabs.TabWrap>
)

/**
 * The active title is nested in the section title, so it runs on in the same line. In the results
 * sample the sheet has a negative top margin and slides over the end of the filter block, whose
 * height of 60 leaves the label visible. `getActiveFilterAStyles(8)` runs while this list is
 * built, so its background colour is picked when the module loads.
 */
const samples: Samples[] = [
  {
    name: 'HighlightTipStyles',
    states: {
      平常: onStage(tipBar('产品经理')),
      长的词: onStage(tipBar('一个特别长的词，长到一行怎么也放不下，只好省略')),
    },
  },
  { name: 'FilterOrderTabsStyles', states: { 有排序: onStage(orderTabs(false)), 占满: onStage(orderTabs(true)) } },
  {
    name: 'FilterSectionStyles',
    states: {
      平常: onStage(
        <>
          <View style={{ flexDirection: 'row' }}>
            {['排序', '地区', '行业', '规模'].map(name => (
              <section.TabWrap key={name}>
                <section.TextWrap>
                  <Grey>{name}</Grey>
                </section.TextWrap>
              </section.TabWrap>
            ))}
          </View>
          <section.ScrollOptionsWrap>
            <section.ScrollOptionTitleWrapper>
              <section.ScrollOptionTitle>
                地区：<section.ActiveTitle>上海</section.ActiveTitle>
              </section.ScrollOptionTitle>
            </section.ScrollOptionTitleWrapper>
            <Grey>北京</Grey>
          </section.ScrollOptionsWrap>
        </>,
        100,
      ),
    },
  },
  {
    name: 'ResultListStyles',
    states: {
      平常: onStage(
        <list.Main>
          <View style={[getActiveFilterAStyles(8), { height: 60, padding: 12 }]}>
            <Grey>筛选</Grey>
          </View>
          <list.Content>
            <list.StyledFlatList
              data={['林晚 · 产品经理', '周行 · 产品总监']}
              renderItem={({ item }) => <Grey style={{ padding: 12 }}>{String(item)}</Grey>}
              ListFooterComponent={<list.IsEndTextStyle>没有更多了</list.IsEndTextStyle>}
            />
          </list.Content>
        </list.Main>,
        240,
      ),
      加载中: onStage(
        <list.LoaderStyle>
          <list.LoaderImageStyle source={iconPictures.loading} tintColor={grey} />
        </list.LoaderStyle>,
      ),
    },
  },
]
export default samples
