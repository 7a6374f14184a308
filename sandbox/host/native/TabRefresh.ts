import { makeObservable, observableRef, runInAction } from 'mobx'
import { readJson, toJson } from '@/core/host/Json'
import { broadcast, type Emit } from './broadcast'
import { refreshTypeOf } from './homeTabs'
import type { PageStack } from './PageStack'

/** The host's sign that a tab of the home is loading anew. The host or the page begins it; the page says when it ends. */
export class TabRefresh {
  /** The number of the tab. */
  running?: number
  /** What the page says of it. */
  tips = ''
  private patience?: ReturnType<typeof setTimeout>

  constructor(
    private readonly pages: PageStack,
    private readonly emit: Emit,
  ) {
    makeObservable(this, { running: observableRef, tips: observableRef })
  }

  /** The member wants the page of the tab in front anew. */
  ask = () => {
    const { front } = this.pages
    if (!front?.tab) return
    const hosttype = refreshTypeOf(front.tab)
    this.start(hosttype)
    this.emit('refresh_page', { data: toJson({ hosttype, react_id: front.react_id }) })
    // The network page knows a second tap on its tab by another name.
    if (hosttype === 6) broadcast(this.emit, 'notify.rn.tab.refresh', { tag: 'contact_tab_refresh' })
  }

  /** What pages tell the host. */
  hear(name: string, payload: unknown) {
    const { hosttype, tips = '' } = typeof payload === 'string' ? readJson<Report>(payload, {}) : (payload as Report)
    if (name === 'page_refresh_start') this.start(Number(hosttype))
    if (name === 'page_refresh_complete') this.end(tips)
  }

  end = (tips = '') => {
    clearTimeout(this.patience)
    runInAction(() => Object.assign(this, { running: undefined, tips }))
  }

  private start(hosttype: number) {
    clearTimeout(this.patience)
    // Not every page answers.
    this.patience = setTimeout(this.end, 10_000)
    runInAction(() => Object.assign(this, { running: hosttype, tips: '' }))
  }
}

interface Report {
  hosttype?: number | string
  tips?: string
}
