import { useEffect, useState } from 'react'
import { Page } from '@/components/page/Page'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { PeopleListStore } from '@/page/network/people/PeopleListStore'
import { PeoplePageList } from '@/page/network/people/PeoplePageList'
import { plainSource } from '@/page/network/people/recommendSource'
import { usePeopleQuery } from '@/page/network/people/usePeopleQuery'

/** Recommended people on a page of their own. */
export default function NetworkRecommendList() {
  const { query } = usePeopleQuery()
  const getQuery = useEffectEvent(() => query)
  const [people] = useState(() => new PeopleListStore(plainSource, getQuery))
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
