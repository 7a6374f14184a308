import { runInAction } from 'mobx'
import { err_to_msg } from '@/core/request/RequestError'

interface TabbedPage {
  refreshing: boolean
  refreshTips: string
  /** By the tab's place. One that succeeds clears `refreshing` by itself. */
  tabRefreshCallbacks: Record<number, (() => unknown) | undefined>
  activeTabIndex: number
}

const wait = (ms: number) => new Promise(resolve => setTimeout(resolve, ms))

/** Refreshes the tab in front, and says for a moment why that failed. */
export async function refreshActiveTab(page: TabbedPage) {
  if (page.refreshing) return
  const set = (state: Partial<TabbedPage>) => runInAction(() => Object.assign(page, state))
  const refresh = page.tabRefreshCallbacks[page.activeTabIndex]
  set({ refreshing: true })
  if (!refresh) {
    await wait(1000)
    return set({ refreshing: false, refreshTips: '' })
  }
  try {
    await refresh()
  } catch (error) {
    set({ refreshing: false, refreshTips: err_to_msg(error, '刷新失败') })
    await wait(1500)
    set({ refreshTips: '' })
  }
}
