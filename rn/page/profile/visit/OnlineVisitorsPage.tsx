/*
 * Shows the visitors who are online in a list of their own, whose first page is loaded after
 * mounting. The title bar's button closes the page.
 */
import { useEffect } from 'react'
import { useClosePage } from '@/components/bar/useClosePage'
import { Page } from '@/components/page/Page'
import { OnlineVisitorsTitleBar } from '@/page/profile/visit/OnlineVisitorsTitleBar'
import { useVisitHistory } from '@/page/profile/visit/useVisitHistory'
import { VisitorList } from '@/page/profile/visit/VisitorList'

/**
 * Kept outside the component so that each render hands over the same object.
 */
const online = { FrVisitHistory: 0, from: 'online_visitor' }

/** The visitors who are here now. */
export default function OnlineVisitorsPage() {
  const store = useVisitHistory(online)
  const close = useClosePage()
  useEffect(() => {
    store.pages.load()
  }, [store])
  return (
    <Page CustomTitleBar={<OnlineVisitorsTitleBar onClose={close} />}>
      <VisitorList store={store} emptyText="现在没有访客在线" />
    </Page>
  )
}
