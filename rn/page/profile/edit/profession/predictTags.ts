/*
 * Builds the fields of tracking records and reports what became of the tags that were offered.
 * analysisPredictTag sorts each offered tag by the old and new selection, adds the login and the
 * member's choices, and passes them with the current page's route through buildPingFields, which
 * merges, strips secrets and drops empty values before trackEvent gets them.
 */
import { omit, omitBy } from 'es-toolkit'
import { Platform } from 'react-native'
import { toJson } from '@/core/host/Json'
import { type Choice, getProfessionOrMajorIdsArray } from '@/core/member/professionPath'
import { currentPage } from '@/core/page/currentPage'
import type { RouteRecord } from '@/core/page/RouteRecord'
import { trackEvent } from '@/core/tracking/trackEvent'

/** The page's name in the records of the editors. */
export const EDIT_EDU_EXP = 'edit_edu_exp'

type Fields = Record<string, unknown>

const environment = (): Fields => ({ platform: Platform.OS })
/**
 * Zero and false are values and stay in the record.
 */
const isEmpty = (value: unknown) => value === undefined || value === null || value === ''

/** The fields of a record of the editors. Those named later win. */
export function buildPingFields(
  params: Fields = {},
  { query, ...route }: Partial<RouteRecord> = {},
  env = environment(),
  uid2?: string | number,
  extra: Fields = {},
) {
  // From weakest to strongest: extra, env, route, query, params; uid2 and inapp come last and
  // cannot be overridden.
  const all: Fields = { ...extra, ...env, ...route, ...query, ...params, uid2, inapp: true }
  const fields = omitBy(omit(all, ['_csrf', 'access_token', 'token', 'component']), isEmpty)
  // Empty values are gone by now, so from '' with fr 'x' gives 'x'. The component is read from
  // route, as it was taken out of the fields.
  return omitBy({ ...fields, from: fields.from ?? fields.fr ?? route.component }, isEmpty)
}

interface Prediction {
  path?: string
  /** The names that the server has offered. */
  predictTags?: readonly string[]
  oldSelectTags?: readonly string[]
  newSelectTags?: readonly string[]
  profession2?: Choice
  major2?: Choice
  company?: string
  position?: string
}

/**
 * These numbers go into the records as they are, so changing one changes what is reported.
 */
const kinds = { neverChosen: 0, added: 1, kept: 2, removed: 3 }

/** Records what a member made of the tags that the server had offered. */
export function analysisPredictTag({ path, predictTags = [], ...answer }: Prediction) {
  if (!path || predictTags.length === 0) return
  const { oldSelectTags = [], newSelectTags = [], profession2, major2, company, position } = answer
  const kindOf = (name: string) => {
    if (oldSelectTags.includes(name)) return newSelectTags.includes(name) ? kinds.kept : kinds.removed
    return newSelectTags.includes(name) ? kinds.added : kinds.neverChosen
  }
  // Built from the offered tags alone: a tag chosen without having been offered is not recorded.
  const fields = {
    ...currentPage.auth_info,
    pcode: toJson(getProfessionOrMajorIdsArray(profession2)),
    mcode: toJson(getProfessionOrMajorIdsArray(major2)),
    tag: toJson(predictTags.map(name => ({ name, type: kindOf(name) }))),
    company,
    position,
  }
  trackEvent(`${path}.predict_tag_result.click`, buildPingFields(fields, currentPage.req))
}
