/*
 * Shows the guests' hot posts in a page, from a store that it makes and prepares itself. The
 * fields of the link go along as extra request data.
 */
import { useEffect, useState } from 'react'
import { Page } from '@/components/page/Page'
import { linkFields } from '@/core/config/routeFields'
import { usePageContext } from '@/core/page/PageContext'
import { FeedListWithLoader } from '@/page/content/feed/list/FeedListWithLoader'
import { GuestHotPostsStore } from '@/page/content/hot/guest/GuestHotPostsStore'

function openStore(query?: Record<string, unknown>) {
  const store = new GuestHotPostsStore()
  store.onPrepareData()
  store.setRequestExtra(query)
  return store
}

/**
 * Kept outside the component, so that a new render passes on the same object.
 */
const withRanks = { showTopTen: true }

/** The hot posts for whoever looks in without an account. */
export default function FeedTopTen() {
  const { req } = usePageContext()
  // The function form makes one store per mount; fields that change later do not reach it.
  const [store] = useState(() => openStore(linkFields(req)))
  useEffect(() => store.listen(), [store])
  return (
    <Page pageTitle="热帖">
      <FeedListWithLoader dataStore={store} itemProps={withRanks} useFeedHomeLoading />
    </Page>
  )
}
