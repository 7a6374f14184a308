import { readRoute } from '@/core/config/routeFields'
import { choice, chosenCodes, PROFESSION2_CHANGED } from '@/core/member/professionPath'
import type { RouteRecord } from '@/core/page/RouteRecord'
import { record } from '@/core/record/record'
import { asItCame, flag, id, number, text } from '@/core/record/values'
import { packed } from '@/page/profile/edit/profession/packed'

const route = record({
  select_professionid: text,
  /** 1 during the registration. Whatever else is set gives the page the look that it has there. */
  register_platform: asItCame<unknown>(),
  notChildren: flag,
  nextMajor: flag,
  forbidDefaultSelect: flag,
  noStudent: flag,
  /** 0 where the member may go without a choice. */
  is_required: flag,
  [PROFESSION2_CHANGED]: flag,
  /** What the server takes the member's industry for. */
  pf_predict: packed(record({ top_pf: text, select: flag, profession: choice, expand: number })),
  pf_rn_hint: packed(record({ fontSize: number, color: text, text }, 'text')),
  stage: text,
  mobile: text,
  cid: id,
  company: text,
  workExpId: id,
  regUid: text,
  source: text,
  from: text,
  parentFrom: text,
})

/** What the page was opened with, and what follows from it. */
export function readProfessionRoute(req: RouteRecord) {
  const read = readRoute(req, route)
  const { select_professionid = '', register_platform, notChildren, is_required, profession2Changed, pf_predict } = read
  const isRegistering = Number(register_platform) === 1
  const guess = isRegistering && !profession2Changed ? pf_predict : undefined
  const guessed = guess?.select ? chosenCodes(guess.profession) : []
  return {
    ...read,
    select_professionid,
    isRegistering,
    isRegisterTestStyle: Boolean(flag(register_platform) || notChildren),
    isOptional: is_required !== undefined && !is_required,
    codes: select_professionid ? select_professionid.split(',') : guessed,
    /** The industries that the server puts first. */
    pfs: select_professionid || guess?.top_pf,
    isGuessOpen: guess?.expand === 1,
  }
}
