import { fromJS } from 'immutable'
import { createReducer } from '@/core/store/createReducer'

type Setting = {
  /** Of the list. */
  status?: string
  /** As the server sent it, in maps and lists. */
  data?: unknown
}

/** The setting of the tab with the posts of those whom the member follows. */
export const cuedTabSetting = createReducer({ status: 'loading' } as Setting, {
  cued_tab_setting_changeListStatus: (setting, { payload }: { payload: string }) => setting.set('status', payload),
  cued_tab_setting_fetchData: (setting, { payload }: { payload: { data?: unknown } }) =>
    setting.set('data', fromJS(payload.data)),
  cuedTabSettingData: setting => setting.clear(),
})
