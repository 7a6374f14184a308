import { getJson, saveJson } from '@/core/storage/hostStorage'

const draftKey = 'topic_create_edit'
const nameKey = 'topic_create_username'

interface Draft {
  topic_name?: string
  topic_desc?: string
}

/** What was written and not sent, and under which name its author writes. Both belong to the device. */
export const TopicCreateStorage = {
  saveEditData: (draft: Draft) => saveJson(draftKey, draft),
  clearEditDataStorage: () => saveJson(draftKey, {}),
  saveUserNameType: (username_type?: number) => saveJson(nameKey, { username_type }),

  async getData() {
    const [draft, name] = await Promise.all([getJson<Draft>(draftKey), getJson<{ username_type?: number }>(nameKey)])
    return { ...draft, ...name }
  },
}
