import { type Opener, openSchemaThrottle } from '@/core/navigation/openSchema'
import { appendParams } from '@/core/util/urls'

interface PublishParams {
  /** Where the post goes: the page listens there for it. */
  target: string
  fr?: string
  [field: string]: unknown
}

/** Opens a publish page of the host: `openNativePublish(context, 'vornkelto://postpub', { fr, target })`. */
export const openNativePublish = (page: Opener, route: string, params: PublishParams) =>
  openSchemaThrottle(page, appendParams(route, params))
