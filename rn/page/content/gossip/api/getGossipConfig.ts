import { getGlobalConfig } from '@/core/storage/hostConfig'

/** What the deployment may set for anonymous posts, and for the notices beside posts. */
export interface GossipConfig {
  /** Readers are warned of authors whose company is not verified. */
  show_company_unjudge_risk?: unknown
}

export const getGossipConfig = async () => (await getGlobalConfig<GossipConfig>('gossip_config')).data ?? {}
