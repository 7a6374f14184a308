import { currentPage } from '@/core/page/currentPage'
import { compareVersion } from '@/core/version/compareVersion'

/** Whether this app has the newer lists of anonymous posts. */
export const isInAB = () => compareVersion(currentPage.auth_info.version, '5.3.40') >= 0
