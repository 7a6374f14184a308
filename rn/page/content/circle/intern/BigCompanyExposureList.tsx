/*
 * Shows one of three lists of posts, chosen by the route's `list_type`, and gives the button at
 * the foot its action. The store is made once from the route and the member, and loaded when the
 * page mounts. After that broadcasts keep it up to date: changes from the image preview go to the
 * store, and a fitting new post reloads the list. `ExposureListView` does the drawing.
 */
import { useEffect, useState } from 'react'
import { hearAll } from '@/core/events/broadcastOf'
import { readRecord } from '@/core/events/formatData'
import { openSchema } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { trackEvent } from '@/core/tracking/trackEvent'
import { useTapOnce } from '@/core/util/useTapOnce'
import { setBigCompanyExposureModalFlag } from '@/page/content/circle/combined/exposureVisit'
import { ExposureListView } from '@/page/content/circle/intern/ExposureListView'
import { InternExposureListStore } from '@/page/content/circle/intern/InternExposureListStore'
import { publishComboCompanyGossip } from '@/page/content/circle/publish/companyCirclePublish'
import { imagePreviewChanged } from '@/page/content/feed/list/imagePreviewChanged'
import { openEditor } from '@/page/content/openEditor'
import { publishSucceeded } from '@/page/content/publish/publishListeners'
import { newPosts } from '@/page/content/publish/queue/newPosts'
import { internCircle } from '@/page/record/circle/CircleEntrance'

const route = record({ list_type: text, page_title: text, bottom_button_text: text, target_circle_cid: text })

interface Props {
  /** In the place of what the button does by itself. */
  onBottomButtonPress?: () => void
}

/**
 * Goes out with the post as `link_card_src` and is looked for again when a post succeeds, so both
 * places must use the same word.
 */
const ofRecruiters = 'intern_recruit_post'

/** Companies look for interns among the interns. */
function writeToInterns(react_id: string) {
  trackEvent('company_circle.intern_list_button.click')
  const circle = { combo_circle_id: internCircle, combo_circle_type: 'intern' }
  const extra_infomation = { link_card_src: ofRecruiters, combo_id: internCircle, combo_circle_type: 'intern' }
  openEditor(() =>
    publishComboCompanyGossip(react_id, { ...circle, labels: '61881', title: '推送至实习圈', extra_infomation }),
  )
}

/** Interns show themselves to companies from their own circle. */
function goToInterns(react_id: string) {
  // The flag is set before the circle is opened, so that it is already there when the circle is
  // drawn.
  trackEvent('internship_circle.company_list_button.click')
  setBigCompanyExposureModalFlag()
  openSchema(react_id, 'vornkelto://home?hosttype=700')
}

/** Interns who want to come to a company, companies that look for interns, or the member's own posts among them. */
export default function BigCompanyExposureList({ onBottomButtonPress }: Props) {
  const { react_id, auth_info } = usePageContext()
  const opened = useRoute(route)
  const { list_type: listType = 'expose', target_circle_cid: targetCircleCid = '' } = opened
  // The initializer runs once, so a later change of the route or the member does not reach the
  // store's query.
  const [store] = useState(() => {
    const store = new InternExposureListStore()
    store.setQuery({ uid: String(auth_info.u ?? ''), listType, targetCircleCid })
    return store
  })

  useEffect(() => {
    store.initData()
    const isNew = newPosts()
    // Stays undefined until a post succeeds, and clearing it then does nothing. The last entry
    // given to `hearAll` drops a reload that is still waiting when the page goes away.
    let reload: ReturnType<typeof setTimeout>
    return hearAll(
      store.listen(),
      imagePreviewChanged.hear(store.actionToImgPreviewChange),
      publishSucceeded.hear(({ extra_infomation, publish_return_data: { gossip } = {} }) => {
        // Posts from elsewhere carry another source word or none. An event that brings the post
        // along must also pass `isNew`; one without it is enough to reload.
        if (readRecord(extra_infomation).link_card_src !== ofRecruiters || (gossip && !isNew(gossip))) return
        clearTimeout(reload)
        // Each further post starts the wait anew: two posts 400 ms apart lead to one reload, 1000
        // ms after the second.
        reload = setTimeout(store.refreshData, 1000)
      }),
      () => clearTimeout(reload),
    )
  }, [store])

  // A handler from the props replaces the actions below altogether, whatever the list.
  const pressButton = useTapOnce(() => {
    if (onBottomButtonPress) return onBottomButtonPress()
    if (listType === 'expose') writeToInterns(react_id)
    if (listType === 'recruit') goToInterns(react_id)
  })
  // Only 'expose' has a button text of its own; the other lists show a button when the route
  // brings a text. Empty texts from the route count as missing.
  return (
    <ExposureListView
      store={store}
      title={opened.page_title || '大厂曝光'}
      buttonText={opened.bottom_button_text || (listType === 'expose' ? '去实习圈招人' : undefined)}
      onPressButton={pressButton}
    />
  )
}
