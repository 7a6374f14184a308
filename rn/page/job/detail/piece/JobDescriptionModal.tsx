/*
 * Shows a job's summary and its whole description in a popup without title or footer. The parent
 * owns `visible` and is told through the callback when the popup wants to close. The text can be
 * selected, and it scrolls once it outgrows the height allowed.
 */
import { useWindowDimensions } from 'react-native'
import { PopupModal } from '@/components/overlay/PopupModal'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, text, view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'
import { JobSummary } from '@/page/job/detail/piece/JobSummary'
import type { JobCardRecord } from '@/page/job/JobCardRecord'

interface Props {
  visible: boolean
  handleJobDetailModalChange: () => void
  jobDetail: JobCardRecord
}

/**
 * Exported for other sheets, so a change here reaches them too. `ContentWrap` fills its parent by
 * default; the popup below overrides that in its own style.
 */
export const JobDescriptionSheetStyles = makeParts(tokens => ({
  ContentWrap: scrollView({ flex: 1, paddingHorizontal: scaleSize(64) }),
  JobDetailWrap: view({ width: '100%', paddingVertical: scaleSize(48) }),
  DescriptionTitle: text({
    marginBottom: scaleSize(12),
    fontSize: scaleSize(28),
    fontWeight: '400',
    color: tokens['common-primary'],
  }),
}))

const { ContentWrap, JobDetailWrap, DescriptionTitle } = JobDescriptionSheetStyles
/**
 * Kept out of the exported set: this text has fixed sizes, where the shared parts use `scaleSize`.
 */
const { Description } = makeParts((tokens, isDark) => ({
  Description: text({ fontSize: 13, lineHeight: 22, color: isDark ? tokens['common-secondary'] : '#666666' }),
}))

/** All that is written of a job. */
export function JobDescriptionModal({ visible, handleJobDetailModalChange, jobDetail }: Props) {
  // Read by a hook, so the limit follows a turned screen. The content takes its natural height up
  // to 0.8 of the window: with 800 that is 640, and anything longer scrolls.
  const { height } = useWindowDimensions()
  return (
    <PopupModal visible={visible} showTitle={false} footer={null} onClose={handleJobDetailModalChange}>
      <ContentWrap style={{ flex: 0, flexBasis: 'auto', maxHeight: 0.8 * height }}>
        <JobDetailWrap>
          <JobSummary job={jobDetail} />
          <DescriptionTitle style={{ marginTop: 16 }}>职位描述：</DescriptionTitle>
          <Description selectable>{jobDetail.description ?? ''}</Description>
        </JobDetailWrap>
      </ContentWrap>
    </PopupModal>
  )
}
