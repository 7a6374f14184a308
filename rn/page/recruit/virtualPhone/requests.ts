import { AppConfig } from '@/core/config/AppConfig'
import { kt_get } from '@/core/request/kt_get'
import type { Reply } from '@/core/request/Reply'

/** Who asks has the fields or not: a failure answers an empty record. */
const ask =
  <Fields>(path: string) =>
  (params?: object): Promise<Partial<Reply<Fields>>> =>
    kt_get<Fields>(path, params, AppConfig.node).catch(() => ({}))

/** `data` is a list of records, each with one talent's status under the talent's id. */
export const getVirtualBtnStatus = ask<{ data?: unknown }>('sdk/jobs/virtual_phone/btn_status')
export const preSendPush = ask<{ data?: unknown }>('sdk/jobs/virtual_phone/send_push')
/** Spends a coupon. */
export const ConsumeCoupon = ask<{ data?: unknown }>('sdk/jobs/virtual_phone/reach_final')
/** How many coupons are left. */
export const getVirtualPhoneRight = ask<{ data?: unknown }>('sdk/jobs/virtual_phone/get_remain_rights')

/** Tells that the member has seen what he gets for answering résumés. */
export const resumeMotivateCallback = () => ask('sdk/profile/add_resume_motivate_lumet')()
