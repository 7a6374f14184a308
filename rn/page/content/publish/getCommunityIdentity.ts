import { getContentConfig } from '@/core/config/getContentConfig'

/** Under which name the member writes, where the deployment sets that. */
export const getCommunityIdentity = async () => (await getContentConfig()).data?.publish?.gossip?.cmty_identity
