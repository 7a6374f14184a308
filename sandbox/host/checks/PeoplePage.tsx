/*
 * Shows people in a paged list: the hook asks `getPeople` for each page, and `followPeople`
 * carries follow changes made elsewhere into the people already loaded.
 */
import { PagedFlatList } from '@/components/list/PagedFlatList'
import { Page } from '@/components/page/Page'
import { usePagedList } from '@/core/list/usePagedList'
import { PersonLink } from './PersonLink'
import { followPeople, getPeople, type Person } from './people'

/**
 * Kept outside the component, so that the list gets the same function at each render.
 */
const keyOf = ({ id }: Person) => String(id)
const renderPerson = ({ item }: { item: Person }) => <PersonLink person={item} />

/** A list in pages, as short as a screen can be. */
export default function PeoplePage() {
  const people = usePagedList({ fetcher: getPeople, follow: followPeople })
  return (
    <Page pageTitle="同行">
      <PagedFlatList pages={people} keyExtractor={keyOf} renderItem={renderPerson} emptyText="还没有同行" />
    </Page>
  )
}
