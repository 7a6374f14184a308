import { KeltoNative } from '@/core/host/KeltoNative'
import { openNodePage } from '@/core/navigation/openers/openNodePage'
import { tellOldHost } from '@/page/recruit/tellOldHost'

/** A web page that recruiters need to go on. */
export const openRecruiterPage: typeof openNodePage = (...page) =>
  KeltoNative.open_web ? openNodePage(...page) : tellOldHost()
