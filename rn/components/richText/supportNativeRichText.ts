import { isIOS } from '@/core/device/isIOS'
import { hostView } from '@/core/host/hostView'
import { currentPage } from '@/core/page/currentPage'
import { gte } from '@/core/version/gte'

/** Whether the host draws marked texts. Android's view is of use from this version on. */
export const supportNativeRichText = () =>
  (isIOS() || gte(currentPage.auth_info.version, '5.1.88') === 1) && hostView('KTRNRichTextView') !== null
