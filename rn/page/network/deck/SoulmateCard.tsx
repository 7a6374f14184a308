import { useRecord } from '@/core/list/useRecord'
import { SwipeUserCard } from '@/page/network/card/SwipeUserCard'
import type { Soulmate } from '@/page/network/deck/soulmates'
import { fetchLatestPosts } from '@/page/person/soulmateApi'

/** The card of a person, with what they have posted last as soon as that is here. */
export function SoulmateCard({ person }: { person: Soulmate }) {
  const { data: feeds } = useRecord({
    fetcher: async query => person.feeds ?? fetchLatestPosts(query),
    filter: { u2: person.uid },
  })
  return <SwipeUserCard data={{ ...person, feeds }} />
}
