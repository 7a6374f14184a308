/*
 * Shows the position, the salary and a wrapping row of short facts about one job. The facts are
 * cleaned of blanks and repeats before they are drawn, so a sparse record just gives a shorter
 * row.
 */
import { uniq } from 'es-toolkit'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import type { JobCardRecord } from '@/page/job/JobCardRecord'
import { getJobSalaryText } from '@/page/job/salaryTexts'

const { Box, Title, Salary, Facts, Fact } = makeParts(tokens => ({
  Box: view({}),
  Title: text({ fontSize: 20, fontWeight: '600', lineHeight: 28, color: tokens['common-primary'] }),
  Salary: text({ marginTop: 4, fontSize: 16, fontWeight: '600', lineHeight: 24, color: tokens['common-blue'] }),
  Facts: view({ flexDirection: 'row', flexWrap: 'wrap', gap: 12, marginTop: 8 }),
  Fact: text({ maxWidth: '100%', fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
}))

/** A job at a glance. */
export function JobSummary({ job }: { job: JobCardRecord }) {
  const { position, province, city, work_time_str, worktime, degree_str, degree, company } = job
  // 上海 and 浦东 give 上海·浦东, while 上海 twice gives a single 上海.
  const place = uniq([province, city]).filter(Boolean).join('·')
  // The texts serve as React keys below, so uniq also keeps those keys distinct.
  const facts = uniq([place, work_time_str ?? worktime, degree_str ?? degree, company]).filter(Boolean)
  return (
    <Box>
      <Title accessibilityRole="header">{position}</Title>
      <Salary>{getJobSalaryText(job)}</Salary>
      <Facts>
        {facts.map(fact => (
          <Fact key={fact}>{fact}</Fact>
        ))}
      </Facts>
    </Box>
  )
}
