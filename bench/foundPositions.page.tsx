/*
 * Chooses all of 200 found positions with one tap and counts the rows drawn, against the number of
 * rows in view before. Rows outside the view should cost nothing, which is why the bare value is
 * measured and not set to 200.
 */
import { countRenders } from '@test/countRenders'
import { hostRests } from '@test/hostRests'
import { openPage } from '@test/openPage'
import { tallScreen } from '@test/tallScreen'
import { fireEvent } from '@testing-library/react'
import { row } from './row'

const count = 200

const answer = (path: string, reply: unknown) => {
  if (!path.includes('jd_increase/list')) return reply
  const { jd_infos, ...fields } = reply as { jd_infos: object[] }
  // All are copies of the first position and differ in their id alone, so one checkbox name finds
  // every row in view.
  const found = Array.from({ length: count }, (_, at) => ({ ...jd_infos[0], id: at + 1 }))
  return { ...fields, jd_infos: found, total: count, remain: 0 }
}

row(
  `rows drawn when all ${count} found positions are chosen`,
  async () => {
    tallScreen()
    const page = await openPage('IntelligentPositionPage', { account: 'recruiter', answer })
    const all = await page.findByText('全选')
    await hostRests()
    const inView = page.getAllByRole('checkbox', { name: '前端工程师' }).length
    const drawn = await countRenders(async () => {
      fireEvent.click(all)
      await hostRests()
    })
    return { app: drawn.FoundRow ?? Infinity, bare: inView }
  },
  { times: 1 },
)
