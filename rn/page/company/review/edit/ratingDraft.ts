import { toJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'
import { record } from '@/core/record/record'
import type { Shape } from '@/core/record/Shape'
import { number, text } from '@/core/record/values'
import { getCache } from '@/core/storage/hostStorage'
import type { CommentUserName } from '@/page/record/comment/CommentUserName'

/** Of 5 stars, in halves; 0 is none yet. */
export interface RatingScores {
  total: number
  salary: number
  team: number
  development: number
  happiness: number
}

/** What the member fills in. */
export interface RatingForm extends RatingScores {
  on_job?: number
  on_job_time?: number
  /** Under which name it is to go out, where the member has chosen one. */
  identity?: Pick<CommentUserName, 'username_type' | 'display_name'>
  comment: string
}

export const emptyRating: RatingForm = {
  ...{ total: 0, salary: 0, team: 0, development: 0, happiness: 0 },
  ...{ on_job: undefined, on_job_time: undefined, identity: undefined },
  comment: '',
}

const score: Shape<number> = value => Math.min(5, Math.max(0, Math.round((number(value) ?? 0) * 2) / 2))

const draft = record({
  ...{ total: score, salary: score, team: score, development: score, happiness: score },
  ...{ on_job: number, on_job_time: number },
  identity: record({ username_type: number, display_name: text }, 'username_type'),
  comment: text,
})

/** Each company and each member has a draft of its own. */
export const draftKey = (webcid: string, u: unknown) => `company_rating_${webcid}_${u ?? ''}`

export const readDraft = async (key: string): Promise<RatingForm> => ({ ...emptyRating, ...draft(await getCache(key)) })

/** Hosts that cannot keep it keep none. */
export const writeDraft = (key: string, rating: Partial<RatingForm>) => KeltoNative.putCache?.(key, toJson(rating))
