import { KeltoNative } from '@/core/host/KeltoNative'
import { tellOldHost } from '@/core/message/tellOldHost'
import { openSchema } from '@/core/navigation/openSchema'
import { appendParams } from '@/core/util/urls'

/** The host puts the two through, by a number of the network's. */
export const startCall = (react_id: string, reach_id?: string | number) =>
  KeltoNative.open_schema ? openSchema(react_id, appendParams('vornkelto://virtualphone', { reach_id })) : tellOldHost()
