import { AppConfig } from '@/core/config/AppConfig'
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { listOf, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { useCachedFetch } from '@/core/storage/useCachedFetch'

const task = record(
  {
    title: text,
    desc: text,
    button_text: text,
    tag: text,
    icon: text,
    /** What the row opens. */
    target: text,
  },
  'title',
)
export interface LevelTaskItem extends Shaped<typeof task> {}

const reply = record({ tasks: listOf(task), level_expire_time: text, one_key_up_url: text, packList: listOf(task) })

interface LevelTasks {
  tasks: LevelTaskItem[]
  /** Until when the level holds. */
  level_expire_time: string
  /** Where it is raised at once. */
  one_key_up_url: string
  packList: LevelTaskItem[]
}

/** Stands in until the first answer, and after a failure. */
export const noLevelTasks: LevelTasks = { tasks: [], level_expire_time: '', one_key_up_url: '', packList: [] }

const fetchLevelTasks = async (): Promise<LevelTasks> => ({
  ...noLevelTasks,
  ...(await kel_get('/n/platform/api/level/tasks', null, AppConfig.node).then(readAs(reply))),
})

export const useLevelTasks = () =>
  useCachedFetch('/user/level/tasks', fetchLevelTasks, noLevelTasks, { cacheLevel: 'page' })
