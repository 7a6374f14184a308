/*
 * Asks for the member's onboarding status and opens at most one page from the answer. show comes
 * before both other flags, which lead to the same questions page with a different fr.
 */
import { openNodePage } from '@/core/navigation/openers/openNodePage'
import { openSchema } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import type { PageContextValue } from '@/core/page/PageContext'
import { getUserStatusAndAbTest } from '@/page/content/feed/home/homeRequests'

/** Leads a new member to the first questions, when the server says so. */
export async function onboardingRedirect(page: Pick<PageContextValue, 'react_id'>) {
  // A failed request counts as no answer and the feed stays in front. The caller does not await
  // this function, so a rejection would go unhandled.
  const { data } = await getUserStatusAndAbTest().catch(() => ({ data: undefined }))
  if (!data) return
  const { show, abTest, requirement_new_ab = 0, requirement_new_ab_2_to_7 = 0, requirement_old_ab } = data

  if (show) openSchema(page, screenRoute(firstScreen(requirement_new_ab, abTest), { abTest }))
  else if (requirement_new_ab_2_to_7 >= 1) openQuestions('intention_question')
  else if (requirement_old_ab === 1) openQuestions('intention_question_old')
}

const openQuestions = (fr: string) => openNodePage('uh_memlist', { fr }, { data: '' })

function firstScreen(requirement_new_ab: number, abTest?: number | string) {
  // Checked before abTest: with requirement_new_ab 1 and abTest '1' the questions win.
  if (requirement_new_ab >= 1) return 'NetworkIntentionQuestion'
  return abTest === '1' ? 'GrowthRegistryToAction' : 'GrowthRegistryToVipAction'
}
