import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import type { PageContextValue } from '@/core/page/PageContext'
import { openPublishJobForm } from '@/page/recruit/openPublishJobForm'

type Page = Pick<PageContextValue, 'react_id'>

/** `source` names the list that waits for what is published. Without it, the list opens afterwards. */
export const publishJob = (page: Page, source = 'profile_showcase') =>
  openPublishJobForm(page, 'publish_v2', { fr: 'profile_showcase', source })

export const publishCooperation = (page: Page, source = 'contact_detail') =>
  openSchemaThrottle(page, screenRoute('EditCooperation', { source }))
