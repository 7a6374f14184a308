import { type ComponentProps, useState } from 'react'
import { GossipDetailFrame } from '@/page/content/anonymous/detail/GossipDetailFrame'
import { ReferendumStore } from '@/page/content/anonymous/detail/referendum/ReferendumStore'

type Props = Omit<ComponentProps<typeof GossipDetailFrame>, 'referendumStore' | 'isCompanyCircle'>

/** The page of a theme, or of something to score. Nobody votes on its deletion. */
export function ScoringDetailPage(props: Props) {
  const [referendumStore] = useState(() => new ReferendumStore())
  return <GossipDetailFrame {...props} referendumStore={referendumStore} isCompanyCircle />
}
