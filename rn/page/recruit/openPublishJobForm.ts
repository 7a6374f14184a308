import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import type { PageContextValue } from '@/core/page/PageContext'

/** Opens the form for a new position. `query` says where the recruiter came from. */
export const openPublishJobForm = (
  page: Pick<PageContextValue, 'react_id'>,
  entry: 'publish_v2' = 'publish_v2',
  query: object = {},
) => openSchemaThrottle(page, screenRoute('PublishJobForm', { entry, ...query }))
