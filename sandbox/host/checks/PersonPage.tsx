import { Page } from '@/components/page/Page'
import { RecordLoader } from '@/components/page/RecordLoader'
import { useRecord } from '@/core/list/useRecord'
import { usePageContext } from '@/core/page/PageContext'
import { PersonLink } from './PersonLink'
import { followPeople, getPerson } from './people'

/** A page of one record, as short as a screen can be. */
export default function PersonPage() {
  const { id } = usePageContext().req.query ?? {}
  const person = useRecord({ fetcher: getPerson, filter: { id }, follow: followPeople })
  return (
    <Page pageTitle="名片">
      <RecordLoader record={person}>{found => <PersonLink person={found} />}</RecordLoader>
    </Page>
  )
}
