import { makeObservable, observableRef, runInAction } from 'mobx'
import { broadcast, type Emit } from './broadcast'
import { describePage } from './describePage'
import type { Opening } from './readTarget'

/** An open page, with what the app has set on it since. */
export interface OpenPage extends Opening {
  react_id: string
  /** A light page has dark signs in its status bar. */
  light: boolean
  /** It begins at the top of the screen, not below the status bar. */
  underBar: boolean
  swipeBack: boolean
  /** It lies behind the keyboard, and does not get shorter. */
  keepsHeight?: boolean
}

/**
 * The open pages, the first at the bottom. The device tells each when it leaves or returns to the front. Where the home
 * is open, the first is the page of its tab in front.
 */
export class PageStack {
  pages: readonly OpenPage[] = []
  /** The pages of the home's other tabs, the one seen last at the beginning. */
  resting: readonly OpenPage[] = []
  /** The page that was closed last, while it moves out of sight. */
  leaving?: OpenPage
  /** The number of the page that was opened last. */
  lastId = 0
  /** The page in front within a page that the host draws, by the number of that. */
  private readonly inner = new Map<string, OpenPage>()

  constructor(
    private readonly emit: Emit,
    private readonly light: boolean,
  ) {
    makeObservable(this, { pages: observableRef, resting: observableRef, leaving: observableRef })
  }

  get front() {
    return this.pages.at(-1)
  }

  /** The pages of the home, that of the tab in front at the beginning. */
  get tabs() {
    return [...this.pages.filter(({ tab }) => tab), ...this.resting]
  }

  open(opening: Opening) {
    const page = this.create(opening)
    const { front } = this
    this.tell(front, 'onHostPause')
    this.tell(page, 'onHostResume')
    this.show([...this.pages, page])
    this.tellMove(front, page)
  }

  /** Closes the page in front, or the one named. The bottom page stays. */
  close(react_id = this.front?.react_id, animated?: boolean) {
    const bottom = this.pages[0]
    this.keep(page => page === bottom || page.react_id !== react_id, animated)
  }

  /** Closes one that another covers: then even the bottom page goes. */
  closeCovered(react_id: string) {
    const { front } = this
    this.keep(page => page === front || page.react_id !== react_id)
  }

  /**
   * Leads to a tab of the home, whatever is open. A page that the tab has already comes back, unless it is to begin anew.
   * Answers whether one did.
   */
  openTab(opening: Opening, anew = false) {
    const { front, tabs } = this
    const before = tabs.find(({ tab }) => tab === opening.tab)
    const page = before && !anew ? before : this.create(opening)
    if (page === front) return true

    this.tell(front, 'onHostPause')
    const resting = tabs.filter(tab => tab !== before)
    for (const open of [...this.pages, ...this.resting])
      if (open !== page && !resting.includes(open)) this.tell(open, 'onHostDestroy')
    this.tell(page, 'onHostResume')
    this.show([page], front?.tab || front?.animated === false ? undefined : front, resting)
    this.tellMove(front, page)
    return page === before
  }

  /** The leaving page is out of sight. */
  left() {
    this.show(this.pages)
  }

  change(
    react_id: string | undefined,
    changes: Partial<Pick<OpenPage, 'light' | 'underBar' | 'swipeBack' | 'keepsHeight'>>,
  ) {
    const changed = (page: OpenPage) => (page.react_id === react_id ? { ...page, ...changes } : page)
    this.show(this.pages.map(changed), this.leaving, this.resting.map(changed))
  }

  /** The whole app left the front, or came back to it. */
  setInFront(inFront: boolean) {
    this.tell(this.front, inFront ? 'onHostResume' : 'onHostPause', true)
  }

  private keep(stays: (page: OpenPage) => boolean, animated?: boolean) {
    const { front } = this
    const closed = this.pages.filter(page => !stays(page))
    if (!front || closed.length === 0) return

    const uncovers = closed.includes(front)
    if (uncovers) this.tell(front, 'onHostPause')
    for (const page of closed) this.tell(page, 'onHostDestroy')
    const moves = uncovers && (animated ?? front.animated ?? true)
    this.show(this.pages.filter(stays), moves ? front : undefined)
    if (!uncovers) return
    this.tell(this.front, 'onHostResume')
    this.tellMove(front, this.front)
  }

  /** One that stands nowhere yet. */
  create(opening: Opening): OpenPage {
    this.lastId += 1
    return { ...opening, react_id: String(this.lastId), light: this.light, underBar: false, swipeBack: true }
  }

  /** Another page comes to the front within one that the host draws. It leaves and returns with that. */
  turnTo(outer: OpenPage, page: OpenPage) {
    this.tell(this.inner.get(outer.react_id), 'onHostPause')
    this.inner.set(outer.react_id, page)
    this.tell(page, 'onHostResume')
  }

  private show(pages: readonly OpenPage[], leaving?: OpenPage, resting = this.resting) {
    runInAction(() => Object.assign(this, { pages, leaving, resting }))
  }

  /** Every page hears from where to where the member went. */
  private tellMove(from?: OpenPage, to?: OpenPage) {
    if (!from || !to) return
    const from_page = describePage(from)
    const data = { src_page: from_page.kt_page_name, from_page, to_page: describePage(to) }
    broadcast(this.emit, 'global_info_changed', data)
  }

  private tell(page: OpenPage | undefined, tag: string, background = false) {
    if (!page) return
    const data = JSON.stringify({ tag, react_id: page.react_id, background })
    this.emit('action.to.rn.lifecircle', { data: JSON.stringify({ action: 'broadcast_to_content', data }) })
    this.tell(this.inner.get(page.react_id), tag, background)
  }
}
