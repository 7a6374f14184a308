import { useBroadcast } from '@/core/events/useBroadcast'
import { goBack } from '@/core/navigation/goBack'
import { usePageContext } from '@/core/page/PageContext'
import { isSameId } from '@/core/util/isSameId'
import { courseDeleted } from '@/page/profile/achievement/achievementBroadcasts'
import { useFetchCourses } from '@/page/profile/data/useFetchCourses'

/** Keeps the page of all courses in step with the one that edits them. It closes with the last course. */
export function useCourseListSync() {
  const { react_id } = usePageContext()
  const { data, mutate } = useFetchCourses()
  useBroadcast(courseDeleted, deleted => {
    const { data: courses = [] } = data ?? {}
    const rest = courses.filter(({ course_id }) => !isSameId(course_id, deleted.course_id))
    if (rest.length === courses.length) return
    if (rest.length === 0) goBack(react_id, 500, '没有课程了')
    mutate({ ...data, data: rest })
  })
}
