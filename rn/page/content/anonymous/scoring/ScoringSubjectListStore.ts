import { makeObservable, observable, observableRef, runInAction } from 'mobx'
import { askWithNews } from '@/core/events/askWithNews'
import { mostPages } from '@/core/list/getFilledPage'
import { ListRequests } from '@/core/list/ListRequests'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { err_to_msg, type RequestError } from '@/core/request/RequestError'
import { isSameId } from '@/core/util/isSameId'
import { uniqueId } from '@/core/util/uniqueId'
import { getScoringSubjectListApi } from '@/page/content/anonymous/scoring/scoringApi'
import type { AddedObject } from '@/page/content/anonymous/scoring/scoringNews'
import { hearSubjects, withObject, withScore } from '@/page/content/anonymous/scoring/subjectChanges'
import { type PublishedFromPage, publishedFromPage } from '@/page/content/publish/queue/publishedFromPage'
import type { ObjectScore } from '@/page/record/gossip/applyObjectScore'
import type { Gossip } from '@/page/record/gossip/Gossip'

type Reply = Awaited<ReturnType<typeof getScoringSubjectListApi>>

/** A page. What members do meanwhile is newer than the answer. */
const askForSubjects = (page: number, webcid: string) =>
  askWithNews(
    () => getScoringSubjectListApi({ page, webcid }),
    news =>
      hearSubjects(change =>
        news(({ data }) => {
          data.scoring_subject_card_list = [...change(data.scoring_subject_card_list ?? [])]
        }),
      ),
  )

const blank = {
  pageStatus: 'loading' as LoadStatus,
  pageErrorMsg: '',
  pageErrorCode: 0,
  page: 0,
  remain: false,
  loaderStatus: 'loading' as LoadStatus,
  loaderErrorMsg: '',
  loadMoreStatus: 'loading' as LoadStatus,
  publishType: 0,
  list: [] as readonly Gossip[],
  webcid: '',
  isClosed: false,
}

const withKey = (post: Gossip): Gossip => ({ uuid: uniqueId(), ...post })

/** The themes under which a circle scores. */
export class ScoringSubjectListStore {
  pageStatus = blank.pageStatus
  pageErrorMsg = ''
  pageErrorCode = 0
  page = 0
  /** More pages follow. */
  remain = false
  loaderStatus = blank.loaderStatus
  loaderErrorMsg = ''
  loadMoreStatus = blank.loadMoreStatus
  /** 2: the member may add to the list. */
  publishType = 0
  list = blank.list
  webcid = ''
  /** The server speaks of the circle in the place of its themes: the member is not let in. */
  isClosed = false
  /** Of the subjects that are listed. */
  repeated = new Set<string>()
  private readonly requests = new ListRequests()

  constructor() {
    makeObservable(this, {
      pageStatus: observable,
      pageErrorMsg: observable,
      pageErrorCode: observable,
      page: observable,
      remain: observable,
      loaderStatus: observable,
      loaderErrorMsg: observable,
      loadMoreStatus: observable,
      publishType: observable,
      list: observableRef,
      webcid: observable,
      isClosed: observable,
    })
  }

  private set(fields: Partial<typeof blank>) {
    runInAction(() => Object.assign(this, fields))
  }

  readonly setWebcid = (webcid: string) => this.set({ webcid })

  /** Tells which replies speak of the circle. */
  readonly checkVerify = (reply: object) =>
    ['circle_judge', 'circle_status', 'tab_config'].some(name => Reflect.get(reply, name) !== undefined)

  /** Loads what the tab shows. */
  readonly initPage = async (webcid: string) => {
    if (webcid !== this.webcid) this.clear()
    this.setWebcid(webcid)
    const reply = await this.initList(webcid)
    if (reply) this.set({ isClosed: this.checkVerify(reply) })
    // Nobody scrolls to the end of a list without rows.
    for (let asked = 0; asked < mostPages && this.list.length === 0 && this.loadMoreStatus === 'success'; asked++)
      await this.loadMore()
    return reply
  }

  /** The circle was loaded anew while this tab was in front. Its reply has no themes. */
  seed(_reply: unknown, webcid: string) {
    this.initPage(webcid)
  }

  /** Another circle comes. */
  clear() {
    this.requests.drop()
    this.repeated = new Set()
    this.set(blank)
  }

  /** The new subjects of a page. */
  readonly handleFeedsData = (subjects: readonly Gossip[] = []) =>
    subjects.flatMap(subject => {
      const { id, egid, scoring_subject: block } = subject
      if (!id || !egid || this.repeated.has(String(id))) return []
      this.repeated.add(String(id))
      const scoring_subject = block && { ...block, scoring_objects: block.scoring_objects?.map(withKey) }
      return withKey({ ...subject, scoring_subject })
    })

  readonly initList = async (webcid: string) => {
    this.set({ loaderStatus: 'loading', loadMoreStatus: 'loading', pageStatus: 'loading' })
    // A later page would bring again what is still shown.
    this.requests.drop()
    this.repeated = new Set()
    try {
      return await this.requests.first(
        () => askForSubjects(0, webcid),
        reply => this.takeFirst(reply),
      )
    } catch (error) {
      const pageErrorCode = Number((error as RequestError).err_code) || 0
      this.set({ pageErrorCode, pageErrorMsg: err_to_msg(error, '加载失败'), pageStatus: 'error' })
    }
  }

  private takeFirst({ data }: Reply) {
    const { scoring_subject_card_list: subjects = [], has_more, publish_type = 0 } = data
    const remain = Boolean(has_more)
    // Those that were added meanwhile are in the reply, or come with the next refresh.
    this.repeated = new Set()
    this.set({
      page: 0,
      remain,
      publishType: publish_type,
      ...((subjects.length > 0 || remain) && { list: this.handleFeedsData(subjects) }),
      loaderStatus: 'success',
      loadMoreStatus: remain ? 'success' : 'empty',
      pageStatus: 'success',
    })
  }

  readonly loadMore = async () => {
    const { remain, loaderStatus, loadMoreStatus, page, webcid } = this
    if (!remain || loaderStatus === 'loading' || loadMoreStatus === 'loading') return
    this.set({ loadMoreStatus: 'loading' })
    try {
      await this.requests.next(
        () => askForSubjects(page + 1, webcid),
        ({ data: { scoring_subject_card_list, has_more } }) =>
          this.set({
            list: [...this.list, ...this.handleFeedsData(scoring_subject_card_list)],
            remain: Boolean(has_more),
            page: page + 1,
            loadMoreStatus: has_more ? 'success' : 'empty',
          }),
      )
    } catch (error) {
      this.set({ loaderErrorMsg: err_to_msg(error, '加载失败'), loadMoreStatus: 'error' })
    }
  }

  listen() {
    return hearSubjects(change => this.set({ list: change(this.list) }))
  }

  readonly updateScoringSubject = (added: AddedObject) => this.set({ list: withObject(this.list, added) })
  readonly updateScoringObject = (score: ObjectScore) => this.set({ list: withScore(this.list, score) })

  /** The member has written a theme: it stands first. */
  readonly insertScoringSubject = (subject: Gossip) => {
    // After a reload without rows those that were there stay.
    if (this.list.some(({ id }) => isSameId(id, subject.id))) return
    this.set({ list: [...this.handleFeedsData([subject]), ...this.list] })
  }

  readonly insertPublishedGossip = (event: PublishedFromPage, react_id: string) => {
    const post = publishedFromPage(event, react_id)?.gossip as Gossip | undefined
    if (post?.scoring_subject) this.insertScoringSubject(post)
  }
}
