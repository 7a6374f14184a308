/*
 * Chooses what stands below the list of other circles' posts: a loading line, an invitation to
 * publish, or nothing. The choice rests on the two load statuses alone. The invitation is a
 * component of its own, which records that it was shown and opens the editor for the circle handed
 * in.
 */
import { useEffect } from 'react'
import { FooterLoader } from '@/components/loader/FooterLoader'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { usePageContext } from '@/core/page/PageContext'
import { trackEvent } from '@/core/tracking/trackEvent'
import { useTapOnce } from '@/core/util/useTapOnce'
import { publishCompanyGossip } from '@/page/content/circle/publish/companyCirclePublish'
import { getRandomEles, publish_hints } from '@/page/content/circle/publish/publishHints'
import { useIfAllowed } from '@/page/content/publish/entrance/useIfAllowed'

interface Props {
  /** The circle of the member's own company. */
  currentWebcid: number | string
  /**
   * The state of the following pages, where "empty" says that no more will come; loaderStatus is
   * that of the first load.
   */
  loadMoreStatus: LoadStatus
  loaderStatus: LoadStatus
}

const { End, Words, Publish, PublishText } = makeParts(tokens => ({
  End: view({ alignItems: 'center', paddingVertical: 24 }),
  Words: text({ fontSize: 14, lineHeight: 22, color: tokens['common-secondary'] }),
  Publish: touchable({
    alignItems: 'center',
    justifyContent: 'center',
    height: 40,
    marginTop: 16,
    paddingHorizontal: 28,
    borderRadius: 20,
    backgroundColor: tokens['common-main'],
  }),
  PublishText: text({ fontSize: 15, fontWeight: '600', color: tokens['common-text-white'] }),
}))

/** Who has read all that is new elsewhere is asked for news of their own company. */
export function OtherHotCirclesFooter({ currentWebcid, loadMoreStatus, loaderStatus }: Props) {
  // Loading more goes first, whatever the first load says.
  if (loadMoreStatus === 'loading') return <FooterLoader status="loading" loadingText="加载中..." />
  // "empty" alone is not enough: while the first load still runs, the member has read nothing yet,
  // and the footer stays blank.
  return loaderStatus !== 'loading' && loadMoreStatus === 'empty' ? <Invitation circle={currentWebcid} /> : null
}

/**
 * Kept apart from the footer so that its effect, and with it the show event, runs only when the
 * invitation is really drawn.
 */
function Invitation({ circle }: { circle: number | string }) {
  const { react_id } = usePageContext()
  // Each drawing counts.
  useEffect(() => trackEvent('other_hot_circle_list_sub_show', { circle_id: circle }))
  // The hint is picked inside the callback, so each opening of the editor draws a new one, and
  // redrawing the footer draws none.
  const open = useIfAllowed()(() =>
    publishCompanyGossip(react_id, circle, {
      text_holder: getRandomEles(publish_hints),
      title: '发同事圈',
      category: 0,
    }),
  )
  const publish = useTapOnce(() => {
    // Recorded before open, so the event counts taps, including those after which useIfAllowed
    // does not go on to the editor.
    trackEvent('other_hot_circle_list_sub_click', { circle_id: circle })
    open()
  })
  return (
    <End>
      <Words>你已经翻遍别人家的新鲜事😁</Words>
      <Words>和大家分享一下你公司里的新鲜事吧！</Words>
      <Publish activeOpacity={0.8} onPress={publish}>
        <PublishText>发布新鲜事</PublishText>
      </Publish>
    </End>
  )
}
