/*
 * Lists the tasks for a creator's growth, each with its progress and a button to its target, under
 * a running deadline if there is one. `askTasks` asks for the tasks of the business type and lets
 * through only an answer that has some. `useRecord` keeps the result, and `CenterBlock` draws the
 * card around it.
 */
import { Button } from '@/components/button/Button'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { useRecord } from '@/core/list/useRecord'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { getTasks } from '@/page/content/creator/api/creatorCenterApi'
import { CenterBlock } from '@/page/content/creator/center/CenterBlock'
import { creatorTasks } from '@/page/content/creator/center/centerRecords'
import { readAnswer } from '@/page/content/creator/readAnswer'
import { TaskDeadlineMarquee } from '@/page/content/creator/widget/TaskDeadlineMarquee'

const { Row, Words, Name, Progress, Clock } = makeParts(tokens => ({
  Row: view({ flexDirection: 'row', alignItems: 'center', minHeight: 52 }),
  Words: view({ flex: 1, marginRight: 12 }),
  Name: text({ fontSize: 15, lineHeight: 21, color: tokens['common-primary'] }),
  Progress: text({ fontSize: 12, lineHeight: 17, color: tokens['common-tertiary'] }),
  Clock: view({ marginTop: -4, marginBottom: 4 }),
}))

async function askTasks(type: number) {
  const { data } = await getTasks(type).then(readAnswer(creatorTasks))
  // Without tasks the whole answer counts as nothing, even if it has a deadline. Setting `list`
  // again after the spread tells the type checker that it is present, which lets the block map
  // over `data.list` without a test of its own.
  return data?.list?.length ? { ...data, list: data.list } : undefined
}

/** What brings a creator to the next level. */
export function TasksBlock({ businessType }: { businessType: number }) {
  const context = usePageContext()
  const tasks = useRecord({ fetcher: askTasks, filter: businessType })
  // Missing numbers read as 0 of 1, so such a task shows `0/1` and can still be pressed. At 3 of 3
  // the button is disabled and says 已完成. The comparison is `>=`, so a count that overshoots, such
  // as 5 of 3, is finished as well.
  return (
    <CenterBlock title="成长任务" record={tasks}>
      {data => (
        <>
          {data.deadline ? (
            <Clock>
              <TaskDeadlineMarquee tasks={data} />
            </Clock>
          ) : null}
          {data.list.map(({ id, name, done = 0, total = 1, target }) => (
            <Row key={id}>
              <Words>
                <Name numberOfLines={2}>{name}</Name>
                <Progress>{`${done}/${total}`}</Progress>
              </Words>
              <Button
                type="button_xs_exact_gray_round"
                disabled={done >= total}
                onClick={() => openSchemaThrottle(context, target)}
              >
                {done >= total ? '已完成' : '去完成'}
              </Button>
            </Row>
          ))}
        </>
      )}
    </CenterBlock>
  )
}
