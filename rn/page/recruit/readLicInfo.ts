import { getLicInfo } from '@/page/recruit/getLicInfo'
import { readWorkbenchTeam } from '@/page/recruit/readWorkbenchTeam'

/** The recruiter's seat, as the host keeps it at this time. */
export const readLicInfo = async () => getLicInfo(await readWorkbenchTeam())
