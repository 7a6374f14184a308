/*
 * Reads the log of spread packs, ten entries a page.
 */
import { KTNet } from '@/core/bridge/KTNet'

export const getListApi = (page = 0) =>
  KTNet.ktGet('/gossip/v3/get_spread_pack_log', { page, count: 10 }, KTNet.devHost())
