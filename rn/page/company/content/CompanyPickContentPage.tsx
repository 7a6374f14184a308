/*
 * Shows the content a company has picked, with a bar of its parts above the list. One store serves
 * both: choosing a part in the bar goes to the store, which empties the list and loads it again
 * for that part.
 */
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { Page } from '@/components/page/Page'
import { hearAll } from '@/core/events/broadcastOf'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { ContentTabs } from '@/page/company/content/ContentTabs'
import { PickContentListStore } from '@/page/company/content/PickContentListStore'
import { FeedListWithLoader } from '@/page/content/feed/list/FeedListWithLoader'

const route = record({ cid: text, fr: text })
const itemProps = { scene: 'company_pick_content', isV6: true }

/** What a company has picked of its content. */
const CompanyPickContentPage = observer(function CompanyPickContentPage() {
  // Goes out as the from field of each list request, so it needs a text even where the route has
  // none.
  const { cid, fr = '' } = useRoute(route)
  const [store] = useState(() => {
    const store = new PickContentListStore()
    // Has to be set before loading starts: the store reads cid from these extras for its tabs as
    // well as for its posts.
    store.setRequestExtra({ cid })
    store.setPageTab(fr)
    store.onPrepareData()
    return store
  })
  useEffect(() => hearAll(store.listen(), () => store.pages.close()), [store])
  return (
    <Page pageTitle="精选内容">
      <ContentTabs tabs={store.tab_list} current={store.current_tab} onChoose={store.choose} />
      <FeedListWithLoader dataStore={store} itemProps={itemProps} />
    </Page>
  )
})

export default CompanyPickContentPage
