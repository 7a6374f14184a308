/*
 * Holds the topics, banner, posts and categories of the tab, and fetches them. `getList` and
 * `refreshList` share `askAll`, which loads posts and topics together and goes back to all
 * industries; `changeCategory` replaces the posts alone. The first load reports through
 * `loaderStatus`, a change of category through `loadMoreStatus`, so the latter leaves the page's
 * content standing while it runs.
 */
import { makeObservable, observable, observableRef, runInAction } from 'mobx'
import { ListRequests } from '@/core/list/ListRequests'
import { err_to_msg } from '@/core/request/RequestError'
import { FeedListBase } from '@/page/content/feed/list/FeedListBase'
import {
  type BonusBanner,
  getAllCatesApi,
  getHotTopicsApi,
  getTabListApi,
  type HotCategory,
  type HotTopic,
} from '@/page/content/hot/hotApi'
import { askWithFeedNews } from '@/page/post/actions/askWithFeedNews'
import { updateFeedEnvelopHash } from '@/page/record/feed/FeedIntake'

/** Whether members may ask for the posts of one industry. */
export const ENABLE_HOT_LIST_CATEGORY_SWITCH: boolean = false

export const allIndustries: HotCategory = { id: '-1', name: '全部' }

/** The server may list a post twice, and means it. */
const askPosts = async (query?: Parameters<typeof getTabListApi>[0]) =>
  updateFeedEnvelopHash(await askWithFeedNews(async () => ({ feeds: await getTabListApi(query) }))).feeds

/** The hot topics, and below them the hot posts. */
export class HotMainListStore extends FeedListBase {
  topics: readonly HotTopic[] = []
  bonusBanner?: BonusBanner = undefined
  categorys: readonly HotCategory[] = []
  /** Whose posts the list has. */
  curCategory = allIndustries
  showCategoryDialog = false
  private readonly requests = new ListRequests()

  constructor() {
    super()
    // Followed by reference: a new array or object is noticed, a change inside the old one is not.
    makeObservable(this, {
      topics: observableRef,
      bonusBanner: observableRef,
      categorys: observableRef,
      curCategory: observableRef,
      showCategoryDialog: observable,
    })
  }

  /**
   * Most writes come after an await, where no action is running any more. One action for all the
   * fields also keeps observers from seeing half of them changed.
   */
  private readonly put = (fields: Partial<HotMainListStore>) => runInAction(() => Object.assign(this, fields))

  readonly getList = async () => {
    this.put({ loaderStatus: 'loading' })
    await this.askAll().catch(() => undefined)
  }

  /** The list stays as it is until the new one is here. Rejects when that fails. */
  readonly refreshList = async () => {
    await Promise.all([this.askAll(), ENABLE_HOT_LIST_CATEGORY_SWITCH && this.getAllCategory()])
  }

  readonly getAllCategory = async () => {
    const { list = [] } = await getAllCatesApi().catch(() => ({ list: [] }))
    // A failed or empty answer leaves the former categories, so `allIndustries` never stands there
    // alone.
    if (list.length > 0) this.put({ categorys: [allIndustries, ...list] })
  }

  readonly changeCategory = async (category: HotCategory) => {
    // A choice made while another one is loading is dropped, not queued.
    if (this.loadMoreStatus === 'loading') return
    this.put({ loadMoreStatus: 'loading' })
    const isAll = category.id === allIndustries.id
    // Id '-1' asks for tab '01'; id '7' asks for tab 'category' with category_id '7'.
    const query = isAll ? { tab_id: '01' } : { tab_id: 'category', category_id: category.id }
    try {
      // Posts and `curCategory` change in one step, so the mark fits the list. After a failure
      // both are still the old ones.
      await this.requests.next(
        () => askPosts(query),
        list => this.put({ list, loadMoreStatus: 'success', curCategory: category }),
      )
    } catch {
      this.put({ loadMoreStatus: 'error' })
    }
  }

  /**
   * A toggle for opening and closing alike: a second call on closing would open the dialog again.
   */
  readonly changeDialogStatus = () => this.put({ showCategoryDialog: !this.showCategoryDialog })

  private async askAll() {
    try {
      await this.requests.first(
        () => Promise.all([askPosts(), getHotTopicsApi()]),
        ([list, { topics = [], banner }]) =>
          this.put({
            ...{ list, topics, bonusBanner: banner, curCategory: allIndustries },
            ...{ loaderStatus: 'success', loadMoreStatus: 'success' },
          }),
      )
    } catch (error) {
      // A refresh may have taken the place of the first load.
      if (this.loaderStatus === 'loading')
        this.put({ loaderStatus: 'error', loaderErrorMsg: err_to_msg(error, '加载失败') })
      // `getList` swallows this, while `refreshList` hands it to its caller.
      throw error
    }
  }
}
