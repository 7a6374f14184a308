import { readHostJson } from '@/core/host/askHost'
import { KeltoNative } from '@/core/host/KeltoNative'

/** Whether the member looks at this page now. Older hosts cannot say, and then nothing opens by itself. */
export const isPageOnTop = async (react_id: string) =>
  (await readHostJson<[string], { result?: number }>({}, KeltoNative.isTopPage, react_id)).result === 1
