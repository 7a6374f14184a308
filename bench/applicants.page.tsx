import { countRenders } from '@test/countRenders'
import { hostRests } from '@test/hostRests'
import { openPage } from '@test/openPage'
import { fireEvent } from '@testing-library/react'
import { row } from './row'

const count = 2000

/** The server's applicants, over and over: only the first of each stays itself. */
const answer = (path: string, reply: unknown) => {
  if (!path.includes('workbench/applicants')) return reply
  const { data } = reply as { data: { list: { uid: number }[] } }
  const { list } = data
  const repeat = (_: unknown, index: number) =>
    list[index] ?? { ...structuredClone(list[index % list.length]), uid: 100_000 + index, id: 100_000 + index }
  return { ...Object(reply), data: { ...data, total: count, list: Array.from({ length: count }, repeat) } }
}

const cardsDrawn = (drawn: Record<string, number>) => ({ app: drawn.TalentCardFrame ?? 0, bare: count })

row(
  `applicants drawn when one has passed, of ${count}: who comes into view`,
  async () => {
    const page = await openPage('RecruiterIndex', { account: 'recruiter', answer })
    const [pass] = await page.findAllByText('通过初筛')
    await hostRests()
    const drawn = await countRenders(async () => {
      fireEvent.click(pass as HTMLElement)
      await page.findByText('待处理·34')
      await hostRests()
    })
    return cardsDrawn(drawn)
  },
  1,
)

row(
  `applicants drawn when a chat begins, of ${count}`,
  async () => {
    const page = await openPage('RecruiterIndex', { account: 'recruiter', answer })
    const [chat] = await page.findAllByText('立即沟通')
    await hostRests()
    const drawn = await countRenders(async () => {
      fireEvent.click(chat as HTMLElement)
      await hostRests()
    })
    return cardsDrawn(drawn)
  },
  1,
)
