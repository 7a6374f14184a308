import { toJson } from '@/core/host/Json'
import { saveJson } from '@/core/storage/hostStorage'
import { getAIPostConfig } from '@/page/content/circle/api/companyCircleApi'

type Id = number | string

const STORAGE_KEY_PREFIX = 'ai-post-config-'

/** What texts the assistant offers in a circle, kept where the host's editor finds it. */
export const AIPostConfigCache = {
  saveStorage(circle: Id, config: object) {
    saveJson(STORAGE_KEY_PREFIX + circle, config)
  },

  async refreshConfig(circle: Id) {
    // Without an answer the editor offers what it has.
    const reply = await getAIPostConfig(circle).catch(() => undefined)
    if (reply?.config) AIPostConfigCache.saveStorage(circle, reply.config)
  },

  generateCircleAIParams: (circle: Id, contentId?: Id) =>
    toJson({ ai_stored_key: STORAGE_KEY_PREFIX + circle, ai_content_id: contentId || 0 }),
}
