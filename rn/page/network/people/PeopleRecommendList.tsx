import { type ReactElement, useEffect, useState } from 'react'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { PeopleListStore } from '@/page/network/people/PeopleListStore'
import { PeoplePageList } from '@/page/network/people/PeoplePageList'
import { recommendSource } from '@/page/network/people/recommendSource'
import { usePeopleQuery } from '@/page/network/people/usePeopleQuery'

interface Props {
  /** The source that the request tells. */
  fr?: string
  maxPages?: number
  /** What stands above the people. */
  header?: ReactElement
}

/** The people whom the server recommends, for a page of any area. It fills the room that it is given. */
export function PeopleRecommendList({ fr, maxPages, header }: Props) {
  const { status, query } = usePeopleQuery()
  const getQuery = useEffectEvent(() => ({ ...query, fr, maxPages }))
  const [people] = useState(() => new PeopleListStore(recommendSource, getQuery))
  useEffect(() => people.listen(), [people])
  const isKnown = status !== undefined
  useEffect(() => {
    if (isKnown) people.show()
  }, [people, isKnown])
  return <PeoplePageList people={people} sections={header && [{ key: 'header', element: header }]} />
}
