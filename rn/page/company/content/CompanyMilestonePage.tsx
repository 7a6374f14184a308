/*
 * Shows a company's milestone posts as a single list under an optional heading. The route's query
 * fills a store made once for the page; the list works from that store, and the heading appears
 * when a reply has brought one. The observer wrapper draws the page again once the store's header
 * is replaced.
 */
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { Page } from '@/components/page/Page'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { hearAll } from '@/core/events/broadcastOf'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text as word } from '@/core/record/values'
import { CompanyMilestoneStore } from '@/page/company/content/CompanyMilestoneStore'
import { FeedListWithLoader } from '@/page/content/feed/list/FeedListWithLoader'

const route = record({ ftype: word, fids: word, support_network_template_card: word, strategy: word })

const { Head, Title, Desc } = makeParts(tokens => ({
  Head: view({ gap: 4, padding: 16, backgroundColor: tokens['bg-card'] }),
  Title: text({ fontSize: 18, fontWeight: '600', lineHeight: 25, color: tokens['common-primary'] }),
  Desc: text({ fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
}))

const itemProps = { scene: 'company_milestone_list', isV6: true }

/** What those who work at a company have come to. */
const CompanyMilestonePage = observer(function CompanyMilestonePage() {
  const query = useRoute(route)
  // Built in the state initialiser, so one store serves the page for its whole life and initStore
  // has run before the list receives it. A query that changes later does not reach it.
  const [store] = useState(() => {
    const store = new CompanyMilestoneStore()
    store.initStore(query)
    return store
  })
  // React runs what hearAll returns when the page goes: listening ends and the store's pages are
  // closed.
  useEffect(() => hearAll(store.listen(), () => store.pages.close()), [store])

  // Before the first reply there is no header, so title is undefined and no heading is drawn. A
  // desc without a title stays hidden too.
  const { title, desc } = store.header ?? {}
  return (
    <Page pageTitle="公司大事记">
      <FeedListWithLoader
        dataStore={store}
        itemProps={itemProps}
        ListHeaderComponent={
          title ? (
            <Head>
              <Title accessibilityRole="header">{title}</Title>
              {desc ? <Desc>{desc}</Desc> : null}
            </Head>
          ) : null
        }
      />
    </Page>
  )
})

export default CompanyMilestonePage
