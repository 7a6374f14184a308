import { type Broadcast, broadcastOf } from '@/core/events/broadcastOf'
import { sendNativeBroadcast } from '@/core/events/sendNativeBroadcast'
import { record } from '@/core/record/record'
import type { Shape } from '@/core/record/Shape'
import { flag, listOf, text } from '@/core/record/values'
import type { ChosenNode } from '@/page/profile/edit/profession/treeNodes'

// Web pages hear these answers too, and read their fields beside `data`.

interface Asked {
  /** By which the page that asked knows its answer. */
  source?: string
}

export function answerProfession(profession_id: ChosenNode[], { source }: Asked) {
  const message = { profession_id, data: { profession_id }, action: 'profession/v2', source }
  sendNativeBroadcast('broadcast_for_profession_major', message)
  sendNativeBroadcast('broadcast_to_webview', message)
}

export const answerMajor = (major_id: ChosenNode[], hasSubMajor: boolean, { source }: Asked) =>
  sendNativeBroadcast('broadcast_to_webview', { action: 'major/v2', major_id, hasSubMajor, source })

interface SubMajorAnswer {
  subMajors: readonly { mj_code?: string; tag_name?: string }[]
  expId?: string | number
}

/** For the editor that has asked: nothing was saved. */
export const answerSubMajor = ({ subMajors, expId }: SubMajorAnswer, { source }: Asked) =>
  sendNativeBroadcast('broadcast_to_webview', { action: 'subMajor', subMajors, source, expId })

export const subMajorSaved = broadcastOf<SubMajorAnswer>({ action: 'sub_major_save_success' })

/** They are sent by the functions above alone. */
const heard = <Data>(action: string, data: Shape<Data>): Pick<Broadcast<Data>, 'hear'> => broadcastOf({ action, data })

const path = listOf(record({ code: text, name: text }))

export const professionAnswered = heard('profession/v2', record({ source: text, profession_id: path }))
export const majorAnswered = heard('major/v2', record({ source: text, major_id: path, hasSubMajor: flag }))
