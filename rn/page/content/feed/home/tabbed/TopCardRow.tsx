/*
 * Draws the row that mergedFeedsWithTopCard in TabbedPostStore puts first. Data with tasks becomes
 * a checklist, other data a career card, and incomplete data nothing. The checklist also reports
 * its showings to tasksCardShows, where the count outlives the component, and tells its parent
 * once the limit is reached. The career card keeps no count and only passes presses on.
 */
import { useEffect } from 'react'
import { AvatarStack } from '@/components/avatar/AvatarStack'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { TapBox } from '@/components/touch/TapBox'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import type { TopCard } from '@/page/content/feed/home/tabbed/TopCardStore'
import { countTasksCardShow } from '@/page/content/feed/home/tabbed/tasksCardShows'

interface Props {
  data: { topCardData?: TopCard }
  /**
   * Without it the career card has no arrow.
   */
  onCareerCardButtonPress?: () => void
  /** A new one loads the pictures of the people anew. */
  avatarRefreshKey?: number
  /** How often the page has come back to the front. */
  hostResumeCount?: number
  /** The tasks were seen as often as they may be. */
  onTasksCardExposureLimit?: () => void
}

/**
 * The second object of TaskText and Ring holds the styles added for a done task. The radius of
 * Ring is half its width, 9 of 18, which makes it a circle.
 */
const { Card, Words, Title, Note, Tasks, Task, TaskText, Ring } = makeParts(tokens => ({
  Card: part(TapBox, {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 12,
    marginTop: 12,
    marginBottom: 4,
    padding: 16,
    borderRadius: 8,
    backgroundColor: tokens['bg-card'],
  }),
  Words: view({ flex: 1, gap: 4 }),
  Title: text({ fontSize: 16, lineHeight: 22, fontWeight: '600', color: tokens['common-primary'] }),
  Note: text({ fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
  Tasks: view({ gap: 10, marginTop: 8 }),
  Task: view({ flexDirection: 'row', alignItems: 'center', gap: 8 }),
  TaskText: text(
    { flex: 1, fontSize: 14, lineHeight: 20, color: tokens['common-primary'] },
    { done: { color: tokens['common-tertiary'], textDecorationLine: 'line-through' } },
  ),
  Ring: view(
    {
      alignItems: 'center',
      justifyContent: 'center',
      width: 18,
      height: 18,
      borderWidth: 1.5,
      borderRadius: 9,
      borderColor: tokens['common-disabled'],
    },
    { done: { borderColor: tokens['common-blue'], backgroundColor: tokens['common-blue'] } },
  ),
}))

/** What stands above a friend feed: what is new in the member's career, or what to do for it. */
export function TopCardRow({ data: { topCardData }, ...handlers }: Props) {
  const { type, careerData, tasksData } = topCardData ?? {}
  // Tasks win whatever type says, even when career data came with them.
  if (tasksData) return <TasksCard tasks={tasksData} {...handlers} />
  return type && careerData ? <CareerCard career={careerData} {...handlers} /> : null
}

type CareerProps = Pick<Props, 'avatarRefreshKey' | 'onCareerCardButtonPress'> & {
  career: NonNullable<TopCard['careerData']>
}

function CareerCard({ career, avatarRefreshKey, onCareerCardButtonPress }: CareerProps) {
  const { tokens } = useTheme()
  const { title, text: note, avatars } = career
  // A changed avatarRefreshKey makes React mount AvatarStack anew, because another key means
  // another element. Of five avatars the first three are drawn.
  return (
    <Card onPress={onCareerCardButtonPress}>
      <Words>
        <Title numberOfLines={1}>{title}</Title>
        {note ? <Note numberOfLines={2}>{note}</Note> : null}
      </Words>
      <AvatarStack key={avatarRefreshKey} avatars={avatars?.slice(0, 3)} defaultAvatar="" />
      {onCareerCardButtonPress ? <IconPicture kind="right" size={12} color={tokens['common-tertiary']} /> : null}
    </Card>
  )
}

type TasksProps = Pick<Props, 'hostResumeCount' | 'onTasksCardExposureLimit'> & {
  tasks: NonNullable<TopCard['tasksData']>
}

function TasksCard({ tasks: { title, tasks = [] }, hostResumeCount, onTasksCardExposureLimit }: TasksProps) {
  const { tokens } = useTheme()
  // With nine shows stored, the first call while the page is in front makes it ten, and the
  // handler runs. Later calls add nothing until onVisitorCardPageDisappear has reset the mark, but
  // they still check the limit, so the handler must bear being called more than once.
  const count = useEffectEvent(async () => {
    if (await countTasksCardShow()) onTasksCardExposureLimit?.()
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: each return to the page shows the card once more
  useEffect(() => {
    // Called inside braces, as an effect may return only a cleanup function and count returns a
    // promise.
    count()
  }, [hostResumeCount])

  // Two done of three gives 2/3, and a missing list gives 0/0. The text of a task is also its
  // React key, so texts must differ within a card.
  const done = tasks.filter(task => task.done).length
  return (
    <Card>
      <Words>
        <Title numberOfLines={1}>{title}</Title>
        <Note>{`已完成 ${done}/${tasks.length}`}</Note>
        <Tasks>
          {tasks.map(task => (
            <Task key={task.text}>
              <Ring done={task.done}>
                {task.done ? <IconPicture kind="tick" size={10} color={tokens['common-text-white']} /> : null}
              </Ring>
              <TaskText done={task.done} numberOfLines={1}>
                {task.text}
              </TaskText>
            </Task>
          ))}
        </Tasks>
      </Words>
    </Card>
  )
}
