import { readAs, record } from '@/core/record/record'
import { listOf } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { adsParams } from '@/page/post/ad/adsParams'
import { adRecord } from '@/page/record/ad/AdRecord'

interface Slot {
  /** The slot's id. */
  z: number | string
  theme_id?: number | string
  fid?: number | string
  api_version?: string
  /** One caller hands its page over, which is nobody's business. */
  context?: unknown
  [field: string]: unknown
}

const readSlot = readAs(record({ ad_list: listOf(adRecord) }))
const ask = (params: object) =>
  kel_get('adshow', params)
    .then(readSlot)
    .catch(() => readSlot({}))

/** The ads of a slot. Without an answer there are none. */
export const getAdData = ({ z, theme_id, fid = 0, api_version = '1.0.0', context: _, ...fields }: Slot) =>
  ask({ ...adsParams, z, rt: 'rn', theme_id, fid, api_version, ...fields })

/** Those that turn beside the search field. */
export const getAdSearchSwiperData = ({ z }: Pick<Slot, 'z'>) => ask({ z, rt: 'rn', api_version: '1.1.1' })
