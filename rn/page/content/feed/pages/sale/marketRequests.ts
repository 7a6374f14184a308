/*
 * Sends the marketing home's requests under one shared path. A missing uid or market_id goes out
 * as 0, and replies come back with unknown values, so callers have to read them through a record.
 */
import { AppConfig } from '@/core/config/AppConfig'
import { toJson } from '@/core/host/Json'
import { kt_get } from '@/core/request/kt_get'
import type { AskOptions } from '@/core/request/mainRequest'

interface Market {
  uid?: number | string
  market_id?: number | string
}

const ask = (path: string, params: object, options?: AskOptions) =>
  kt_get<Record<string, unknown>>(`${AppConfig.node}sdk/member/${path}`, params, options)

export const getMarketingHomeInfo = ({ uid = 0, market_id = 0 }: Market) =>
  ask('market_home/base_info', { market_id, uid })

/**
 * data is packed into one JSON text, such as {"market_id":"5","page":0}.
 */
export const getMarketDynamicList = ({ uid = 0, data = 0 }: Pick<Market, 'uid'> & { data?: unknown }) =>
  ask('market_feed/get', { uid, data: toJson(data) })

/** `is_follow` is the state that is wanted. */
export const onFollowMarket = ({ uid = 0, market_id = 0, is_follow = 0 }: Market & { is_follow?: number }) =>
  ask('market_home/change_follow_status', { market_id, uid, is_follow }, { outlivesPage: true })
