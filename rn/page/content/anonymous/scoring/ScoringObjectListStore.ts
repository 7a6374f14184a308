/*
 * Holds the objects under one theme and loads them page by page. initList comes first: it sets the
 * theme and replaces the list with page 0, after which loadMore appends the pages that follow.
 * askForObjects applies to an answer on its way what members add, score or remove meanwhile, and
 * `listen` applies the same news to the list that is shown. `repeated` remembers the keys of
 * listed objects, so that overlapping pages bring none twice.
 */
import { makeObservable, observable, observableRef, runInAction } from 'mobx'
import { askWithNews } from '@/core/events/askWithNews'
import { ListRequests } from '@/core/list/ListRequests'
import { err_to_msg } from '@/core/request/RequestError'
import { isSameId } from '@/core/util/isSameId'
import { getObjectsApi } from '@/page/content/anonymous/scoring/scoringApi'
import { hearScoring } from '@/page/content/anonymous/scoring/scoringNews'
import { applyObjectScore, type ObjectScore } from '@/page/record/gossip/applyObjectScore'
import type { Gossip } from '@/page/record/gossip/Gossip'
import type { GossipId } from '@/page/record/gossip/GossipId'

type Status = 'fetching' | 'success' | 'empty' | 'error'
type Objects = readonly Gossip[]

/**
 * As a string, so that an id of 5 and one of '5' make the same key. gid steps in only where id is
 * missing.
 */
export const keyOf = ({ id, gid }: Gossip & { gid?: GossipId }) => String(id ?? gid)
/**
 * Without a result the same array comes back. As the list is watched by reference, setting it
 * again then draws nothing anew.
 */
const withScore = (objects: Objects, score: ObjectScore) => applyObjectScore(objects, score) ?? objects
const without = (objects: Objects, gone: GossipId) => objects.filter(({ id }) => !isSameId(id, gone))

/** A page. What members do meanwhile is newer than the answer. */
const askForObjects = (page: number, gid: GossipId) =>
  askWithNews(
    () => getObjectsApi({ page, gid }),
    news => {
      const change = (next: (objects: Objects) => Objects) =>
        news(({ data }) => {
          // The copy turns the readonly result into an array the answer may own; a missing list
          // counts as empty.
          data.scoring_objects = [...next(data.scoring_objects ?? [])]
        })
      return hearScoring({
        onAdded({ id, scoring_object: object }) {
          // A new object stands first, so only page 0 takes it in. In a later page it would turn
          // up in the middle of the list.
          if (!object || !isSameId(id, gid) || page > 0) return
          // The answer may hold the object already, so that copy is taken out before it is put in
          // front.
          change(objects => [object, ...without(objects, object.id ?? '')])
        },
        onScored: score => change(objects => withScore(objects, score)),
        onRemoved: id => change(objects => without(objects, id)),
      })
    },
  )

/** What stands under a theme, to be scored. */
export class ScoringObjectListStore {
  loaderStatus: Status = 'fetching'
  loaderErrorMsg = ''
  loadMoreStatus: Status = 'fetching'
  hasMore = false
  /** The member cannot see all of them. */
  withInvisibleObjects = false
  page = 0
  /** Of the theme. */
  gid: GossipId = ''
  /** 2: the member may add to the list. */
  publishType = 0
  list: Objects = []
  /** Of the objects that are listed. */
  repeated = new Set<string>()
  private readonly requests = new ListRequests()

  constructor() {
    makeObservable(this, {
      loaderStatus: observable,
      loaderErrorMsg: observable,
      loadMoreStatus: observable,
      hasMore: observable,
      withInvisibleObjects: observable,
      page: observable,
      gid: observable,
      publishType: observable,
      list: observableRef,
    })
  }

  private set(fields: Partial<ScoringObjectListStore>) {
    runInAction(() => Object.assign(this, fields))
  }

  /** The new objects of a page. */
  readonly handleFeedsData = (objects: Objects = []) =>
    objects.filter(object => {
      const key = keyOf(object)
      // Set.add returns the set, which is truthy, so the filter notes a new key and keeps its
      // object in one go. Keys 7, 8, 7 leave 7 and 8.
      return !this.repeated.has(key) && this.repeated.add(key)
    })

  readonly initList = async (gid: GossipId) => {
    // The old list stays in place while page 0 is on its way.
    this.set({ loaderStatus: 'fetching', loadMoreStatus: 'fetching', gid })
    // A later page would bring again what is still shown.
    this.requests.drop()
    this.repeated = new Set()
    try {
      return await this.requests.first(
        () => askForObjects(0, gid),
        ({ data }) => {
          const { scoring_objects: objects = [], has_more, publish_type = 0, with_invisible_objects } = data
          const hasMore = Boolean(has_more)
          // A page without objects is not the end while has_more is set: the status is 'success'
          // then, and loadMore can go on. When it is empty, the list is left untouched.
          const isEmpty = objects.length === 0 && !hasMore
          // insertObject may have noted a key while the request was out. If it stayed,
          // handleFeedsData would drop that object from the very page that replaces the list.
          this.repeated = new Set()
          this.set({
            page: 0,
            hasMore,
            publishType: publish_type,
            withInvisibleObjects: Boolean(with_invisible_objects),
            ...(!isEmpty && { list: this.handleFeedsData(objects) }),
            loaderStatus: isEmpty ? 'empty' : 'success',
            loadMoreStatus: hasMore ? 'success' : 'empty',
          })
        },
      )
    } catch (error) {
      // loadMoreStatus stays 'fetching' here, which keeps loadMore from running until initList has
      // succeeded.
      this.set({ loaderStatus: 'error', loaderErrorMsg: err_to_msg(error, '加载失败') })
    }
  }

  readonly loadMore = async () => {
    const { hasMore, loaderStatus, loadMoreStatus, page, gid } = this
    // Keeps two pages from being asked for at once. 'error' passes, so a failed page can be tried
    // again: page rises only on success, and the same number is asked for.
    if (!hasMore || loaderStatus === 'fetching' || loadMoreStatus === 'fetching') return
    this.set({ loadMoreStatus: 'fetching' })
    try {
      await this.requests.next(
        () => askForObjects(page + 1, gid),
        ({ data: { scoring_objects, has_more, with_invisible_objects } }) =>
          this.set({
            list: [...this.list, ...this.handleFeedsData(scoring_objects)],
            hasMore: Boolean(has_more),
            withInvisibleObjects: Boolean(with_invisible_objects),
            page: page + 1,
            loadMoreStatus: has_more ? 'success' : 'empty',
          }),
      )
    } catch (error) {
      this.set({ loaderErrorMsg: err_to_msg(error, '加载失败'), loadMoreStatus: 'error' })
    }
  }

  listen() {
    return hearScoring({
      onAdded: ({ id, scoring_object }) => {
        // News of other themes comes in as well, so the id has to be that of the theme shown here.
        if (scoring_object && isSameId(id, this.gid)) this.insertObject(scoring_object)
      },
      onScored: this.updateObject,
      // The key stays in `repeated`, so a later page that still holds the object does not bring it
      // back.
      onRemoved: id => this.set({ list: without(this.list, id) }),
    })
  }

  /** The object alone is a new record, so that its card alone is drawn again. */
  readonly updateObject = (score: ObjectScore) => this.set({ list: withScore(this.list, score) })

  /** The newest stands first. */
  readonly insertObject = (object: Gossip) => {
    // After a reload without rows those that were there stay.
    if (this.list.some(({ id }) => isSameId(id, object.id))) return
    const list = [...this.handleFeedsData([object]), ...this.list]
    // Only 'empty' turns into 'success'. While page 0 is being fetched or has failed, the status
    // is left as it is.
    this.set({ list, ...(this.loaderStatus === 'empty' && { loaderStatus: 'success' }) })
  }

  /** Whatever still comes is for nobody. */
  readonly close = () => this.requests.drop()
}
