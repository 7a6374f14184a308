import { readAs, record } from '@/core/record/record'
import { flag } from '@/core/record/values'
import { getGlobalConfig } from '@/core/storage/hostConfig'

/** What the deployment may set for anonymous posts, and for the notices beside posts. */
const config = record({
  /** Readers are warned of authors whose company is not verified. */
  show_company_unjudge_risk: flag,
})

export const getGossipConfig = async () => readAs(config)((await getGlobalConfig('gossip_config')).data)
