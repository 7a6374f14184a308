import { useState } from 'react'
import { readRoute } from '@/core/config/routeFields'
import { usePageContext } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'

const route = record({ tag_text: text, tag_type: text, query_param: text, from: text })

/** The tag whose people the page shows, and where the member came from. */
export function useRouteTag() {
  const { req } = usePageContext()
  const [opened] = useState(() => {
    const { tag_text = '', tag_type = '', query_param = '', from = '' } = readRoute(req, route)
    return { tag: { tag_text, tag_type, query_param }, from }
  })
  return opened
}
