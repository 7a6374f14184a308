/*
 * Wraps useForm for the editors and turns a falsy answer of save into a thrown error.
 */
import { useForm } from '@/core/form/useForm'

interface Options<Entry> {
  initial: Entry
  check: (entry: Entry) => boolean
  /** Has told the member already why nothing was saved. */
  save: (entry: Entry) => Promise<boolean> | unknown
}

export const useAchievementForm = <Entry extends object>({ initial, check, save }: Options<Entry>) =>
  useForm({
    initial,
    check,
    save: async entry => {
      // This covers the undefined that saveProject gives without an event name.
      if (!(await save(entry))) throw new Error('Nothing was saved')
    },
    onRefused: () => undefined,
  })
