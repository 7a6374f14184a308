import { useVisitorContext } from '@/page/profile/visit/VisitorContextProvider'
import { useVisitorListContext } from '@/page/profile/visit/VisitorListContext'
import { blurRule, experimentRule } from '@/page/profile/visit/visitorRules'

/** How the visitor is hidden from the viewer. For an observer. */
export function useVisitorRules() {
  const visitor = useVisitorContext()
  const { blocks, unlocks } = useVisitorListContext()
  const display = blocks.get_member_recommend
  const blur = blurRule(visitor.mycard, display)
  const { isBlur = false, switchTabIndex, cardIndex = 0 } = visitor
  const isAtBlurredPlace = blur.blurShow && switchTabIndex === 0 && blur.blur_index_arr.includes(cardIndex)
  return {
    ...blur,
    ...experimentRule(visitor, unlocks.experimentGroup),
    display,
    isBlurred: isBlur || isAtBlurredPlace,
  }
}

/** True while the card hides its visitor. For an observer. */
export function useVisitorBlurState() {
  const { isVisitorUnlockExperiment, isVisitorUnlockLocked, isBlurred } = useVisitorRules()
  return isVisitorUnlockExperiment ? isVisitorUnlockLocked : isBlurred
}
