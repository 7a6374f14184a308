import type { EduExp } from '@/core/member/EduExp'
import type { Choice } from '@/core/member/professionPath'
import type { WorkExp } from '@/core/member/WorkExp'
import { createReducer } from '@/core/store/createReducer'

/** The card of a member: who he is, what he does, and how he can be reached. */
export interface BusinessCard {
  figure?: string | number
  avatar?: string
  avatar_src?: string
  realname?: string
  gender?: number
  identity_type?: number
  company?: string
  cid?: number | string
  school_entry_censor_id?: number | string
  position?: string
  /** The experience that the card shows; `former` is 1 for one of former days. */
  exp_id?: number | string
  former?: number
  card_exp_updated?: number
  card_exp_id?: number | string
  selected_exp_id?: number | string
  /** Of a record that is an experience itself. */
  start_date?: string
  end_date?: string
  /** Of a student. */
  degree?: number | string | null
  profession?: number
  major?: number
  profession2?: Choice
  major2?: Choice
  country_region?: string
  province?: string
  city?: string
  ht_country_region?: string
  ht_province?: string
  ht_city?: string
  address?: string
  email?: string
  mobile?: string
  birthday?: string
  first_work_time?: string
  custom_title?: string
  headline?: string
  skills?: readonly string[]
  job_tags?: readonly string[]
  work_exp?: readonly WorkExp[]
  education?: readonly EduExp[]
  /** How often the name may change in a year, and has. */
  update_rule?: { cur_realname_update_time?: number; max_realname_update_time?: number }
  refill_realname?: boolean
  refill_address?: boolean
  refill_headline?: boolean
  /** What a form notes for itself. It is never sent. */
  [note: `__${string}`]: unknown
}

type Fields = Record<string, unknown>

const initial = {
  status: 'loading',
  userInfo: {} as BusinessCard,
  /** As it was loaded, or saved last. */
  oldUserInfo: {} as BusinessCard,
  /** Fields that are under review. */
  selfSuspectInfo: {} as Fields,
  abtest: undefined as Fields | undefined,
}

/** The card that a page edits. Its pages mount the store under this name. */
export const complete_business_card = createReducer(initial, {
  CompleteBusinessCard_info_loaded: (state, { payload }: { payload: Partial<typeof initial> }) =>
    state.merge(payload) as typeof state,
  CompleteBusinessCard_info_update: (state, { payload }: { payload: BusinessCard }) =>
    state.update('userInfo', card => ({ ...card, ...payload })),
  CompleteBusinessCard_old_info_update: (state, { payload }: { payload: BusinessCard }) =>
    state.update('oldUserInfo', card => ({ ...card, ...payload })),
  CompleteBusinessCard_old_info_replace: state => state.set('oldUserInfo', state.get('userInfo')),
  card_abtest: (state, { payload }: { payload: Fields }) => state.set('abtest', payload),
  CompleteBusinessCard_self_suspect_info_update: (state, { payload }: { payload: Fields }) =>
    state.update('selfSuspectInfo', fields => ({ ...fields, ...payload })),
})
