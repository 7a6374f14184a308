import { useBroadcast } from '@/core/events/useBroadcast'
import { goBack } from '@/core/navigation/goBack'
import { usePageContext } from '@/core/page/PageContext'
import { isSameId } from '@/core/util/isSameId'
import { type Course, useFetchCourses } from '@/page/person/data/useFetchCourses'
import { courseDeleted } from '@/page/profile/achievement/achievementBroadcasts'

/** Keeps the page of all courses in step with the one that edits them. It closes with the last course. */
export function useCourseListSync() {
  const { react_id } = usePageContext()
  const { data, mutate } = useFetchCourses()
  useBroadcast(courseDeleted, async deleted => {
    const isDeleted = ({ course_id }: Course) => isSameId(course_id, deleted.course_id)
    if (!data?.data.some(isDeleted)) return
    // News may come twice, and the second finds nothing left.
    let wasThere = false
    const rest = await mutate(now => {
      wasThere = Boolean(now?.data.some(isDeleted))
      return now && { data: now.data.filter(course => !isDeleted(course)) }
    })
    if (wasThere && rest?.data.length === 0) goBack(react_id, 500, '没有课程了')
  })
}
