/*
 * Keeps the posts of one profession together with its id, its name and the professions to choose
 * from. The parent class drives the paging and calls back into this one for the request of a page,
 * for what to keep of a first page and for the preparing of posts. The id and the query parameters
 * have to be set before a load starts, since they are read when a page is asked for.
 */
import { pick } from 'es-toolkit'
import { makeObservable, observable, observableRef, runInAction } from 'mobx'
import { readAs, record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { PublishTaskListStore } from '@/page/content/feed/list/queue/PublishTaskListStore'
import { asReadOnly } from '@/page/content/feed/pages/profession/asReadOnly'
import {
  getAllProfessionsApi,
  getProfessionFeedListApi,
  type Profession,
} from '@/page/content/feed/pages/profession/professionRequests'
import type { FeedEnvelope } from '@/page/record/feed/FeedEnvelope'
import type { FeedIntake } from '@/page/record/feed/FeedIntake'

const pinned = record({ top_content_id: text, top_content_type: text })

type Id = number | string

/** What people of one profession post. */
export class ProfessionFeedListStore extends PublishTaskListStore {
  allProfessions: readonly Profession[] = []
  curProfessionId: Id = ''
  /** As the server calls it. */
  curProfession: FeedEnvelope['current_profession'] = undefined
  override template_id: FeedEnvelope['template_id'] = 0
  listParams: { top_content_id?: string; top_content_type?: string } = {}
  protected override readonly mayHaveNone = true

  constructor() {
    super()
    makeObservable(this, { allProfessions: observableRef, curProfessionId: observable, curProfession: observableRef })
  }

  /** The same as `repeated`, as callers of this list know it. */
  get feedSet() {
    return this.repeated
  }

  /**
   * Loads nothing by itself. The next request uses the new id, while `curProfession` keeps the
   * earlier name until a first page that is no refresh arrives.
   */
  readonly setCurProfessionId = (id: Id) => runInAction(() => (this.curProfessionId = id))

  readonly initListReqParams = (query: Record<string, unknown> = {}) => {
    this.listParams = pick(readAs(pinned)(query), ['top_content_id', 'top_content_type'])
  }

  /** The first load or, as a switch, that of another profession. Answers nothing when it fails. */
  readonly initList = (id?: Id, isSwitch = false) => {
    // An empty id or 0 counts as none given, and the present one stays.
    if (id) this.setCurProfessionId(id)
    return isSwitch ? this.startOver() : this.loadFirst('')
  }

  readonly refreshData = (tellStart = false) => {
    // While a refresh is under way the professions are not asked for a second time.
    if (!this.refreshing) this.getAllProfessions()
    return this.refresh('', tellStart)
  }

  readonly getAllProfessions = async () => {
    // A failed request counts as an empty list, and an empty list never replaces the professions
    // already held.
    const { data = [] } = await getAllProfessionsApi().catch(() => ({ data: [] }))
    if (data.length > 0) runInAction(() => (this.allProfessions = data))
  }

  protected override askPage(page: number) {
    // The post to put first is named with every page, not with the first alone.
    return getProfessionFeedListApi({ page, profession_id: this.curProfessionId, ...this.listParams })
  }

  protected override onFirstPage({ current_profession }: FeedEnvelope, isRefresh: boolean) {
    if (!isRefresh) this.curProfession = current_profession
  }

  protected override prepareItems(envelope: FeedEnvelope, intake: FeedIntake) {
    // The fields are deleted from the prepared items in place, so no copy keeps them.
    return asReadOnly(super.prepareItems(envelope, intake))
  }
}
