import { readAs, record } from '@/core/record/record'
import { kel_get } from '@/core/request/kel_get'

const publishAuthority = record({})

/** What the member may publish in the anonymous part of the network, as the server's own fields. */
export const getPublishAuthority = () => kel_get('gossip/v3/publish_authority').then(readAs(publishAuthority))
