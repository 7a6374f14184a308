/*
 * Opens the recruiter's start page with a list stretched to 2000 applicants and measures what a
 * small change costs. Each entry of `changes` becomes a row that opens a fresh page, lets it come
 * to rest, applies the change and counts the frames drawn. The last row looks at the requests
 * instead: `answer` notes the path of each one, and those that ask for the button status are
 * counted.
 */
import { countRenders } from '@test/countRenders'
import { hostRests } from '@test/hostRests'
import { type OpenedPage, openPage } from '@test/openPage'
import { fireEvent } from '@testing-library/react'
import { row } from './row'

const count = 2000

/** The server's applicants, over and over: only the first of each stays itself. */
const repeated = (reply: unknown) => {
  // With five applicants in the reply, index 5 becomes a copy of the first under uid and id
  // 100005. The clone keeps copies from sharing nested objects, and the new ids keep them apart
  // from the originals.
  const { data } = reply as { data: { list: { uid: number }[] } }
  const { list } = data
  const repeat = (_: unknown, index: number) =>
    list[index] ?? { ...structuredClone(list[index % list.length]), uid: 100_000 + index, id: 100_000 + index }
  return { ...Object(reply), data: { ...data, total: count, list: Array.from({ length: count }, repeat) } }
}

async function openApplicants() {
  const asked: string[] = []
  const answer = (path: string, reply: unknown) => {
    asked.push(path)
    return path.includes('workbench/applicants') ? repeated(reply) : reply
  }
  const page = await openPage('RecruiterIndex', { account: 'recruiter', answer })
  await page.findAllByText('通过初筛')
  // What the page still draws while it loads must be over before a count begins.
  await hostRests()
  return { page, asked }
}

const tapFirst = (text: string) => (page: OpenedPage) => fireEvent.click(page.getAllByText(text)[0] as HTMLElement)
/** As other pages, and the host's, tell it. */
const hear = (action: string, data: object) => (page: OpenedPage) =>
  page.host.raise('action.to.webview', { action, data })

const first = { uid: 1501, ejid: 'job-61014' }
/**
 * The event carries this as text inside its data, so it is serialised here.
 */
const vitualInfo = JSON.stringify({ call_state_new: 6 })

const changes: [what: string, change: (page: OpenedPage) => unknown][] = [
  ['one has passed: who comes into view', tapFirst('通过初筛')],
  ['a chat begins', tapFirst('立即沟通')],
  ['one can be phoned', hear('update_virtual_phone_call_button_status', { uid2: first.uid, vitualInfo })],
  ['one is put into a group', hear('broadcast_process_resume_detail', { ...first, group_name: '重点' })],
]

for (const [what, change] of changes) {
  row(
    `applicants drawn when ${what}, of ${count}`,
    async () => {
      const { page } = await openApplicants()
      const drawn = await countRenders(async () => {
        await change(page)
        await hostRests()
      })
      // No drawing at all becomes Infinity: a change that did not arrive, or a renamed component,
      // must not pass as a perfect result.
      return { app: drawn.TalentCardFrame ?? Infinity, bare: count }
    },
    1,
  )
}

row(
  `questions how ${count} applicants can be phoned`,
  async () => {
    const { asked } = await openApplicants()
    return { app: asked.filter(path => path.includes('btn_status')).length || Infinity, bare: count }
  },
  1,
)
