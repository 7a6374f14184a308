import { currentPage } from '@/core/page/currentPage'
import { getJson, saveJson } from '@/core/storage/hostStorage'
import type { WrittenTopic } from '@/page/content/topic/api/globalTopicApi'

const nameKey = () => `topic_create_username_${currentPage.auth_info.u ?? ''}`

/** Where members know one another by nicknames, a topic that was begun elsewhere has no place. */
const draftKey = (isAnonymous: boolean) =>
  `topic_create_edit_${isAnonymous ? 'nickname_' : ''}${currentPage.auth_info.u ?? ''}`

/** What the member wrote and did not send, with its name, and under which name they make topics in the open. */
export const TopicCreateStorage = {
  saveEditData: (draft: WrittenTopic, isAnonymous = false) => saveJson(draftKey(isAnonymous), draft),
  clearEditDataStorage: (isAnonymous = false) => saveJson(draftKey(isAnonymous), {}),
  saveUserNameType: (username_type?: number) => saveJson(nameKey(), { username_type }),

  async getData(isAnonymous = false): Promise<WrittenTopic> {
    const [draft, last] = await Promise.all([
      getJson<WrittenTopic>(draftKey(isAnonymous)),
      isAnonymous ? null : getJson<WrittenTopic>(nameKey()),
    ])
    return { ...last, ...draft }
  },
}
