import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { IconPicture } from '@/components/icon/IconPicture'
import { BlockLoader } from '@/components/page/BlockLoader'
import { makeParts } from '@/components/parts/makeParts'
import { netImage, text, touchable, view } from '@/components/parts/Part'
import { TabPane } from '@/components/tab/TabPane'
import { useTheme } from '@/components/theme/useTheme'
import { hearAll } from '@/core/events/broadcastOf'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { isSameId } from '@/core/util/isSameId'
import { CompanyFeedListStore, type FeedRank } from '@/page/company/content/CompanyFeedListStore'
import { ContentTabs } from '@/page/company/content/ContentTabs'
import type { CompanyPing } from '@/page/company/data/CompanyPing'
import { StoreFeedList } from '@/page/content/feed/list/StoreFeedList'

interface CompanyFeedTabProps {
  webcid?: string
  ping: CompanyPing
}

const { End } = makeParts(() => ({ End: view({ height: 50 }) }))

/** What those who work at a company post, in parts. The page around it scrolls. */
export const CompanyFeedTab = observer(function CompanyFeedTab({ webcid, ping }: CompanyFeedTabProps) {
  const [first] = useState(() => new CompanyFeedListStore(webcid))
  const [chosen, choose] = useState<string>()
  const { rank, tabs, current_tab } = first
  const current = chosen ?? current_tab
  return (
    <>
      {rank ? <RankRow rank={rank} ping={ping} /> : null}
      <ContentTabs tabs={tabs} current={current} onChoose={({ tab_id }) => choose(tab_id)} />
      <TabPane isActive={isSameId(current, current_tab) || !current}>
        <Posts store={first} />
      </TabPane>
      {tabs.map(({ tab_id }) =>
        isSameId(tab_id, current_tab) ? null : (
          <TabPane key={tab_id} isActive={isSameId(tab_id, current)}>
            <FurtherPosts webcid={webcid} tab_id={tab_id} />
          </TabPane>
        ),
      )}
      <End />
    </>
  )
})

function FurtherPosts({ webcid, tab_id }: { webcid?: string; tab_id?: string }) {
  const [store] = useState(() => new CompanyFeedListStore(webcid, tab_id))
  return <Posts store={store} />
}

const page_tab = 'company_feed'
const itemProps = { scene: page_tab, isV6: true, fitVidWidth: true }
const listProps = { scene: page_tab }
const inPage = { scrollEnabled: false }

/** The last post may have been deleted. */
const stateOfNone: Partial<Record<string, LoadStatus>> = { error: 'error', empty: 'empty', success: 'empty' }

const Posts = observer(function Posts({ store }: { store: CompanyFeedListStore }) {
  useEffect(() => {
    store.initDataIfNeed()
    return hearAll(store.listen(), () => store.pages.close())
  }, [store])
  const { feeds, loading_status, loading_error_msg } = store
  return feeds.length > 0 ? (
    <StoreFeedList
      dataStore={store}
      itemProps={itemProps}
      listProps={listProps}
      flatListProps={inPage}
      ItemSeparatorComponent={null}
    />
  ) : (
    <BlockLoader
      status={stateOfNone[loading_status] ?? 'loading'}
      loaderErrorTitle={loading_error_msg}
      emptyText="还没有新动态"
      onErrorClick={() => store.retryInitData()}
    />
  )
})

const { Row, Icon, Words, Title, Desc } = makeParts(tokens => ({
  Row: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginBottom: 8,
    padding: 16,
    backgroundColor: tokens['bg-card'],
  }),
  Icon: netImage({ width: 36, height: 36, borderRadius: 8 }),
  Words: view({ flex: 1, gap: 2 }),
  Title: text({ fontSize: 15, fontWeight: '500', lineHeight: 21, color: tokens['common-primary'] }),
  Desc: text({ fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] }),
}))

function RankRow({ rank: { icon, title, desc, target }, ping }: { rank: FeedRank; ping: CompanyPing }) {
  const page = usePageContext()
  const { tokens } = useTheme()
  const open = () => {
    ping('company_index.company_feed.rank.click')
    openSchemaThrottle(page, target)
  }
  return (
    <Row onPress={open}>
      {icon ? <Icon source={{ uri: icon }} /> : null}
      <Words>
        <Title numberOfLines={1}>{title}</Title>
        {desc ? <Desc numberOfLines={1}>{desc}</Desc> : null}
      </Words>
      <IconPicture kind="right" size={14} color={tokens['common-tertiary']} />
    </Row>
  )
}
