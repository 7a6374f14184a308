/*
 * Wraps three anniversary requests in one helper that turns failures into empty records.
 */
import { AppConfig } from '@/core/config/AppConfig'
import { isIOS } from '@/core/device/isIOS'
import { kel_get } from '@/core/request/kel_get'

/** Whoever asks gets a record: an empty one after a failure. */
const ask = (name: string, params?: object) =>
  kel_get<Record<string, unknown>>(`/bizmember/activity/api/${name}`, params, AppConfig.node).then(
    reply => reply ?? {},
    (): Record<string, unknown> => ({}),
  )

/**
 * A failed request also resolves, to an empty record, so callers must look at the fields and
 * cannot rely on a rejection.
 */
export const receiveAnniversaryGift = () => ask('receive_ninth_anniversary_gift')

export const getAnniversaryActivityResult = (cnt: number) =>
  ask('get_ninth_anniversary_activity_result', { cnt, is_ios: isIOS() ? 1 : 0 })

export const getAnniversaryActivityInfo = (from_page: string) =>
  ask('get_ninth_anniversary_activity_info', { from_page })
