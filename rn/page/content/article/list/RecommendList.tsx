/*
 * Chooses by the route between two tabs for one person, columns and recommendations, and a single
 * list for everybody. Both ways end in `ArticleList`, which is told by `whose` what to fetch and
 * by `emptyText` what to say when nothing comes.
 */
import { Page } from '@/components/page/Page'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { ScrollableTabView } from '@/components/tab/ScrollableTabView'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { ArticleList } from '@/page/content/article/list/ArticleList'

const route = record({ recomm_id: text, tab: text })

const { Ground } = makeParts(tokens => ({ Ground: view({ flex: 1, backgroundColor: tokens['bg-card'] }) }))

/** What a member has written and recommends, or without one what there is to read. */
export default function RecommendList() {
  // An empty `recomm_id` counts as none. Only the value "recomm" of `tab` opens the second tab; a
  // missing or unknown one opens the first.
  const { recomm_id, tab } = useRoute(route)
  return (
    <Page pageTitle={recomm_id ? '专栏与推荐' : '推荐阅读'}>
      {recomm_id ? (
        <ScrollableTabView initialPage={tab === 'recomm' ? 1 : 0}>
          <Tab tabLabel="专栏" recomm_id={recomm_id} tab="column" emptyText="还没有发布专栏" />
          <Tab tabLabel="推荐" recomm_id={recomm_id} tab="recomm" emptyText="还没有推荐文章" />
        </ScrollableTabView>
      ) : (
        <Ground>
          <ArticleList whose={everybody} emptyText="暂时没有新的文章" />
        </Ground>
      )}
    </Page>
  )
}

/**
 * Made once outside the component, so the list gets the same filter object at each render. Having
 * no fields, it names neither a person nor a tab.
 */
const everybody = {}

interface TabProps {
  /**
   * `Tab` draws no label itself; this is on its props for the tab view around it.
   */
  tabLabel: string
  recomm_id: string
  tab: 'column' | 'recomm'
  emptyText: string
}

const Tab = ({ recomm_id, tab, emptyText }: TabProps) => (
  <Ground>
    <ArticleList whose={{ recomm_id, tab }} emptyText={emptyText} />
  </Ground>
)
