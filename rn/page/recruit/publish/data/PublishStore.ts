import { makeObservable, observable, observableRef, runInAction } from 'mobx'
import { createContext, use } from 'react'
import { readRoute } from '@/core/config/routeFields'
import { type FieldErrors, Form, type FormOptions } from '@/core/form/Form'
import { goBack } from '@/core/navigation/goBack'
import type { AuthInfo } from '@/core/page/AuthInfo'
import type { PageContextValue } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { flag, text } from '@/core/record/values'
import { ping } from '@/core/tracking/ping'
import type { IndustryBranch } from '@/page/job/mappingPfs'
import type { NoticeOptions } from '@/page/recruit/limit/jobPostLimit'
import type { FormType } from '@/page/recruit/publish/data/formatDataForSave'
import type { ButtonStatus } from '@/page/recruit/publish/data/formFields'
import type { JobParams } from '@/page/recruit/publish/data/jobParams'
import type { ConstData, PreCheckReply, PublishReply } from '@/page/recruit/publish/data/publishApi'

const route = record({
  /** Of a position that is there. */
  ejid: text,
  position: text,
  uid2: text,
  fr: text,
  from: text,
  source: text,
  sid: text,
  publish_text: text,
  /** The pasted link to a position elsewhere, encoded. */
  importUrl: text,
  limitFreeVisible: flag,
})

/** A position that was published, and the offers that come with it. */
export interface PublishResult {
  ejid?: string
  free_job: boolean
  tryMemberSt?: number
}

/** What the form does with its values. */
type Deeds = Omit<FormOptions<JobParams, PublishReply>, 'initial'>

/** The form of a position: what is filled in, and what is known of the recruiter. Each row watches its own fields. */
export class PublishStore {
  readonly route: Partial<Shaped<typeof route>>
  readonly formType: FormType
  readonly form: Form<JobParams, PublishReply>
  /** What the form holds, field by field. It changes by `set`. */
  readonly params: JobParams = observable({}, undefined, { deep: false })
  readonly refused: FieldErrors<JobParams> = observable({}, undefined, { deep: false })
  isChanged = false
  isSending = false

  buttonStatus: ButtonStatus = 0
  has_golden_job = false
  /** The headhunter identity: only with it a position may be another company's. */
  is_hunter = false
  /** As the form came: that of whoever is no headhunter. */
  ownCompany: Pick<JobParams, 'company' | 'cid' | 'is_public'> = {}
  /** Whether a position that is online can be published anew. */
  isAllowToModifyInfoFlag = false
  constData: ConstData = {}
  /** The industries by their codes, once they are there. */
  mappingPfsObj: Readonly<Record<string, IndustryBranch>> = {}
  isGetMappingFps = false
  isHasMajor_new_lv2 = false
  /** That of the position that is edited. Without it none is asked for. */
  industry = ''
  isV41 = false
  limitFreeVisible: boolean

  preChecked = false
  /** Publishing was refused beforehand: nothing is offered to fill in. */
  preCheckError = false
  verify_has_confirm_dialog = false
  member_type = 0
  readonly memInfo: NonNullable<AuthInfo['mem_info']>
  /** What the dialogs around publishing tell; each is open while its record is there. */
  preCheckNotice: PreCheckReply | undefined = undefined
  jobPostLimitData: object | undefined = undefined
  jobPostLimitOptions: NoticeOptions = {}
  companyRecruitPaperData: { jump_url?: string } | undefined = undefined
  result: PublishResult | undefined = undefined

  /** The position is published: it is not published again. */
  saved = false
  /** The answer was lost. */
  mayBePublished = false
  isClosed = false
  /** A field has the keyboard. */
  isTyping = false
  verifyStatus = -1
  isSureAddJob = -1
  isPublishedPosition = false
  metric_id = ''

  constructor(
    readonly page: PageContextValue,
    deedsOf: (store: PublishStore) => Deeds,
  ) {
    this.route = readRoute(page.req, route)
    this.formType = this.route.ejid ? 'edit' : 'publish'
    this.limitFreeVisible = Boolean(this.route.limitFreeVisible)
    this.memInfo = page.auth_info.mem_info ?? { mem_id: 0, mem_st: 0 }
    makeObservable(this, {
      isChanged: observable,
      isSending: observable,
      buttonStatus: observable,
      has_golden_job: observable,
      is_hunter: observable,
      isAllowToModifyInfoFlag: observable,
      constData: observableRef,
      mappingPfsObj: observableRef,
      isGetMappingFps: observable,
      isHasMajor_new_lv2: observable,
      isV41: observable,
      limitFreeVisible: observable,
      preCheckNotice: observableRef,
      jobPostLimitData: observableRef,
      companyRecruitPaperData: observableRef,
      result: observableRef,
    })
    this.form = new Form<JobParams, PublishReply>({ initial: {}, ...deedsOf(this) }, page.react_id)
    this.form.subscribe(this.mirror)
    this.form.sending.subscribe(this.mirror)
  }

  private readonly mirror = () =>
    runInAction(() => {
      const { values, errors, isChanged } = this.form.getState()
      become(this.params, values)
      become(this.refused, errors)
      this.isChanged = isChanged
      this.isSending = this.form.sending.getState().isSending
    })

  get set() {
    return this.form.set
  }

  readonly update = (changes: Partial<PublishStore>) => runInAction(() => Object.assign(this, changes))

  /** One record of the form. */
  readonly dot = (event_name: string, fields: object = {}) => {
    const { fr = '', from = '', importUrl } = this.route
    const { verifyStatus, isSureAddJob, isPublishedPosition, metric_id } = this
    ping(event_name, {
      version: this.page.auth_info.version,
      fr,
      from,
      ...fields,
      verify_status: verifyStatus,
      rn_version: '',
      is_sure_add_job: isSureAddJob,
      isPublishedPosition,
      metric_id,
      publish_way: importUrl ? 'import_publish' : 'manually_publish',
    })
  }

  readonly closePage = () => {
    if (!this.isClosed) goBack(this.page.react_id)
  }
}

/** Tells only those who watch a field that has changed. */
function become<Fields extends object>(fields: Fields, next: Fields) {
  for (const name of Object.keys(fields)) if (!(name in next)) Reflect.deleteProperty(fields, name)
  Object.assign(fields, next)
}

const PublishContext = createContext<PublishStore | undefined>(undefined)
export const PublishProvider = PublishContext.Provider

export function usePublishStore() {
  const store = use(PublishContext)
  if (!store) throw new Error('This part belongs into the form of a position')
  return store
}
