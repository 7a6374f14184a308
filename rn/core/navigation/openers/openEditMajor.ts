import { type Choice, chosenCodes } from '@/core/member/professionPath'
import { openRNPage } from '@/core/navigation/openSchema'
import { currentPage } from '@/core/page/currentPage'

/** Opens the choice of a career direction. The page answers with the broadcast "major/v2". */
export function openEditMajor(profession?: Choice, majors?: Choice, params?: object) {
  const [direction] = chosenCodes(majors)
  openRNPage(currentPage, 'MajorV2', {
    ...params,
    select_professionid: chosenCodes(profession).join(',') || undefined,
    select_majorid: direction,
  })
}
