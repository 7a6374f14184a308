/*
 * Builds one list for each tab name as a child of a single tab view, and reads from the page's
 * query whether that view is locked.
 */
import { FlatList } from 'react-native'
import { TitleBar } from '@/components/bar/TitleBar'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { ScrollableTabView } from '@/components/tab/ScrollableTabView'
import { usePageContext } from '@/core/page/PageContext'
import { SampleRow } from './SampleRow'

const { Page } = makeParts(tokens => ({
  Page: view({ flex: 1, backgroundColor: tokens['bg-page'] }),
}))

const tabs = ['综合', '找人', '动态', '岗谈', '职位', '公司', '话题', '实时', '专栏', '同事圈']
const numbers = Array.from({ length: 200 }, (_, index) => index + 1)

/**
 * The tab view gets the names only through this prop on its children. Rows read `综合 1` to `综合
 * 200`.
 */
const List = ({ tabLabel }: { tabLabel: string }) => (
  <FlatList
    data={numbers}
    keyExtractor={String}
    renderItem={({ item }) => <SampleRow>{`${tabLabel} ${item}`}</SampleRow>}
  />
)

/** Ten tabs, each with a long list. With `locked=1` they cannot be swiped. */
export default function TabListsPage() {
  // Only the text `1` locks: `locked=true`, or no query at all, gives false.
  const { query } = usePageContext().req
  return (
    <Page>
      <TitleBar title="搜索结果" />
      <ScrollableTabView locked={query?.locked === '1'}>
        {tabs.map(tab => (
          <List key={tab} tabLabel={tab} />
        ))}
      </ScrollableTabView>
    </Page>
  )
}
