/*
 * Asks the creator centre by GET about one business type at a time: its state, tasks, content
 * counts, a single right and the application for excellence. These paths grow from one shared
 * prefix; the hot topics lie under another path and take no business type.
 */
import { devHost, ktGet } from '@/core/request/ktRequest'

const center = '/go_gossip_zephrin/external/v2/creator_center'

export const getCreatorCenterInfo = (business_type: number) => ktGet(center, { business_type }, devHost())

export const getTasks = (business_type: number) => ktGet(`${center}/tasks`, { business_type }, devHost())

export const getContentCnt = (business_type: number) => ktGet(`${center}/content_cnt`, { business_type }, devHost())

export const getRightInfo = (business_type: number, right_id: number) =>
  ktGet(`${center}/right_info`, { business_type, right_id }, devHost())

export const canApplyExcellentUser = (business_type: number) =>
  ktGet(`${center}/can_quality_creator_apply`, { business_type }, devHost())

/** The service takes the application as a GET. */
export const applyExcellentUser = (business_type: number) =>
  ktGet(`${center}/quality_creator_apply`, { business_type }, devHost())

export const getHotTopicApi = () => ktGet('/gossip/v3/hot_global_topic', {}, devHost())
