import { useState } from 'react'
import { getReqFieldsCompatibility } from '@/core/config/routeFields'
import { usePageContext } from '@/core/page/PageContext'

/** The tag whose people the page shows, and where the member came from. */
export function useRouteTag() {
  const { req } = usePageContext()
  const [route] = useState(() => {
    const fields = getReqFieldsCompatibility(req, ['tag_text', 'tag_type', 'query_param', 'from'])
    const { tag_text = '', tag_type = '', query_param = '', from = '' } = fields
    return { tag: { tag_text, tag_type, query_param }, from }
  })
  return route
}
