import { makeObservable, observable, observableRef, runInAction } from 'mobx'
import { readJson } from '@/core/host/Json'
import { appendParams } from '@/core/util/urls'
import { NotiSearchAction, tabsData } from '@/page/search/searchTabs'
import { raiseEvent } from '../events/raiseEvent'
import type { Emit } from './broadcast'
import type { OpenPage, PageStack } from './PageStack'
import { readTarget } from './readTarget'

/** The native application's own search pages. */
export class NativeSearch {
  private readonly searches = new Map<string, SearchTabs>()

  constructor(
    private readonly pages: PageStack,
    private readonly emit: Emit,
  ) {}

  /** What stands in such a page. */
  begin(page: OpenPage) {
    const search = new SearchTabs(page, this.pages, this.emit)
    this.searches.set(page.react_id, search)
    return search
  }

  /** What pages tell the host: one in a tab asks for another tab. */
  hear(name: string, payload: unknown) {
    if (name !== NotiSearchAction) return
    const { stype } = readJson<{ stype?: string }>(String(payload), {})
    this.searches.get(this.pages.front?.react_id ?? '')?.show(stype)
  }
}

/** A word over tabs. Each is a page of the app, which opens when its tab is first shown, and stays. */
export class SearchTabs {
  word: string
  /** The search type of the tab in front. */
  front = ''
  opened: readonly { stype: string; page: OpenPage }[] = []

  constructor(
    private readonly outer: OpenPage,
    private readonly pages: PageStack,
    private readonly emit: Emit,
  ) {
    this.word = String(outer.req.query?.keyword ?? '')
    makeObservable(this, { word: observable, front: observable, opened: observableRef })
  }

  readonly show = (stype: string = tabsData.pages[tabsData.default_index].stype) => {
    const tab = tabsData.pages.find(tab => tab.stype === stype)
    if (!tab || stype === this.front) return
    const page = this.opened.find(opened => opened.stype === stype)?.page ?? this.open(stype, tab.target)
    this.pages.turnTo(this.outer, page)
    runInAction(() => (this.front = stype))
  }

  /** The pages that are open have another word. */
  readonly search = (keyword: string) => {
    runInAction(() => (this.word = keyword))
    for (const { page } of this.opened) raiseEvent(this.emit, 'search_callback', { keyword, react_id: page.react_id })
  }

  private open(stype: string, target: string) {
    const destination = readTarget(appendParams(target, { search_keyword: this.word }))
    if (destination.kind !== 'page') throw new Error(`${target} is no page`)
    const page = this.pages.create(destination.opening)
    runInAction(() => (this.opened = [...this.opened, { stype, page }]))
    return page
  }
}
