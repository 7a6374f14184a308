import { AppConfig } from '@/core/config/AppConfig'
import { toJson } from '@/core/host/Json'
import { choice } from '@/core/member/professionPath'
import { tagNames } from '@/core/member/WorkExp'
import type { PageContextValue } from '@/core/page/PageContext'
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { flag, id, number, text } from '@/core/record/values'
import { kel_get, kel_post } from '@/core/request/kel_get'
import { serverPaths } from '@/page/person/data/serverPaths'
import { postUpdateBg, updateCodes } from '@/page/person/postUpdateBg'

const latestExp = record(
  {
    exp_id: id,
    exp_desc: text,
    exp_tags: tagNames,
    clogo: text,
    company: text,
    position: text,
    profession2: choice,
    major2: choice,
    lv3_name: text,
  },
  'exp_id',
)

/** 0 until the member has it. */
const card = record({ card_status: number })

const exposureTask = record({
  /** Nothing for who has no job. */
  lasted_exp_info: latestExp,
  cards: record({ super_card: card, special_card: card }),
  satisfy_desc: flag,
  satisfy_tags: flag,
  /** The job is under review. */
  lasted_exp_censor: flag,
  light_resume_level: number,
  cur_super_action: id,
  cur_special_action: id,
})

/** What the member has done for the cards, and which he has. */
export interface ExposureCardTaskState extends Shaped<typeof exposureTask> {}

/** `mode` marks who may have the cards without the tasks. */
export async function loadExposureTask(mode: boolean, reload: boolean, _unused?: unknown, scene = '') {
  const query = { mode: Number(mode), reload: Number(reload), scene }
  const { data = {} } = await kel_get(serverPaths.exposureTask, query, AppConfig.node).then(
    readAs(record({ data: exposureTask })),
  )
  return { data }
}

interface Description {
  description: string
  exp_id?: string | number
  /** The member agrees that others see the old text until the new one is reviewed. */
  pass_sus?: 1
}

export const saveDescription = (context: PageContextValue, { exp_id, description, pass_sus }: Description) =>
  postUpdateBg({
    t: updateCodes.work.update,
    infos: { description, id: exp_id, need_check_list: toJson(['work_desc']) },
    fields: {
      source: 'exposure_card',
      uid: context.auth_info.u,
      t: updateCodes.work.update,
      ...(pass_sus && { pass_sus }),
    },
    context,
    key: 'desc_save',
    event_name: 'exposure_card_task',
  })

export type ExposureCard = 'super_card' | 'special_card'

export const receiveCard = (card: ExposureCard) =>
  kel_post(serverPaths.receiveExposureCard, { card }, AppConfig.node, { outlivesPage: true })

interface Offer {
  light_resume_level?: number
  /** Of the super card. */
  card_status?: number
  mode: boolean
  /** Both tasks are done. */
  isSatisfied: boolean
}

/** Whether the member may have the super card: with a strong résumé at once, else for the tasks. */
export function superCardCondition({ light_resume_level: level, card_status, mode, isSatisfied }: Offer) {
  const isUntaken = card_status === 0
  if (level && isUntaken && !mode) return true
  return !(level && !isUntaken && !mode) && (isSatisfied || mode)
}
