import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { flag } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'

const publishAuthority = record({
  /** Nothing is published under the member's nickname until they have chosen another. */
  community_identity_publish_forbidden: flag,
})

export interface PublishAuthority extends Shaped<typeof publishAuthority> {}

/** What the member may publish anonymously. The path is ours until the server's own is known. */
export const getPublishAuthority = () => kel_get('gossip/v3/publish_authority').then(readAs(publishAuthority))
