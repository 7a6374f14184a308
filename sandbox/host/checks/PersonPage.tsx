/*
 * Reads an `id` from the route, loads that one person and draws it once found. `followPeople`
 * keeps the loaded record current, so the follow button needs no second request.
 */
import { Page } from '@/components/page/Page'
import { RecordLoader } from '@/components/page/RecordLoader'
import { useRecord } from '@/core/list/useRecord'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { number } from '@/core/record/values'
import { PersonLink } from './PersonLink'
import { followPeople, getPerson } from './people'

/**
 * Reads `id` as a number, which is the type that `getPerson` takes.
 */
const route = record({ id: number })

/** A page of one record, as short as a screen can be. */
export default function PersonPage() {
  const { id } = useRoute(route)
  const person = useRecord({ fetcher: getPerson, filter: { id }, follow: followPeople })
  return (
    <Page pageTitle="名片">
      <RecordLoader record={person}>{found => <PersonLink person={found} />}</RecordLoader>
    </Page>
  )
}
