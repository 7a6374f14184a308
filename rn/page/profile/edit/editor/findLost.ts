import { isEmptyObject } from 'es-toolkit'
import { isSameId } from '@/core/util/isSameId'
import type { Experience } from '@/page/profile/edit/editor/Experience'
import type { ExperienceEditor } from '@/page/profile/edit/editor/ExperienceEditor'
import { askStored } from '@/page/profile/edit/editor/loadExperience'

export interface LostExperience {
  exp: Experience
  /** Those that the member had before. */
  before: readonly Experience[]
  /** Once it was found. */
  id?: Experience['id']
}

/** Remembers a new experience whose answer was lost. */
export function keepLost(editor: ExperienceEditor, exp: Experience) {
  const { settings, state } = editor
  if (editor.lost?.id || isEmptyObject(state.myInfo)) return
  editor.lost = { exp, before: (state.myInfo[settings.list] as Experience[] | undefined) ?? [] }
}

const telling = ['company', 'school', 'start_date'] as const

/** The id of that one, if it is stored: sent as new once more, it would stand there twice. */
export async function findLost(editor: ExperienceEditor) {
  const { lost } = editor
  if (!lost || lost.id) return lost?.id
  const isMeant = (stored: Experience) =>
    !lost.before.some(({ id }) => isSameId(id, stored.id)) &&
    telling.every(field => (stored[field] || '') === (lost.exp[field] || ''))
  lost.id = (await askStored(editor)).find(isMeant)?.id
  return lost.id
}
