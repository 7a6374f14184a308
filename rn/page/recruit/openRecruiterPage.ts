import { KeltoNative } from '@/core/host/KeltoNative'
import { tellOldHost } from '@/core/message/tellOldHost'
import { openNodePage } from '@/core/navigation/openers/openNodePage'

/** A web page that recruiters need to go on. */
export const openRecruiterPage: typeof openNodePage = (...page) =>
  KeltoNative.open_web ? openNodePage(...page) : tellOldHost()
