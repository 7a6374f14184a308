/*
 * Checks the title above promoted jobs, the salary on a selectable row and the tap handling of a
 * description card. The first two need only a call or a plain render. The last opens a whole page,
 * because it counts the pages that the host holds.
 */
import { inPage } from '@test/inPage'
import { openPage } from '@test/openPage'
import { fireEvent, render, screen } from '@testing-library/react'
import { Map as ImmutableMap } from 'immutable'
import { expect, test, vi } from 'vitest'
import { JobDescriptionCard } from '@/page/job/row/JobDescriptionCard'
import { promotedJobsTitle } from '@/page/job/row/PromotedJobsHeader'
import { SelectableJobRow } from '@/page/job/row/SelectableJobRow'

// Fourteen characters stay whole; the fifteenth gives way to three dots.
test.each([
  ['盐粒音画', '盐粒音画的职位'],
  ['一二三四五六七八九十一二三四', '一二三四五六七八九十一二三四的职位'],
  ['一二三四五六七八九十一二三四五', '一二三四五六七八九十一二三四...的职位'],
])('the jobs of %s', (company, title) => {
  expect(promotedJobsTitle(company)).toBe(title)
})

// Twelve months are shown here, whereas getJobSalaryText adds them only above 12.
test.each([
  [12, '20k-35k·12薪'],
  [0, '20k-35k'],
])('a job that pays %i months is chosen', (salary_share, salary) => {
  const choose = vi.fn()
  render(<SelectableJobRow card={{ id: 7, salary_str: '20k-35k', salary_share }} onCheckedChange={choose} />, {
    wrapper: inPage(),
  })
  fireEvent.click(screen.getByText(salary))
  expect(choose).toHaveBeenCalledWith(true, 7)
})

test('a described job opens once for taps in haste, where the server says or as its caller does', async () => {
  const onClickCard = vi.fn()
  const target = 'vornkelto://rct?component=JobDetailMain&ejid=job-62001'
  const page = await openPage(
    <>
      <JobDescriptionCard data={{ position: '产品经理' }} onClickCard={onClickCard} />
      <JobDescriptionCard data={ImmutableMap({ position: '前端工程师', target })} onClickCard={onClickCard} />
      <JobDescriptionCard data={null} />
    </>,
  )
  // Each card is tapped twice. The one without a target calls onClickCard once; the other adds one
  // page to the first, hence 2.
  for (const name of [/产品经理/, /产品经理/, /前端工程师/, /前端工程师/]) fireEvent.click(page.getByText(name))
  await expect.poll(() => page.host.pages.pages).toHaveLength(2)
  expect(onClickCard).toHaveBeenCalledOnce()
})
