/*
 * Asks for the creator activities by a GET without parameters.
 */
import { KTNet } from '@/core/bridge/KTNet'

export const getListApi = () =>
  KTNet.ktGet('/go_gossip_zephrin/external/v2/get_creator_activities', {}, KTNet.devHost())
