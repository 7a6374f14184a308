import { hostAsked } from '@/core/host/hostAsked'
import { toJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'

/** The host's list of options, from the bottom of the page. `onChoose` gets the index of the chosen one. */
export const showActionSheet = (react_id: string, options: string[], onChoose: (index: number) => void) =>
  hostAsked(KeltoNative.show_option_list, react_id, '', toJson(options), false, false, -1, false, onChoose)
