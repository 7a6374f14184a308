import { KTStorage } from '@/core/bridge/KTStorage'

const equityKey = 'creator_content_equity'
const tabKey = 'creator_content_last_tab'
const day = 86_400_000

/** What the host keeps of the page with the member's content. Everybody on this phone shares it. */
export const CreatorContentStorage = {
  saveLastEquityCloseTime: () => KTStorage.saveJson(equityKey, { lastTime: Date.now() }),

  async isLastEquityCloseUnder30day() {
    const { lastTime } = (await KTStorage.getJson<{ lastTime?: number }>(equityKey)) ?? {}
    return Boolean(lastTime) && (Date.now() - Number(lastTime)) / day < 30
  },

  saveLastTab: (lastTab: number) => KTStorage.saveJson(tabKey, { lastTab }),

  async getLastTab() {
    const { lastTab } = (await KTStorage.getJson<{ lastTab?: number }>(tabKey)) ?? {}
    return lastTab || 0
  },
}
