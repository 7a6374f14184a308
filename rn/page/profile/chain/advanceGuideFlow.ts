import { hostDid } from '@/core/host/hostDid'
import { toJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'
import { showProgressWhenSlow } from '@/core/message/progress'
import { openRNPage } from '@/core/navigation/openSchema'
import type { PageContextValue } from '@/core/page/PageContext'
import { forRun } from '@/core/storage/runMemory'
import { readGuideStep } from '@/page/profile/chain/guideStep'
import { type GuidePage, getNextComponent } from '@/page/profile/chain/guideTypes'
import { hasLeft } from '@/page/profile/chain/hasLeft'
import { type GuideFlowContext, type TutorialAnswer, updateTutorialContext } from '@/page/profile/chain/tutorialApi'

interface Advance extends Omit<TutorialAnswer, 'variable'> {
  /** Closes the page. The next one goes on with the step of the host's flow, unless there is none. */
  onClosePage: (closing: { closeByDone: true; notFinishCurrentStep: boolean }) => void
  /** Runs before the next page opens. */
  beforeNext?: (guide_type: string) => void
  /** The only page that may follow. It leaves the asking one open beneath it. */
  only?: GuidePage
}

/** The pages that wait for the server's word: a second tap asks nothing. */
const asking = forRun(() => new Set<string>())

/**
 * Asks what follows, and goes there. Without an answer the page stays as it is, and the member can try again. Who has
 * left meanwhile is led nowhere.
 */
async function askNext({ react_id }: PageContextValue, answer: TutorialAnswer, go: (next: GuideFlowContext) => void) {
  if (asking().has(react_id) || hasLeft(react_id)) return
  asking().add(react_id)
  try {
    const { context = {} } = await showProgressWhenSlow(updateTutorialContext(answer))
    if (!hasLeft(react_id)) go(context)
  } catch {
    // It says nothing: the member sees that the page has stayed.
  } finally {
    asking().delete(react_id)
  }
}

/** Tells how a step of the guide ended, opens what the server names next, and closes the page. */
export function advanceGuideFlow(page: PageContextValue, { onClosePage, beforeNext, only, ...answer }: Advance) {
  const { variable, progress } = readGuideStep(page.req)
  return askNext(page, { ...answer, variable }, next => {
    const component = getNextComponent(next.guide_type)
    const isNext = component !== undefined && (!only || component === only)
    if (isNext) beforeNext?.(next.guide_type ?? '')
    // On a host that opens no pages the guide is over.
    const isOpened = isNext && hostDid(KeltoNative.open_rn_page, toJson(queryOf(component, next, progress)))
    if (!isOpened || !only) onClosePage({ closeByDone: true, notFinishCurrentStep: isOpened })
  })
}

/** The same for a step that was asked in the older way: what follows are always the studies. */
export function skipOlderStep(page: PageContextValue, { onClosePage, guide_type }: Omit<Advance, 'option'>) {
  return askNext(page, { guide_type, option: 'skip' }, next => {
    const { guide_type: from, title, sub_title: subTitle, uinfo, complete_progress, edu_exp_id: id } = next
    if (from) {
      const params = { title, subTitle, uinfo, complete_progress }
      openRNPage(page, 'EditEduExp', { from, params, guideflag: true, id })
    }
    onClosePage({ closeByDone: true, notFinishCurrentStep: Boolean(from) })
  })
}

/** What the next page is opened with. A guide that has come to its end stays there: only 1 is worked out anew. */
function queryOf(component: GuidePage, next: GuideFlowContext, progress: number) {
  const { guide_type, title, sub_title, uinfo, work_exp_id, edu_exp_id, check_chain = [], sub_pages = [] } = next
  return {
    component,
    from: guide_type,
    params: { title, subTitle: sub_title, uinfo, progress: progress === 1 ? undefined : progress },
    guideflag: true,
    id: component === 'GlobalWorkGuide' ? work_exp_id : edu_exp_id,
    check_chain: toJson(check_chain),
    sub_pages: toJson(sub_pages),
    variable: next.variable,
  }
}
