/*
 * Sends the request that starts or ends following; a refusal reaches `cue` as an exception.
 */
import { kel_get } from '@/core/request/kel_get'

interface Following {
  uid?: number | string
  cued_uid: number | string
  /** 1 to follow, 0 to stop. */
  follow: number
}

export const cueOneApi = ({ uid, cued_uid, follow }: Following) => kel_get('feed/v5/cue_one', { uid, cued_uid, follow })
