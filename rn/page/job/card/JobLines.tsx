/*
 * Draws a job as plain text without any tap of its own: title and salary, then the facts of the
 * work, then those of the company if there are any.
 */
import { uniq } from 'es-toolkit'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import type { JobCardRecord } from '@/page/job/JobCardRecord'
import { getJobSalaryText } from '@/page/job/salaryTexts'

const { Lines, Head, Title, Salary, Facts } = makeParts(tokens => ({
  Lines: view({ gap: 4 }),
  Head: view({ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 }),
  Title: text({ flexShrink: 1, fontSize: 16, fontWeight: '600', lineHeight: 22, color: tokens['common-primary'] }),
  Salary: text({ fontSize: 15, fontWeight: '600', lineHeight: 22, color: tokens['common-blue'] }),
  Facts: text({ fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
}))

/**
 * Drops repeated and empty facts before joining, so "北京", undefined, "本科" gives "北京·本科", and
 * nothing but empty facts gives an empty string.
 */
const joined = (...facts: (string | undefined)[]) => uniq(facts).filter(Boolean).join('·')

/** A job in three lines, for cards that are about something else. */
export function JobLines({ job }: { job: JobCardRecord }) {
  // An empty result is falsy, which leaves out the third line together with its gap.
  const company = joined(job.company, job.company_stage, job.company_scale)
  return (
    <Lines>
      <Head>
        <Title numberOfLines={1}>{job.position}</Title>
        <Salary>{getJobSalaryText(job)}</Salary>
      </Head>
      <Facts numberOfLines={1}>{joined(job.city, job.worktime, job.degree)}</Facts>
      {company ? <Facts numberOfLines={1}>{company}</Facts> : null}
    </Lines>
  )
}
