/*
 * Opens the medal wall with 2000 medals in one group and counts how many of their names are in the
 * document once the first one shows; more than 60 fail the row.
 */
import { openPage } from '@test/openPage'
import { row } from './row'

const count = 2000

const medals = Array.from({ length: count }, (_, id) => ({
  medal_id: id + 1,
  medal_name: `徽章${id}`,
  status: 2,
  new_status: 1,
}))

row(
  `medals mounted on the wall, of ${count}: those near the screen`,
  async () => {
    const wall = await openPage('MedalWallPage', {
      answer: (path, reply) =>
        path.includes('get_my_medals') ? { result: 'ok', medal_groups: [{ title: '全部', medals }] } : reply,
    })
    await wall.findByText('徽章0')
    return { app: wall.getAllByText(/^徽章\d/).length, bare: count }
  },
  60,
)
