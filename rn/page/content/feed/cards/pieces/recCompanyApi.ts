import { devHost, ktGet } from '@/core/request/ktRequest'

const host = devHost()

/** The companies that are recommended to the member. */
export const getListApi = <Fields>() => ktGet<Fields>('social_feed/feed/v6/rec_cue_company', undefined, host)

export const followApi = (company: object) => ktGet('cooperation/user_concern', { source_type: 1, ...company }, host)
