/*
 * Puts the visit history on a titled page and hands it the viewer's card from `useMyCard`.
 */
import { Page } from '@/components/page/Page'
import { useMyCard } from '@/core/member/useMyCard'
import { NewVisitHistoryView } from '@/page/profile/visit/NewVisitHistoryView'

export default function VisitHistoryPage() {
  const { data } = useMyCard()
  return (
    <Page pageTitle="访客">
      <NewVisitHistoryView mycard={data} />
    </Page>
  )
}
