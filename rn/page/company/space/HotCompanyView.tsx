/*
 * Lays out the screen: a search button in the title bar, an entry to the followed companies, and
 * below them the categories beside a paged list. A tap on a category calls `changeCode` on the
 * store, which empties `feeds` and loads again; as an observer the view then draws the new
 * selection and the new rows. Rows get the store too, for following, while opening and exposure go
 * up through the callbacks of the page.
 */
import { observer } from 'mobx-react-lite'
import { useMemo } from 'react'
import { TitleBar } from '@/components/bar/TitleBar'
import { IconPicture } from '@/components/icon/IconPicture'
import { PagedFlatList } from '@/components/list/PagedFlatList'
import { Page } from '@/components/page/Page'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, text, touchable, view } from '@/components/parts/Part'
import { SideCategoryParts } from '@/components/tab/SideCategoryParts'
import { useTheme } from '@/components/theme/useTheme'
import { ExposureContainer } from '@/core/exposure/ExposureContainer'
import type { CompanyCardRecord } from '@/page/company/CompanyCardRecord'
import { keyOfCompany } from '@/page/company/space/companyList'
import { HotCompanyRow } from '@/page/company/space/HotCompanyRow'
import type { HotCompanyStore } from '@/page/company/space/HotCompanyStore'

interface Props {
  store: HotCompanyStore
  onSearch: () => void
  onOpenFollowed: () => void
  onShow: () => void
  onOpen: (company: CompanyCardRecord) => void
}

/**
 * `Column` gives up the growth that a scroll view has by default and `List` takes `flex: 1`, so
 * the categories use only the width they need and the companies get the rest.
 */
const { Search, Followed, FollowedText, Body, Column, List } = makeParts(tokens => ({
  Search: touchable({ alignItems: 'center', justifyContent: 'center', width: 36, height: 36 }),
  Followed: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 48,
    marginTop: 12,
    marginHorizontal: 12,
    paddingHorizontal: 16,
    borderRadius: 8,
    backgroundColor: tokens['bg-card'],
  }),
  FollowedText: text({ fontSize: 14, color: tokens['common-primary'] }),
  Body: view({ flex: 1, flexDirection: 'row', marginTop: 12, marginHorizontal: 12 }),
  Column: scrollView({ flexGrow: 0 }),
  List: view({ flex: 1, marginLeft: 12 }),
}))

/**
 * Both parts are told `isSelect`, the item and its name, so a category changes its look as a
 * whole.
 */
const { TabItem, TabName } = SideCategoryParts

/** Categories on the left, and the companies of the chosen one beside them. */
export const HotCompanyView = observer(function HotCompanyView({ store, onSearch, onOpenFollowed, ...taps }: Props) {
  const { onShow, onOpen } = taps
  // Reading `types`, `code` and `feeds` during the render is what makes the view follow them.
  // `changeCode` may be taken off the store because it is an arrow function and keeps its `this`.
  const { types, code, feeds, changeCode } = store
  // The list gets the same renderer as long as the store and the callbacks stay the same. A change
  // in following need not be a dependency: the row asks `isFollowed` at the moment of the long
  // press, and nothing it draws depends on the answer.
  const renderCompany = useMemo(
    () =>
      ({ item }: { item: CompanyCardRecord }) => (
        <HotCompanyRow company={item} store={store} onShow={onShow} onOpen={onOpen} />
      ),
    [store, onShow, onOpen],
  )
  return (
    <Page CustomTitleBar={<TitleBar title="发现企业空间" rightComponent={<SearchButton onPress={onSearch} />} />}>
      <FollowedEntry onPress={onOpenFollowed} />
      <Body>
        <Column showsVerticalScrollIndicator={false} accessibilityRole="tablist">
          {types.map(({ code: value, name }) => (
            <TabItem
              key={value}
              accessibilityRole="tab"
              aria-selected={value === code}
              isSelect={value === code}
              onPress={() => changeCode(value)}
            >
              <TabName isSelect={value === code} numberOfLines={1}>
                {name}
              </TabName>
            </TabItem>
          ))}
        </Column>
        <List>
          <ExposureContainer exposureMode="virtualList">
            <PagedFlatList
              pages={store.pages.of(feeds)}
              keyExtractor={keyOfCompany}
              renderItem={renderCompany}
              emptyText="这个分类下还没有企业空间"
              showsVerticalScrollIndicator={false}
              bounces={false}
              scrollEventThrottle={3}
            />
          </ExposureContainer>
        </List>
      </Body>
    </Page>
  )
})

/**
 * The button shows only an icon, so the accessibility label is its one name; the tests find it by
 * that too. Presses are throttled to one in 500 ms.
 */
function SearchButton({ onPress }: { onPress: () => void }) {
  const { tokens } = useTheme()
  return (
    <Search accessibilityLabel="搜索公司" pressThrottle={500} onPress={onPress}>
      <IconPicture kind="search" size={20} color={tokens['common-primary']} />
    </Search>
  )
}

/**
 * Stands outside the list and the column of categories, so it stays in place while either scrolls.
 */
function FollowedEntry({ onPress }: { onPress: () => void }) {
  const { tokens } = useTheme()
  return (
    <Followed accessibilityRole="link" onPress={onPress}>
      <FollowedText>我关注的企业空间</FollowedText>
      <IconPicture kind="right" size={10} color={tokens['common-tertiary']} />
    </Followed>
  )
}
