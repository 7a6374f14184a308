/*
 * Two requests, one for the form's values and one for the preliminary check, run side by side, and
 * their answers are put into the store together. Only then is the member offered a draft or,
 * failing that, a recommended position. loadForm rejects if the values cannot be had, while a
 * failed check counts as an empty one. The constants and industries of loadTables go into the same
 * store on their own, so the form does not wait for them.
 */
import { when } from 'mobx'
import { AppConfig } from '@/core/config/AppConfig'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { NOT_LIMIT_INDUSTRY_ALL_CODE } from '@/page/job/industryCodes'
import { getMappingPfs } from '@/page/job/mappingPfs'
import { setPreCheck } from '@/page/recruit/publish/after/setPreCheck'
import { isUserV41 } from '@/page/recruit/publish/after/workbenchVersion'
import { formSalayData } from '@/page/recruit/publish/data/formatDataForSave'
import type { PublishStore } from '@/page/recruit/publish/data/PublishStore'
import {
  type FormInfo,
  fetchConstData,
  fetchFormInfo,
  fetchPrePublish,
  fetchPreUpdate,
  fetchUpdateInfo,
  type PreCheckReply,
} from '@/page/recruit/publish/data/publishApi'
import { dealRecommendJobInfo, fillRecommendModal } from '@/page/recruit/publish/offerRecommended'
import { offerDraft } from '@/page/recruit/publish/publishDraft'

const rnVersion = AppConfig.version

/**
 * decodeURIComponent throws on a malformed escape. So "a%2Fb" becomes "a/b", while "100%" comes
 * back as it is instead of stopping the load.
 */
function decoded(link = '') {
  try {
    return decodeURIComponent(link)
  } catch {
    return link
  }
}

/**
 * An edited position is asked for by its ejid alone; the import link and the origin count only for
 * a new one. A failure is not caught here and reaches the caller of loadForm.
 */
export function getPreInfo({ formType, route, page: { auth_info } }: PublishStore) {
  const { ejid, position, uid2, fr, source: frm, importUrl } = route
  const member = { ...auth_info, client: 'app', rnVersion }
  if (formType === 'edit') return fetchUpdateInfo({ ...member, ejid })
  return fetchFormInfo({ ...member, position, uid2, fr, url: decoded(importUrl), frm })
}

/** Without an answer nobody is kept from the form: the server judges again when something is sent. */
export const getPreCheck = ({ formType, route, page: { auth_info } }: PublishStore): Promise<Partial<PreCheckReply>> =>
  (formType === 'edit'
    ? fetchPreUpdate({ ...auth_info, ejid: route.ejid, rnVersion })
    : fetchPrePublish({ ...auth_info, rnVersion })
  ).catch(error => {
    toast_error_handler(error)
    return {}
  })

export const getConstData = (store: PublishStore) =>
  fetchConstData(store.page.auth_info).then(constData => store.update({ constData }), toast_error_handler)

/** The industries by their codes. Without them no industry is asked for. */
export async function getMappingPfsFunction(store: PublishStore) {
  // A failed request and an answer without a list both end as an empty list here, through the
  // default.
  const { mapping_pfs = [] } = await getMappingPfs({ u: store.page.auth_info.u, level: 1 }).catch(() => ({
    mapping_pfs: undefined,
  }))
  if (mapping_pfs.length === 0) return
  // Parents and their subs land in one flat table, so a code of either level is found by a single
  // lookup. If a code comes twice, the later entry wins.
  const known = [NOT_LIMIT_INDUSTRY_ALL_CODE, ...mapping_pfs.flatMap(entry => [entry, ...(entry.sub ?? [])])]
  store.update({
    mappingPfsObj: Object.fromEntries(known.map(entry => [String(entry.code), entry])),
    isGetMappingFps: true,
  })
}

function handlePrecheckAndPreInfo(store: PublishStore, info: FormInfo, preCheck: Partial<PreCheckReply>) {
  const { formType, route, form } = store
  // The defaults are read from left to right: job must stand before has_golden_job, which falls
  // back on it.
  const { job = {}, status = 1, has_golden_job = job.has_golden_job } = info
  // A new position gets 1. An existing one gets 3 while its status is 1 or missing, and 2 with
  // another status.
  const buttonStatus = formType === 'publish' ? 1 : status === 1 ? 3 : 2
  store.update({
    buttonStatus,
    has_golden_job: Boolean(has_golden_job),
    is_hunter: Boolean(info.is_hunter),
    isAllowToModifyInfoFlag: Boolean(info.allow_modify_info),
    industry: job.industry ?? '',
    verifyStatus: info.verify_status ?? -1,
    isPublishedPosition: Boolean(info.is_published_position),
    metric_id: info.metric_id ?? '',
    ownCompany: { company: job.company ?? '', cid: job.cid ?? 0, is_public: job.is_public },
  })
  // The form counts salaries in thousands: 15000 from the server is 15 here.
  form.begin({ ...job, salary_min: formSalayData(job.salary_min), salary_max: formSalayData(job.salary_max) })
  setPreCheck(store, preCheck)

  const { sid, uid2, position } = route
  // Status is judged first, so an edited position with status 2 is logged as "reopen", not "save".
  const type = status !== 1 ? 'reopen' : formType === 'edit' ? 'save' : 'publish'
  const shown = { type, formType, sid, uid2, position, buttonStatus, status, has_golden_job }
  store.dot('publish_job', { operation: 'publish_job_show', ...shown })
}

async function offerHelp(store: PublishStore, { recommend_job, recommend_texts }: FormInfo) {
  // It is filled in by then.
  if (store.route.importUrl) return
  const isOffered = await offerDraft(store)
  // The draft goes first. The form may have been closed during the wait, hence the second look at
  // isClosed.
  if (!isOffered && !store.isClosed) fillRecommendModal(store, dealRecommendJobInfo(recommend_job), recommend_texts)
}

/** Fills the form with what the server knows, and answers once it can be drawn. */
export async function loadForm(store: PublishStore) {
  const [info, preCheck] = await Promise.all([getPreInfo(store), getPreCheck(store)])
  // Saved as it came, an empty form would take the place of the position.
  if (store.formType === 'edit' && !info.job) throw { msg: '职位没有加载出来，请重试' }
  // Nothing is written to the store before this notice is gone; if it is not visible, the wait
  // ends at once.
  await when(() => !store.limitFreeVisible)
  handlePrecheckAndPreInfo(store, info, preCheck)
  // This has to follow the store update, because an accepted draft is fitted to is_hunter and
  // has_golden_job. It is not awaited, so an open question does not hold up the drawing.
  void offerHelp(store, info)
  return true
}

/** What may come later. */
export function loadTables(store: PublishStore) {
  void getConstData(store)
  void isUserV41(store).then(isV41 => {
    if (isV41) void getMappingPfsFunction(store)
  })
}
