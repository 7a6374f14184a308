/*
 * Shows one position in a sheet that is open as long as id is set. The id is copied into state,
 * and JobDetail loads the record for that copy through getJobDetail. RecordLoader gets the record
 * and, once it is there, draws the texts from it.
 */
import { useState } from 'react'
import { PopupModal } from '@/components/overlay/PopupModal'
import { RecordLoader } from '@/components/page/RecordLoader'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, text, view } from '@/components/parts/Part'
import { useRecord } from '@/core/list/useRecord'
import { formatSalary } from '@/page/job/salaryTexts'
import type { JdInfo } from '@/page/recruit/bulk/foundPositionsApi'

interface Props {
  /** Which one is looked at. */
  id?: number
  /**
   * Called with the shown id from JobDetail, so nothing is asked for before a first id has come.
   */
  getJobDetail: (id: number) => Promise<JdInfo>
  onClose: () => void
}

const { Box, Scroll, Title, Salary, Facts, Heading, Words } = makeParts(tokens => ({
  Box: view({ height: 440 }),
  Scroll: scrollView({ flex: 1 }),
  Title: text({ fontSize: 18, fontWeight: '600', lineHeight: 26, color: tokens['common-primary'] }),
  Salary: text({ marginTop: 4, fontSize: 16, fontWeight: '600', lineHeight: 24, color: tokens['common-blue'] }),
  Facts: text({ marginTop: 4, fontSize: 13, lineHeight: 20, color: tokens['common-secondary'] }),
  Heading: text({ marginTop: 20, fontSize: 15, fontWeight: '600', color: tokens['common-primary'] }),
  Words: text({ marginTop: 8, fontSize: 14, lineHeight: 22, color: tokens['common-primary'] }),
}))

/** What a found position says, before it is published. */
export function JobDetailModal({ id, getJobDetail, onClose }: Props) {
  // It stays while the sheet is on its way out.
  const [shown, setShown] = useState(id)
  // Setting state while rendering makes React render again at once, and the second condition ends
  // it there. When id goes from 7 to undefined, shown stays 7.
  if (id !== undefined && id !== shown) setShown(id)
  return (
    <PopupModal visible={id !== undefined} title="职位详情" footer={null} onClose={onClose}>
      <Box>{shown === undefined ? null : <JobDetail key={shown} fetcher={() => getJobDetail(shown)} />}</Box>
    </PopupModal>
  )
}

/**
 * The key on it is the id, so another position mounts it afresh instead of showing the record
 * before. In the facts, equal province and city are named once: 北京 and 北京 give 北京, 浙江 and 杭州 give
 * 浙江 杭州. Empty parts are dropped before joining, so no stray dot is left.
 */
function JobDetail({ fetcher }: { fetcher: () => Promise<JdInfo> }) {
  const jobDetail = useRecord({ fetcher })
  return (
    <RecordLoader record={jobDetail}>
      {({ position, company, salary_str, salary_share, province, city, degree_str, work_time_str, description }) => (
        <Scroll contentContainerStyle={{ padding: 16 }}>
          <Title>{position}</Title>
          <Salary>{formatSalary(salary_str, salary_share)}</Salary>
          <Facts>
            {[company, province === city ? city : [province, city].filter(Boolean).join(' '), work_time_str, degree_str]
              .filter(Boolean)
              .join(' · ')}
          </Facts>
          {description ? <Heading accessibilityRole="header">职位描述</Heading> : null}
          <Words>{description}</Words>
        </Scroll>
      )}
    </RecordLoader>
  )
}
