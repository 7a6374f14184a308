import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { Page } from '@/components/page/Page'
import { linkFields, readRoute } from '@/core/config/routeFields'
import { hostEventOf } from '@/core/events/hostEventOf'
import { usePageContext } from '@/core/page/PageContext'
import type { RouteRecord } from '@/core/page/RouteRecord'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { id, text } from '@/core/record/values'
import { ChosenFeedList } from '@/page/content/feed/pages/profession/ChosenFeedList'
import { CurrentChoice } from '@/page/content/feed/pages/profession/CurrentChoice'
import { OwnPosts } from '@/page/content/feed/pages/profession/OwnPosts'
import { ProfessionFeedListStore } from '@/page/content/feed/pages/profession/ProfessionFeedListStore'
import { PublishButton } from '@/page/content/feed/pages/subtab/PublishButton'
import { useFeedTab } from '@/page/content/feed/pages/subtab/useFeedTab'
import { openNativePublish } from '@/page/content/publish/entrance/openNativePublish'

const route = record({ id: text, display: text, title: text })

/** The member chose another profession. Other choices are told by the same event. */
const professionChanging = hostEventOf('profession_changing', record({ scene: text, id }, 'id'))

const tabName = 'profession_feed_list'

interface Props {
  /** One of its own, unless whoever draws the page gives it. */
  listStore?: ProfessionFeedListStore
}

function openStore(req: RouteRecord, store = new ProfessionFeedListStore()) {
  store.setCurProfessionId(readRoute(req, route).id || '1')
  store.initListReqParams(linkFields(req))
  return store
}

/** What people of one profession post: in a tab of the host, or as a page of its own that one can post to. */
const ProfessionFeedList = observer(function ProfessionFeedList({ listStore }: Props) {
  const context = usePageContext()
  const opened = useRoute(route)
  const isPage = opened.display === 'page'
  const [store] = useState(() => openStore(context.req, listStore))
  // Records name the profession that somebody chose, not the one that stands in for it.
  const [profession_id, setProfessionId] = useState<number | string | undefined>(opened.id)
  const { scrollViewRef, setEntrance } = useFeedTab({ store, tabName, refresh: store.refreshData, isInTab: !isPage })

  const tab = isPage ? 'general_circle_tab' : tabName
  const postPubTarget = `post_pub_${context.react_id}`

  const showEntrance = async (loading: ReturnType<typeof store.initList>) => {
    const reply = await loading
    if (reply) setEntrance(reply.template_id)
  }
  const load = () => {
    showEntrance(store.startOver())
    store.getAllProfessions()
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the page opens
  useEffect(() => {
    load()
    return professionChanging.hear(({ scene, id }) => {
      if (scene !== 'profession_type_page') return
      store.setCurProfessionId(id)
      setProfessionId(id)
      showEntrance(store.initList(id, true))
    })
  }, [store])

  const title = store.curProfession?.title
  const list = (
    <ChosenFeedList
      store={store}
      onRetry={load}
      extraFeedInfo={{ tab, profession_id }}
      listRef={scrollViewRef}
      isMainScrollView={!isPage}
      ListHeaderComponent={isPage || !title ? null : <CurrentChoice label="当前职业：" name={title} />}
    />
  )
  if (!isPage) return list
  return (
    <Page pageTitle={title || opened.title}>
      {list}
      <OwnPosts store={store} scrollViewRef={scrollViewRef} postPubTarget={postPubTarget} />
      <PublishButton
        onPress={() => openNativePublish(context, 'vornkelto://postpub', { fr: tab, target: postPubTarget })}
      />
    </Page>
  )
})

export default ProfessionFeedList
