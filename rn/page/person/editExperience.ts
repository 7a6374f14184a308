import { broadcastOf } from '@/core/events/broadcastOf'
import { sendNativeBroadcast } from '@/core/events/sendNativeBroadcast'
import { KeltoNative } from '@/core/host/KeltoNative'
import { openRNPage } from '@/core/navigation/openSchema'
import { currentPage } from '@/core/page/currentPage'
import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { flag, id } from '@/core/record/values'

type Id = number | string

interface EditorOptions {
  /** Asks an older host for its hints. */
  showTips?: unknown
  /** Another page than the usual editor. */
  component?: string
  /** Some name the job or the studies here. */
  exp_id?: Id
  edu_id?: Id
  [field: string]: unknown
}

const isStored = (id?: Id | null): id is Id => Number(id) > 0

const openEditor = ({ component, ...options }: EditorOptions & { component: string }) =>
  openRNPage(currentPage, component, options)

/** Opens the editor of a job. Without an id, or with one below 1, the job is a new one. */
export function openEditWorkExp(id?: Id | null, options: EditorOptions = {}) {
  if (!isStored(id) && isStored(options.exp_id)) return openEditWorkExp(options.exp_id, options)
  if (KeltoNative.showCompanySug) {
    openEditor({ component: 'EditWorkExp', pageType: 'EditWorkExpProfileA', id, ...options })
  } else if (isStored(id)) KeltoNative.work_exp?.(id, true)
  else KeltoNative.add_work_exp?.(Boolean(options.showTips))
}

/** The same for studies. */
export function openEditEduExp(id?: Id | null, options: EditorOptions = {}) {
  if (!isStored(id) && isStored(options.edu_id)) return openEditEduExp(options.edu_id, options)
  if (KeltoNative.showCompanySug) {
    openEditor({ component: 'EditEduExp', pageType: 'EditEduExpProfileA', id, ...options })
  } else if (isStored(id)) KeltoNative.education_exp?.(id, true)
  else KeltoNative.add_edu_exp?.(Boolean(options.showTips))
}

const change = record({ id, isWork: flag, isNew: flag, isDelete: flag, set_current: flag })

export interface ExpChange extends Shaped<typeof change> {}

/** A job or studies of the member were saved or deleted. The host has the new record already. Some do not say which. */
export const expChanged = broadcastOf({ action: 'user_exp_changed', data: change })

/** Tells it to every page, and the host that its record is another one. */
export function broadcastExpChange({ id, isWork, isNew, isDelete, set_current }: Partial<ExpChange>) {
  if (!isStored(id)) return
  expChanged.send({ id, isWork, isNew, isDelete, set_current })
  sendNativeBroadcast('Notification_MyselfUpdated', { ios_userinfo: { KeyNotiUpdateMyselfWithoutRequest: true } })
  sendNativeBroadcast('NotiUserStatusChanged', {})
}
