/*
 * Turns a project into the title, facts and description of an AchievementRow, with its period
 * written as one fact. For the owner a tap opens the editor with this project handed over.
 */
import { usePageContext } from '@/core/page/PageContext'
import type { Project } from '@/page/person/data/useFetchProjects'
import { getUIDInfoFromContext } from '@/page/person/data/viewedMember'
import { AchievementRow } from '@/page/profile/edit/achievement/AchievementRow'
import { openEditProjectAchieve } from '@/page/profile/edit/achievement/openAchievement'

interface Props {
  project: Project
  isMe?: boolean
  from: string
}

/**
 * '2024-03' becomes '2024.03'; a text without a dash, such as '至今', stays as it is.
 */
const dotted = (month = '') => month.replace('-', '.')

export function ProjectRow({ project, isMe, from }: Props) {
  const uid = getUIDInfoFromContext(usePageContext()).dstu
  const { project_name, project_role, start_date, end_date, description } = project
  // Filtered before the join, so a project without an end gives '2024.03' and not '2024.03 - '.
  // With neither date the result is '', which AchievementRow leaves out.
  const dates = [start_date, end_date].filter(Boolean).map(dotted).join(' - ')
  return (
    <AchievementRow
      title={project_name}
      lines={[project_role, dates]}
      description={description}
      onEdit={isMe ? () => openEditProjectAchieve({ uid, from, project }) : undefined}
    />
  )
}
