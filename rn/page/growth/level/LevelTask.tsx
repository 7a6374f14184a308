/*
 * Shows what a member can do to rise: tasks, upgrade packs, the date until which the level holds,
 * and a button for upgrading at once if the reply has an address for it. All of it comes from one
 * cached fetch, whose state also decides between the loader, the error with its retry and the
 * content.
 */
import { ScrollView } from 'react-native'
import { Button } from '@/components/button/Button'
import { BlockLoader } from '@/components/page/BlockLoader'
import { Page } from '@/components/page/Page'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { LevelTaskRow } from '@/page/growth/level/LevelTaskRow'
import { type LevelTaskItem, noLevelTasks, useLevelTasks } from '@/page/growth/level/levelTasks'

const { Card, Expiry, Heading, Bottom } = makeParts(tokens => ({
  Card: view({
    marginTop: 12,
    marginHorizontal: 12,
    paddingHorizontal: 12,
    borderRadius: 12,
    backgroundColor: tokens['bg-card'],
  }),
  Heading: text({ marginTop: 16, fontSize: 16, lineHeight: 22, fontWeight: '600', color: tokens['common-primary'] }),
  Expiry: text({
    marginTop: 12,
    marginHorizontal: 24,
    fontSize: 13,
    lineHeight: 18,
    color: tokens['common-secondary'],
  }),
  Bottom: view({ paddingTop: 10, paddingHorizontal: 16, paddingBottom: 33, backgroundColor: tokens['bg-card'] }),
}))

/**
 * Gives the notice for an empty list the full height of the page to stand in.
 */
const content = { flexGrow: 1, paddingBottom: 24 }

/** What raises the member's level. */
export default function LevelTask() {
  const page = usePageContext()
  const { data, ready, refresh } = useLevelTasks()
  const { tasks, level_expire_time, one_key_up_url, packList } = data
  const hasFailed = ready && data === noLevelTasks
  return (
    <Page
      pageTitle="等级任务"
      loaderStatus={hasFailed ? 'error' : ready ? 'success' : 'loading'}
      onErrorClick={refresh}
    >
      <ScrollView contentContainerStyle={content}>
        {level_expire_time ? <Expiry>{`等级有效期至 ${level_expire_time}`}</Expiry> : null}
        <Tasks title="做任务，得等级分" tasks={tasks} />
        <Tasks title="升级礼包" tasks={packList} />
        {tasks.length + packList.length === 0 ? (
          <BlockLoader status="empty" emptyText="任务都完成了，过些时候再来看看" />
        ) : null}
      </ScrollView>
      {one_key_up_url ? (
        <Bottom>
          <Button type="button_xl_block_gold_round" onClick={() => openSchemaThrottle(page, one_key_up_url)}>
            一键升级
          </Button>
        </Bottom>
      ) : null}
    </Page>
  )
}

/**
 * Draws no card at all for an empty list, so no heading stands alone. Titles are the keys and must
 * differ within one list. Of three tasks the one at index 2 is the last and goes without its line.
 */
const Tasks = ({ title, tasks }: { title: string; tasks: readonly LevelTaskItem[] }) =>
  tasks.length > 0 ? (
    <Card>
      <Heading accessibilityRole="header">{title}</Heading>
      {tasks.map((task, index) => (
        <LevelTaskRow key={task.title} task={task} isLast={index === tasks.length - 1} />
      ))}
    </Card>
  ) : null
