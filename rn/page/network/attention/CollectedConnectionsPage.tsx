/*
 * Puts the list of collected people on a page with a title.
 */
import { Page } from '@/components/page/Page'
import { CollectedConnectionsList } from '@/page/network/attention/CollectedConnectionsList'

export default function CollectedConnectionsPage() {
  return (
    <Page pageTitle="我的收藏">
      <CollectedConnectionsList />
    </Page>
  )
}
