import { type Choice, chosenCodes } from '@/core/member/professionPath'
import { openRNPage } from '@/core/navigation/openSchema'
import { currentPage } from '@/core/page/currentPage'

/** Opens the choice of an industry. The page answers with the broadcast "profession/v2". */
export const openEditProfession = (profession?: Choice, params?: object) =>
  openRNPage(currentPage, 'ProfessionPickerPage', {
    ...params,
    select_professionid: chosenCodes(profession).join(',') || undefined,
  })
