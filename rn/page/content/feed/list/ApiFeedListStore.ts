/*
 * Asks a path that can be set at run time for the pages of a feed, and keeps remote variables
 * beside them. A request goes from `onRefreshData` through `ask`, where `request_extra` overrides
 * parameters of the same name, and its answer is read as a feed envelope. `api` starts empty, so
 * `setApi` has to come before the first request.
 */
import { makeObservable, observable, observableRef, runInAction } from 'mobx'
import { readAs } from '@/core/record/record'
import { kel_get } from '@/core/request/kel_get'
import { getVariables, type RemoteVariables, type VariableDefaults } from '@/core/variables/getVariables'
import { FeedListStore, type FeedPageParams } from '@/page/content/feed/list/FeedListStore'
import { askWithFeedNews } from '@/page/post/actions/askWithFeedNews'
import { feedEnvelope } from '@/page/record/feed/FeedEnvelope'

/** A feed that comes from one path, which its page sets. */
export class ApiFeedListStore extends FeedListStore {
  api = ''
  /** Remote variables that its page has asked for. */
  abData: Partial<RemoteVariables> = {}
  /**
   * Compared by identity alone: each call of `getAbData` puts a new object here.
   */
  private askedVariables = {}

  constructor() {
    super()
    makeObservable(this, { api: observable, abData: observableRef })
  }

  readonly setApi = (api: string) => runInAction(() => (this.api = api))

  /**
   * The first page starts from 0, later ones from the stored `before_id`. One given in `params`
   * wins.
   */
  override onRefreshData(params: FeedPageParams) {
    const before_id = Number(params.page) > 0 ? this.before_id : 0
    return this.ask({ before_id, ...params })
  }

  protected ask(params: object) {
    return askWithFeedNews(() => kel_get(this.api, { ...params, ...this.request_extra }).then(readAs(feedEnvelope)))
  }

  /** The names are those of either record. */
  async getAbData(names: VariableDefaults = {}, defaults: VariableDefaults = {}) {
    const asked = {}
    this.askedVariables = asked
    runInAction(() => (this.abData = {}))
    const variables = await getVariables({ ...names, ...defaults })
    // An answer overtaken by a newer call, or one that failed, is dropped.
    if (this.askedVariables === asked && !variables.isCatchError) runInAction(() => (this.abData = variables))
  }
}
