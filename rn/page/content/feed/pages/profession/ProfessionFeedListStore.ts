import { pick } from 'es-toolkit'
import { makeObservable, observable, observableRef, runInAction } from 'mobx'
import { ChosenFeedStore } from '@/page/content/feed/pages/profession/ChosenFeedStore'
import {
  getAllProfessionsApi,
  getProfessionFeedListApi,
  type Profession,
} from '@/page/content/feed/pages/profession/professionRequests'
import type { FeedEnvelope } from '@/page/content/record/feed/FeedEnvelope'

type Id = number | string

/** What people of one profession post. */
export class ProfessionFeedListStore extends ChosenFeedStore {
  allProfessions: readonly Profession[] = []
  curProfessionId: Id = ''
  /** As the server calls it. */
  curProfession: FeedEnvelope['current_profession'] = undefined
  listParams: { top_content_id?: string; top_content_type?: string } = {}

  constructor() {
    super()
    makeObservable(this, { allProfessions: observableRef, curProfessionId: observable, curProfession: observableRef })
  }

  readonly setCurProfessionId = (id: Id) => runInAction(() => (this.curProfessionId = id))

  readonly initListReqParams = (query: Record<string, string> = {}) => {
    this.listParams = pick(query, ['top_content_id', 'top_content_type'])
  }

  override readonly initList = (id?: Id, isSwitch = false) => this.load(id, isSwitch)

  override readonly refreshData = (tellStart = false) => {
    if (!this.refreshing) this.getAllProfessions()
    return this.refresh('', tellStart)
  }

  readonly getAllProfessions = async () => {
    const { data = [] } = await getAllProfessionsApi().catch(() => ({ data: [] }))
    if (data.length > 0) runInAction(() => (this.allProfessions = data))
  }

  protected get current() {
    return this.curProfessionId
  }

  protected override askFor(id: Id | undefined, page: number) {
    return getProfessionFeedListApi({ page, profession_id: id || this.curProfessionId, ...this.listParams })
  }

  protected override takeChoice({ current_profession }: FeedEnvelope) {
    this.curProfession = current_profession
  }
}
