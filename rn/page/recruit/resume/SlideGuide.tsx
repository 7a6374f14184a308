/*
 * Asks the server whether the swipe hint was seen before, shows it if not, and sets the flag as
 * soon as it appears. Until the answer is there, nothing is rendered.
 */
import { useEffect } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { useRecord } from '@/core/list/useRecord'
import { usePageContext } from '@/core/page/PageContext'
import { updateTimeFlags } from '@/page/job/updateTimeFlags'
import { AI_RESUME_LIST_SLIDE_GUIDE, getSlideGuideFlag } from '@/page/recruit/resume/aiTalentApi'

/**
 * The hint lies over the cards, so it lets touches through; otherwise a swipe that starts on it
 * would not reach the carousel.
 */
const { Place, Words } = makeParts(tokens => ({
  Place: view({
    position: 'absolute',
    bottom: 156,
    alignSelf: 'center',
    paddingHorizontal: 16,
    borderRadius: 16,
    backgroundColor: tokens['common-blue-bg'],
    pointerEvents: 'none',
  }),
  Words: text({ fontSize: 13, lineHeight: 32, color: tokens['common-blue'] }),
}))

/** Says once how to get from one résumé to the next. */
export function SlideGuide() {
  const page = usePageContext()
  const { data: answer } = useRecord({ fetcher: () => getSlideGuideFlag() })
  // An answer still on its way must not count as new, or members who know the hint would see it
  // flash up.
  const isNew = answer !== undefined && !answer.data
  useEffect(() => {
    if (isNew) updateTimeFlags(AI_RESUME_LIST_SLIDE_GUIDE, page)
  }, [isNew, page])
  return isNew ? (
    <Place>
      <Words>左右滑动，逐份查看简历</Words>
    </Place>
  ) : null
}
