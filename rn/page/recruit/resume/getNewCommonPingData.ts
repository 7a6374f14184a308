import { RC_STATUS_DEFAULT } from '@/page/recruit/recruiterConstants'
import { TAB } from '@/page/recruit/talent/applicantTabs'
import type { TalentItem } from '@/page/recruit/talent/TalentItem'
import type { TalentListFacts } from '@/page/recruit/talent/TalentListContext'

/** What the workbench tells of somebody in one of its tabs. The rest of the facts is the same for all in the list. */
export const getNewCommonPingData = (
  { uid, rstatus, index }: TalentItem,
  { position, pingData, fr }: Pick<TalentListFacts, 'position' | 'pingData' | 'fr'>,
) => ({
  jid: position?.jid ?? 0,
  page_position: index,
  u2: uid,
  ...pingData,
  ...(fr === TAB.APPLY && { is_read: Number(rstatus !== RC_STATUS_DEFAULT) }),
})
