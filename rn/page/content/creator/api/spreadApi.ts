import ktRoad, { kt_get, kt_post } from '@/core/request/kt_get'

type Id = number | string

const positionOf = (page: number, cursor: Id) => ({ page, before_id: page === 0 ? 0 : cursor, count: 10 })

export const getCreatorDepositsApi = () => kt_get('/gossip/v3/get_creator_deposits', {}, ktRoad.devhost())

/** The member's posts to which a traffic pack may be given. */
export const getListApi = (page = 0, cursor: Id = 0) =>
  kt_get('/feed/v5/creator_submitted', positionOf(page, cursor), ktRoad.devhost())

export const getGossipListApi = (page = 0, cursor: Id = 0) =>
  kt_get('/go_gossip_zephrin/external/v2/creator_submitted_gossips', positionOf(page, cursor), ktRoad.devhost())

/** Gives a traffic pack to a post. */
export const spreadFidApi = (fid: Id, src_type = 1) =>
  kt_post('/gossip/v3/spread_fid', { fid: String(fid), src_type }, ktRoad.devhost())
