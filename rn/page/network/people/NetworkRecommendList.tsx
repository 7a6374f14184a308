/*
 * Shows the people of plainSource on a full page, with the route's recid in the query. The store
 * is made once and outlives renders, and PeoplePageList draws it.
 */
import { useEffect, useState } from 'react'
import { Page } from '@/components/page/Page'
import { readRoute } from '@/core/config/routeFields'
import { usePageContext } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { PeopleListStore } from '@/page/network/people/PeopleListStore'
import { PeoplePageList } from '@/page/network/people/PeoplePageList'
import { plainSource } from '@/page/network/people/recommendSource'

const route = record({ recid: text })

/** Recommended people on a page of their own. */
export default function NetworkRecommendList() {
  const { req } = usePageContext()
  const [people] = useState(() => {
    const query = { recid: readRoute(req, route).recid, showsActiveTimes: false }
    return new PeopleListStore(plainSource, () => query)
  })
  // show loads the first page, as lacksInfo is still undefined. What listen returns is the
  // cleanup, which closes the pages on leaving.
  useEffect(() => {
    people.show()
    return people.listen()
  }, [people])
  return (
    <Page pageTitle="推荐人脉">
      <PeoplePageList people={people} />
    </Page>
  )
}
