/*
 * Shows the questions that the member has asked, by pointing an ApiFeedListStore at their address
 * and leaving the drawing to FeedListWithLoader.
 */
import { useEffect, useState } from 'react'
import { EmptyPageView } from '@/components/empty/EmptyPageView'
import { Page } from '@/components/page/Page'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { ApiFeedListStore } from '@/page/content/feed/list/ApiFeedListStore'
import { FeedListWithLoader } from '@/page/content/feed/list/FeedListWithLoader'

/**
 * `inUpperHalf` is declared further down, which works because this function runs only when the
 * list draws its empty view.
 */
const drawEmpty = () => (
  <EmptyPageView title="还没有提过问题" subtitle="公司主页的“问答”里，可以向员工提问" style={inUpperHalf} />
)
const { Gap } = makeParts(tokens => ({ Gap: view({ height: 8, backgroundColor: tokens['bg-page'] }) }))
const drawGap = () => <Gap />
const inUpperHalf = { marginTop: 100 }
const onPage = { backgroundColor: 'transparent' }
const itemProps = { scene: 'my_submitted_asking', isV6: true }

/** The questions that the member has asked. */
export default function MySubmittedAskingsPage() {
  // The state initialiser keeps one store for the life of the page; made in the body, it would be
  // a new one at each render.
  const [store] = useState(() => {
    const store = new ApiFeedListStore()
    store.setApi('cooperation/submitted_askings')
    return store
  })
  // The result of `listen` is returned to React as the cleanup, so it must stay a function that
  // ends the listening.
  useEffect(() => store.listen(), [store])
  return (
    <Page pageTitle="我的提问">
      <FeedListWithLoader
        dataStore={store}
        itemProps={itemProps}
        ItemSeparatorComponent={drawGap}
        listEmptyView={drawEmpty}
        style={onPage}
      />
    </Page>
  )
}
