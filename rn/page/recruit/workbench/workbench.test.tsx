import { hostRests } from '@test/hostRests'
import { openPage } from '@test/openPage'
import { startHost } from '@test/startHost'
import { tallScreen } from '@test/tallScreen'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { PASS_PRIMARY_FILTER } from '@/page/recruit/recruiterConstants'
import { processResume } from '@/page/recruit/resume/processResume'
import { resumeHandled } from '@/page/recruit/talent/resumeHandled'
import type { TalentItem } from '@/page/recruit/talent/TalentItem'
import { WorkbenchStore } from '@/page/recruit/workbench/WorkbenchStore'

const account = 'recruiter'

test('a recruiter begins a chat with an applicant once, and the button says so', async () => {
  const page = await openPage('RecruiterIndex', { account })
  await page.findByText('投递 35')
  const [first] = await page.findAllByText('立即沟通')
  fireEvent.click(first as HTMLElement)
  fireEvent.click(first as HTMLElement)
  await expect.poll(() => page.host.pages.front?.target).toMatch(/messagebox\?id=1501&mid=91501/)
  expect(page.host.pages.pages).toHaveLength(2)
  await expect.poll(() => first?.textContent).toBe('继续沟通')
})

test('a paid chat begins only after a yes', async () => {
  tallScreen()
  const page = await openPage('RecruiterIndex', { account })
  const buttons = await page.findAllByText('立即沟通')
  fireEvent.click(buttons[3] as HTMLElement)
  const yes = await page.findByText('确认使用')
  expect(page.host.pages.pages).toHaveLength(1)
  fireEvent.click(yes)
  await expect.poll(() => page.host.pages.front?.target).toMatch(/messagebox\?id=1506/)
})

async function openStore(options: object = {}) {
  const host = startHost({ account, ...options })
  const store = new WorkbenchStore()
  store.open()
  await vi.waitFor(() => expect(store.loaderStatus).toBe('success'))
  return { host, store }
}

test('however many applicants are passed, the others still come, and the count falls', async () => {
  const { store } = await openStore()
  const met = new Set<unknown>()
  while (store.dataList.length > 0) {
    const [talent] = store.dataList as [TalentItem]
    met.add(talent.uid)
    await processResume(talent, PASS_PRIMARY_FILTER)
    await vi.waitFor(() => expect(store.dataList[0]).not.toBe(talent))
    await vi.waitFor(() => expect(store.loadMoreStatus).not.toBe('loading'))
  }
  expect(met.size).toBe(35)
  expect([store.total, store.applyResumeTotal]).toEqual([0, 0])
})

test('an applicant stays when the server refuses the decision, and when it is about another application', async () => {
  const answer = (path: string, reply: unknown) =>
    path.includes('jobs_resume_process') ? { result: 'error', error_code: 1, error_msg: '请先完成认证' } : reply
  const { host, store } = await openStore({ answer })
  const [first] = store.dataList as [TalentItem]
  expect(await processResume(first, PASS_PRIMARY_FILTER)).toBe(false)
  await expect.poll(() => host.overlays.toast?.text).toBe('请先完成认证')
  resumeHandled.send({ uid: first.uid, ejid: 'job-1', ptype: 2 })
  await hostRests()
  expect(store.dataList[0]).toBe(first)
  expect(first.rstatus).toBe(0)
})

testDamagedReplies(answer => openPage('RecruiterIndex', { account, answer }))
