import { askHost, inTime } from '@/core/host/askHost'
import { KeltoNative } from '@/core/host/KeltoNative'
import { getLicInfo } from '@/page/recruit/getLicInfo'

/** The recruiter's seat, as the host keeps it at this time. */
export const readLicInfo = async () => getLicInfo(await inTime(askHost(KeltoNative.getCache, 'workbench_team_data')))
