/*
 * Takes the position from the check of the form through the request to what follows it.
 * createPublishStore hands four steps to the PublishStore: check, save, and then onSaved or
 * onRefused. The submit type, read from buttonStatus, separates a new position, which is added and
 * has a draft to look after, from one that is updated or reopened. The flags saved and
 * mayBePublished, set here, keep a position from being published twice unasked.
 */
import { toast } from '@/core/message/toast'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import type { PageContextValue } from '@/core/page/PageContext'
import { showcaseChanged } from '@/page/person/showcase/showcaseNews'
import { positionsChanged } from '@/page/recruit/positionsChanged'
import { handlePublishResult } from '@/page/recruit/publish/after/handlePublishResult'
import { noticeNotPublished } from '@/page/recruit/publish/after/noticeNotPublished'
import { askToPublishAgain, noAnswerText } from '@/page/recruit/publish/askToPublishAgain'
import { checkParam } from '@/page/recruit/publish/checkParam'
import { formatDataForSave } from '@/page/recruit/publish/data/formatDataForSave'
import { BUTTON_STATUS } from '@/page/recruit/publish/data/formFields'
import type { JobParams } from '@/page/recruit/publish/data/jobParams'
import { PublishStore } from '@/page/recruit/publish/data/PublishStore'
import { addJob, isJudged, type PublishReply, updateJob } from '@/page/recruit/publish/data/publishApi'
import { draftIsBack, draftIsSent, draftWasAnswered, forgetDraft, isKept } from '@/page/recruit/publish/publishDraft'

/** A dialog says why nothing was published. */
const noticed = {}

const submitTypeOf = ({ buttonStatus }: PublishStore) => BUTTON_STATUS[buttonStatus]

async function save(store: PublishStore, params: JobParams) {
  const { page, formType, route } = store
  const submitType = submitTypeOf(store)
  const { ejid, fr, source } = route
  const fields = formatDataForSave(params, { formType, submitType, fr, source })
  if (submitType === 'publish') draftIsSent(store)
  try {
    const reply =
      submitType === 'publish'
        ? await addJob(page.auth_info, fields)
        : await updateJob({ ...page.auth_info, submit_type: submitType }, { ...fields, ejid })
    // Thrown so that the reply does not pass for a success. onRefused knows this very object and
    // shows no second message.
    if (noticeNotPublished(store, reply)) throw noticed
    return reply
  } finally {
    // Runs after a reply and after a failure alike, before the outcome is handled.
    draftWasAnswered(store)
  }
}

async function onSaved(store: PublishStore, reply: PublishReply) {
  const isNew = submitTypeOf(store) === 'publish'
  positionsChanged.send({})
  if (!isNew) {
    toast(submitTypeOf(store) === 'reopen' ? '职位已恢复招聘' : '保存成功')
    return store.closePage()
  }
  // Set before handlePublishResult is awaited, so that the check already turns down another submit
  // meanwhile.
  store.saved = true
  forgetDraft(store)
  if (store.route.fr === 'profile_showcase') showcaseChanged.send({})
  // Who has left meanwhile is led nowhere.
  if (store.isClosed) toast('发布成功')
  else await handlePublishResult(store, reply)
}

function onRefused(store: PublishStore, error: unknown) {
  const isNoticed = error === noticed
  // Lost means that a new position was sent and no verdict came back. A failed update does not
  // count, nor does a refusal that was noticed or judged. From then on handleSubmit asks before
  // sending again.
  const isLost = submitTypeOf(store) === 'publish' && !isNoticed && !isJudged(error)
  if (isLost) store.mayBePublished = true
  draftIsBack(store)

  if (isLost) {
    // It may be out there: the lists know.
    positionsChanged.send({})
    toast(noAnswerText)
  } else if (!isNoticed) toast_error_handler(error)
  else if (store.isClosed) toast(isKept(store) ? '职位没有发布，填写的内容已为你保留' : '职位没有发布')
  return undefined
}

export const createPublishStore = (page: PageContextValue) =>
  new PublishStore(page, store => ({
    // Once saved, the check fails without looking at the params.
    check: params => !store.saved && checkParam(params, store),
    save: params => save(store, params),
    onSaved: reply => onSaved(store, reply),
    onRefused: error => onRefused(store, error),
  }))

/** Publishes or saves the position. One whose answer was lost is sent again only after a yes. */
export const handleSubmit = ({ mayBePublished, form }: PublishStore) =>
  mayBePublished ? askToPublishAgain(form.submit) : form.submit()
