import type { ReactNode } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { ContentReviewNotice } from '@/page/profile/edit/form/ContentReviewNotice'
import { ResumeSenceGuideText } from '@/page/profile/edit/form/ResumeSenceGuideText'

interface Props {
  /** The guide asks for this row, and says why. */
  isAsked: boolean
  guide?: string
  /** Stands below the value while that is too little. */
  tip?: string
  children: ReactNode
}

const { Frame, Box } = makeParts(tokens => ({
  Frame: view({}, { asked: { paddingTop: 12, paddingHorizontal: 12, paddingBottom: 12 } }),
  Box: view(
    { backgroundColor: tokens['bg-card'] },
    { asked: { borderWidth: 1, borderRadius: 8, borderColor: tokens['common-blue'], overflow: 'hidden' } },
  ),
}))

/** Around the row that a guide points at. */
export const GuidedRow = ({ isAsked, guide, tip, children }: Props) => (
  <Frame asked={isAsked}>
    {isAsked && guide ? <ResumeSenceGuideText>{guide}</ResumeSenceGuideText> : null}
    <Box asked={isAsked}>
      {children}
      {tip ? <ContentReviewNotice text={tip} /> : null}
    </Box>
  </Frame>
)
