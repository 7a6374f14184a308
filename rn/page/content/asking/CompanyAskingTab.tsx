/*
 * Lists the questions about one company, under a head with their number and a button to ask. An
 * AskingListStore made on the first render holds the feeds, the total and the loading state, and
 * because the component is a MobX observer it redraws when those it has read change. The effect
 * starts the loading, reloads after a question is published and ends the listening on unmount.
 */
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { Button } from '@/components/button/Button'
import { BlockLoader } from '@/components/page/BlockLoader'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { hearAll } from '@/core/events/broadcastOf'
import { usePageContext } from '@/core/page/PageContext'
import { AskingListStore } from '@/page/content/asking/list/AskingListStore'
import { askingTarget, publishedQuestion } from '@/page/content/asking/list/publishedQuestion'
import { FeedListActionTopTab } from '@/page/content/feed/list/feedListActions'
import { StoreFeedList } from '@/page/content/feed/list/StoreFeedList'
import { openEditor } from '@/page/content/openEditor'
import { openNativePublish } from '@/page/content/publish/entrance/openNativePublish'
import { publishSucceeded } from '@/page/content/publish/publishListeners'

interface CompanyAskingTabProps {
  webcid?: string
}

const { Head, Count } = makeParts(tokens => ({
  Head: view({
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 52,
    marginBottom: 8,
    paddingHorizontal: 16,
    backgroundColor: tokens['bg-card'],
  }),
  Count: text({ flex: 1, fontSize: 14, color: tokens['common-secondary'] }),
}))

/**
 * These two stand outside the component so that the list gets the same objects at each render.
 */
const inPage = { scrollEnabled: false }
const itemProps = { scene: 'company_asking' }

/** The questions about a company. The page around them scrolls. */
export const CompanyAskingTab = observer(function CompanyAskingTab({ webcid }: CompanyAskingTabProps) {
  const context = usePageContext()
  // The initialiser makes one store for the life of the tab. The address and `webcid` are set here
  // because the effect below asks for data as soon as it runs.
  const [store] = useState(() => {
    const store = new AskingListStore()
    store.setApi('cooperation/get_company_qa')
    store.setRequestExtra({ webcid })
    return store
  })
  // What hearAll returns becomes the cleanup of the effect, so the listeners and the closing of
  // the pages are handled together. Of all that is published, only what publishedQuestion
  // recognises reloads the list; a post of another kind leaves it alone.
  useEffect(() => {
    store.initDataIfNeed()
    return hearAll(
      store.listen(),
      publishSucceeded.hear(published => {
        if (publishedQuestion(published)) store.getData(FeedListActionTopTab)
      }),
      () => store.pages.close(),
    )
  }, [store])

  // Read during the observer's render, which is what makes MobX track these fields.
  const { all_ask_count, feeds, loading_status, loading_error_msg } = store
  // openEditor receives a function, not a result, so the publishing page opens only when
  // openEditor calls it.
  const ask = () =>
    openEditor(() =>
      openNativePublish(context, 'vornkelto://postpub', { target: askingTarget, webcid, fr: 'company_asking' }),
    )
  // Feeds that are there are shown whatever the status, so an error takes the place of the list
  // only when it is empty. Of the statuses only 'error' and 'loading' are passed on then; any
  // other reads as 'empty'. A total of 0 gives the invitation to ask instead of a number.
  return (
    <>
      <Head>
        <Count>{all_ask_count > 0 ? `${all_ask_count}个问题` : '向在这里工作的人提问'}</Count>
        <Button type="button_s_fixed_blue_round" onClick={ask}>
          提问
        </Button>
      </Head>
      {feeds.length > 0 ? (
        <StoreFeedList dataStore={store} flatListProps={inPage} itemProps={itemProps} />
      ) : (
        <BlockLoader
          status={loading_status === 'error' || loading_status === 'loading' ? loading_status : 'empty'}
          loaderErrorTitle={loading_error_msg}
          emptyText="还没有人提问"
          onErrorClick={() => store.retryInitData()}
        />
      )}
    </>
  )
})
