/*
 * Shows the people that a `PeopleStore` holds, and is drawn again when `store.people` is replaced,
 * because `observer` tracks what the render reads.
 */
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { PagedFlatList } from '@/components/list/PagedFlatList'
import { Page } from '@/components/page/Page'
import { PeopleStore } from './PeopleStore'
import { PersonLink } from './PersonLink'
import type { Person } from './people'

const keyOf = ({ id }: Person) => String(id)
const renderPerson = ({ item }: { item: Person }) => <PersonLink person={item} />

/** The same list as that of `PeoplePage`, in a store. */
const PeopleStorePage = observer(function PeopleStorePage() {
  // The store is made by a function, so it is built for the first render and not again at each
  // later one.
  const [store] = useState(() => new PeopleStore())
  // `open` answers with its own ending, which React runs as the effect's cleanup.
  useEffect(() => store.open(), [store])
  return (
    <Page pageTitle="同行">
      <PagedFlatList
        pages={store.pages.of(store.people)}
        keyExtractor={keyOf}
        renderItem={renderPerson}
        emptyText="还没有同行"
      />
    </Page>
  )
})

export default PeopleStorePage
