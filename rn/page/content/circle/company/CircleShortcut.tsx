/*
 * Draws the publish shortcut for the shown circle and decides whether a tap opens the sheet of AI
 * texts or the editor. Both parts read the same `guidePublishIcon` from the store, and closing the
 * sheet passes its reason to `showGuidePublishIcon`, which replaces that object.
 */
import { runInAction } from 'mobx'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { useTapOnce } from '@/core/util/useTapOnce'
import { useCircle } from '@/page/content/circle/company/CircleContext'
import { openCircleEditor } from '@/page/content/circle/company/openCircleEditor'
import { AIPostConfigCache } from '@/page/content/circle/publish/AIPostConfigCache'
import { AiTextSheet, hasAiTexts } from '@/page/content/circle/publish/AiTextSheet'
import { PublishShortcut } from '@/page/content/circle/publish/PublishShortcut'

/** The way to write in the circle that is shown. */
export const CircleShortcut = observer(function CircleShortcut() {
  const circle = useCircle()
  const [isWriting, setWriting] = useState(false)
  const { guidePublishIcon, selectedWebcid, pageConfig, noAuth, getActiveTab } = circle
  const { configs, guide_type, burn_after_read } = guidePublishIcon
  const hasGuide = circle.isGuidePublishShow || circle.isCombinationGuidePublishShow
  const hasTexts = hasAiTexts(configs)

  const publish = useTapOnce((isGuide: number) => {
    // A tap outside the guide goes to the editor even when there are texts; parameters for them
    // then travel along as `circle_ai`.
    if (isGuide && guide_type === 'ai_text_guide' && hasTexts) return setWriting(true)
    const circle_ai = hasTexts ? AIPostConfigCache.generateCircleAIParams(selectedWebcid) : undefined
    openCircleEditor(circle, { circle_ai, burn_after_read })
  })
  // The store observes this field by reference, so changing `show_text` in place would redraw
  // nothing. `show_icon` is kept, and with it the guide itself.
  const endGuide = () => runInAction(() => (circle.guidePublishIcon = { ...circle.guidePublishIcon, show_text: 0 }))
  // Must stay below the hooks, which React needs in the same order at every render.
  if (!getActiveTab || noAuth) return null
  return (
    <>
      <PublishShortcut
        guide={hasGuide ? guidePublishIcon : undefined}
        webcid={selectedWebcid}
        isBurnAfterRead={Boolean(burn_after_read)}
        hasButton={pageConfig === 'second_page'}
        onPress={publish}
        onGuideFinished={endGuide}
      />
      <AiTextSheet
        key={selectedWebcid}
        configs={configs}
        webcid={selectedWebcid}
        visible={isWriting}
        onClose={reason => {
          setWriting(false)
          circle.showGuidePublishIcon(reason)
        }}
      />
    </>
  )
})
