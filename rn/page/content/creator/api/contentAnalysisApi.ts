/*
 * Asks by GET for the content analysis of one business type.
 */
import { devHost, ktGet } from '@/core/request/ktRequest'

export const getContentAnalysisApi = (business_type: number) =>
  ktGet('/go_gossip_zephrin/external/v2/creator_center/analysis', { business_type }, devHost())
