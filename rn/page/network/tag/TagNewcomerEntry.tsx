import { useState } from 'react'
import { CountBadge } from '@/components/tag/CountBadge'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import type { NetworkTag } from '@/page/network/tag/NetworkTag'
import { TagEntryRow } from '@/page/network/tag/TagEntryRow'

interface Props {
  tag: NetworkTag
  from: string
  /** How many have come since the member last looked, and when that was. */
  count: number
  last_visit_time?: number
}

/** The way to those who are new among the people of a tag. */
export function TagNewcomerEntry({ tag, from, count, last_visit_time }: Props) {
  const page = usePageContext()
  const [isNew, setNew] = useState(true)
  const open = () => {
    setNew(false)
    const { tag_type, tag_text, query_param } = tag
    const query = { tag_type, tag_text, query_param, from, last_visit_time }
    openSchemaThrottle(page, screenRoute('NetworkTagNewComerList', query))
  }
  return (
    <TagEntryRow words={`新加入 ${count} 人`} onPress={open}>
      <CountBadge dot show={isNew} />
    </TagEntryRow>
  )
}
