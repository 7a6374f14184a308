import { omit } from 'es-toolkit'
import { reaction } from 'mobx'
import { toJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'
import { showDialog } from '@/core/message/showDialog'
import { id } from '@/core/record/values'
import { getCache } from '@/core/storage/hostStorage'
import { forRun } from '@/core/storage/runMemory'
import { isSameId } from '@/core/util/isSameId'
import { golden, ordinary } from '@/page/recruit/publish/data/formFields'
import { type JobParams, jobParams } from '@/page/recruit/publish/data/jobParams'
import type { PublishStore } from '@/page/recruit/publish/data/PublishStore'

// A new position that was left halfway. The host keeps one for all members of the phone: it says whose it is.

const draftKey = 'pre_save_job_data'

/** Positions that are on their way to the server, with a form that may be closed by now. */
const sending = forRun(() => new Set<PublishStore>())
/** Whose draft the host has: that of the form that was typed in last. */
const kept = forRun((): { by?: PublishStore } => ({}))
export const isKept = (store: PublishStore) => kept().by === store

const clearCache = () => KeltoNative.putCache?.(draftKey, '')

function write(store: PublishStore) {
  const { page, params } = store
  // The app may be gone before there is an answer.
  const mayBePublished = store.mayBePublished || sending().has(store)
  kept().by = store
  KeltoNative.putCache?.(draftKey, toJson({ ...params, u: page.auth_info.u, mayBePublished }))
}

export function draftIsSent(store: PublishStore) {
  sending().add(store)
  if (store.isChanged) write(store)
}
export const draftWasAnswered = (store: PublishStore) => sending().delete(store)

/** Notes what has come of it, also once the form is closed. */
export function draftIsBack(store: PublishStore) {
  if (isKept(store)) write(store)
}

/** Another form may have one by now, which stays. */
export function forgetDraft(store: PublishStore) {
  if (isKept(store)) clearCache()
}

interface Draft {
  params: JobParams
  /** The answer to it was lost. */
  mayBePublished: boolean
}

/** The fields of the member's own draft, if there is one that can be read. */
async function readDraft({ page }: PublishStore): Promise<Draft | undefined> {
  const kept = await getCache<{ u?: unknown; mayBePublished?: unknown }>(draftKey)
  const { u, mayBePublished, ...fields } = kept ?? {}
  const isOwn = id(u) === undefined || isSameId(u, page.auth_info.u)
  const params = jobParams(fields)
  const isFilled = params && Object.keys(params).length > 0
  return isOwn && isFilled ? { params, mayBePublished: mayBePublished === true } : undefined
}

/** Keeps what is typed until the server has it. Answers how to stop. */
export function keepDraft(store: PublishStore) {
  if (store.formType === 'edit') return () => {}
  const keep = () => {
    if (store.saved) return
    if (store.isChanged) write(store)
    // All was taken back.
    else forgetDraft(store)
  }
  // The app may be gone before the page closes.
  const stop = reaction(() => ({ ...store.params }), keep, { delay: 500 })
  return () => {
    stop()
    keep()
    store.isClosed = true
  }
}

/** What a draft may bring into the form: another company only for a headhunter, a gold position only where there is one. */
function fitting(draft: JobParams, { params, is_hunter, has_golden_job }: PublishStore): JobParams {
  const { company = '', cid = 0, is_public, gold_select } = params
  const isGoldLost =
    !draft.gold_select || (draft.gold_select === golden && (gold_select === ordinary || !has_golden_job))
  return {
    ...omit(draft, ['has_golden_job', 'golden_job_unused']),
    ...(!is_hunter && { company, cid, is_public }),
    ...(isGoldLost && { gold_select }),
  }
}

/** Offers to go on with the draft, and says whether it did. */
export async function offerDraft(store: PublishStore) {
  const { formType, preCheckError, verify_has_confirm_dialog, dot } = store
  if (formType === 'edit' || preCheckError || verify_has_confirm_dialog || sending().size > 0) return false
  const draft = await readDraft(store)
  if (!draft || store.isClosed) return false

  dot('publish_job_form.dialog.edit_memory.show')
  const answer = (type: 1 | 2, act: () => void) => () => {
    dot('publish_job_form.dialog.edit_memory.click', { type })
    act()
  }
  const goOn = () => {
    kept().by = store
    store.mayBePublished = draft.mayBePublished
    store.set(fitting(draft.params, store))
  }
  const buttons = [
    { text: '重新填写', onPress: answer(1, clearCache) },
    { text: '继续编辑', onPress: answer(2, goOn) },
  ]
  showDialog('检测到你有未填写完的职位，是否要继续上次的编辑？', '', buttons, true)
  return true
}
