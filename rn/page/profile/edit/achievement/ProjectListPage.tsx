/*
 * Shows the projects of the member whose page this is, with adding and editing for that member
 * alone. The inner component fetches the projects, turns the result into a status and entries, and
 * hands both to AchievementList together with the way to draw a row.
 */
import { useCallback } from 'react'
import type { ListRenderItemInfo } from 'react-native'
import { usePageContext } from '@/core/page/PageContext'
import { ContactDetailCache } from '@/page/person/data/ContactDetailCache'
import { noProjects, type Project, useFetchProjects } from '@/page/person/data/useFetchProjects'
import { getUIDInfoFromContext } from '@/page/person/data/viewedMember'
import { AchievementList } from '@/page/profile/edit/achievement/AchievementList'
import { listStatus } from '@/page/profile/edit/achievement/listStatus'
import { openEditProjectAchieve } from '@/page/profile/edit/achievement/openAchievement'
import { ProjectRow } from '@/page/profile/edit/achievement/ProjectRow'
import { useProjectListSync } from '@/page/profile/edit/achievement/projectNews'

const from = 'profile_project_list'

function Projects() {
  const { dstu, self_uid } = getUIDInfoFromContext(usePageContext())
  const isMe = dstu === self_uid
  const { data, error, mutate } = useFetchProjects()
  // noProjects is taken as no list at all, while [] stays a list that is empty. The raw data still
  // goes to listStatus, so noProjects can be told from a fetch that has brought neither data nor
  // an error yet.
  const projects = data === noProjects ? undefined : data
  useProjectListSync()
  // Depends on isMe alone, since from is a constant of the module; the list keeps the same
  // function from render to render.
  const renderProject = useCallback(
    ({ item }: ListRenderItemInfo<Project>) => <ProjectRow project={item} isMe={isMe} from={from} />,
    [isMe],
  )
  return (
    <AchievementList
      title="项目成就"
      status={listStatus(projects, data ?? error)}
      entries={projects ?? []}
      renderItem={renderProject}
      onRetry={() => mutate()}
      onAdd={isMe ? () => openEditProjectAchieve({ uid: dstu, from }) : undefined}
    />
  )
}

/**
 * Only sets up the cache. Projects is a component of its own so that its hooks run below it.
 */
export default function ProjectListPage() {
  return (
    <ContactDetailCache>
      <Projects />
    </ContactDetailCache>
  )
}
