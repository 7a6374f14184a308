/*
 * Asks for the details of a contribution score with the caller's parameters.
 */
import ktRoad, { kt_get } from '@/core/request/kt_get'

export const getScoreDetailApi = (params: object) =>
  kt_get('/go_gossip_zephrin/external/v2/get_user_contribute_score_detail', params, ktRoad.devhost())
