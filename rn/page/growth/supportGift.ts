import type { AuthInfo } from '@/core/page/AuthInfo'
import { compareVersion } from '@/core/version/compareVersion'

/** Whether this app can give gifts for what somebody wrote. */
export const supportGift = ({ version }: Pick<AuthInfo, 'version'>) => compareVersion(version, '6.6.6') >= 0
