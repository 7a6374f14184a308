import { useMemo } from 'react'
import { readRoute } from '@/core/config/routeFields'
import { usePageContext } from '@/core/page/PageContext'
import type { Shape } from '@/core/record/Shape'

/**
 * What the page was opened with, put right. The shape is made once, outside of the component:
 *
 *     const route = record({ cid: text, isNew: flag })
 *
 *     const { cid = '', isNew } = useRoute(route)
 */
export function useRoute<Fields>(fields: Shape<Fields>): Partial<Fields> {
  const { req } = usePageContext()
  return useMemo(() => readRoute(req, fields), [req, fields])
}
