import { AppConfig } from '@/core/config/AppConfig'
import { KeltoNative } from '@/core/host/KeltoNative'
import { openExpFriendsTags, type SavedExperience } from '@/core/navigation/openers/openExpFriendsTags'
import { openSchema } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import type { AuthInfo } from '@/core/page/AuthInfo'
import { currentPage } from '@/core/page/currentPage'
import type { RouteRecord } from '@/core/page/RouteRecord'
import { appendParams } from '@/core/util/urls'

/**
 * Opens the people whom a member may know from an experience that was just edited. In a guide, where the host opens the
 * pages, it answers the route of the schoolmates instead. Rejects when there is nothing to open.
 */
export async function openEduRecommend(
  inGuideFlow: boolean,
  exp: SavedExperience | undefined,
  auth_info: Partial<AuthInfo>,
  req: Partial<RouteRecord>,
  forceNotSetCurrent = false,
): Promise<string | undefined> {
  if (!exp?.school) {
    await openExpFriendsTags(inGuideFlow, exp, auth_info, req)
    return
  }

  const isOnCard = Number(exp.cur) === 1 && !forceNotSetCurrent
  const route = isOnCard ? confirmIndustryFirst(exp) : schoolmates(exp)
  if (inGuideFlow) return route
  if (!KeltoNative.open_schema) throw new Error('No page of schoolmates')
  openSchema(currentPage, route)
}

const queryOf = ({ id, school, sid }: SavedExperience) => ({ exp_id: id, school, sid })

const schoolmates = (exp: SavedExperience) =>
  appendParams(`${AppConfig.node}network/contact/value_recommend_list`, { ...queryOf(exp), fr: 'edit_edu_exp' })

/** What the card shows has changed, and with it perhaps the industry. That page opens the schoolmates when it closes. */
const confirmIndustryFirst = (exp: SavedExperience) =>
  screenRoute('ProfileGuideProfession', {
    isOpenRecommendPage: 1,
    openRecommendPageType: 'edu',
    openRecommendPageParam: queryOf(exp),
  })
