/*
 * Picks up the exposure flow when the circle resumes or a post has been published. On resume it
 * takes the marks left in exposureVisit and opens the popup or overlay that follows; after a
 * publication it asks whether to offer exposure for that post. Both paths share one reload of the
 * list and end with the same effect.
 */
import { useEffect } from 'react'
import { addLifeCycleListener } from '@/core/events/addLifeCycleListener'
import { hearAll } from '@/core/events/broadcastOf'
import { usePageContext } from '@/core/page/PageContext'
import type { CombinationMainListStore } from '@/page/content/circle/combined/CombinationMainListStore'
import { companiesChosen, educationChanged } from '@/page/content/circle/combined/exposureVisit'
import type { CompanyCircleRootStore } from '@/page/content/circle/company/CompanyCircleRootStore'
import { hasBigCompanyExposureTag } from '@/page/content/gossip/intern/bigCompanyEntry'
import { publishSucceeded } from '@/page/content/publish/publishListeners'
import { newPosts } from '@/page/content/publish/queue/newPosts'
import type { Gossip } from '@/page/record/gossip/Gossip'

const isExposed = (post: Gossip) => post.is_my_gossip && hasBigCompanyExposureTag(post)

/** Goes on where the member has left for the editor, for their school or for the choice of companies. */
export function useExposureReturn(store: CombinationMainListStore, rootStore: CompanyCircleRootStore) {
  const { react_id, auth_info } = usePageContext()
  const uid = auth_info.u
  useEffect(() => {
    // Loads from page 0 with the parameters of the moment. A failure is swallowed, so callers go
    // on with the list as it stands.
    const reload = (...guide: [{ gossip: Gossip }?]) =>
      store.refreshList({ ...rootStore.listParams, page: 0 }, ...guide).catch(() => undefined)
    // Made once per run of the effect, so that a second announcement of the same post is
    // recognised and dropped below.
    const isNew = newPosts()
    const lifeCycle = addLifeCycleListener({
      react_id,
      async onHostResume() {
        // Taking a mark also clears it, so a later resume does not repeat the step.
        if (educationChanged.take()) store.checkBigCompanyExposureEduCertifiedModal(true, uid)
        if (!companiesChosen.take()) return
        await reload()
        if (store.list.some(isExposed)) store.setShowBigCompanyExposureGuideOverlay(true)
      },
    })
    return hearAll(
      lifeCycle.remove,
      publishSucceeded.hear(async event => {
        // publishedHere runs for every event, even when the guard below then stops: for a post of
        // another page, another open list or a repeat.
        const { gossip } = store.publishedHere(event, react_id) ?? {}
        if (!gossip || rootStore.activeStore !== store || !isNew(gossip)) return
        // With the first post the circle opens.
        if (store.comboCircleInfo?.need_guide || store.comboCircleInfo?.need_produce) await reload({ gossip })
        // Comes after the awaited reload, so with a first post the circle is opened before the
        // offer is asked for.
        store.checkBigCompanyExposureModal(true, uid, 'publish', gossip.id)
      }),
    )
  }, [store, rootStore, react_id, uid])
}
