/*
 * Shows a member's courses as a list, with a loader in its place while there is nothing to draw.
 * The fetched result drives three things: the rows, the status of the loader and the ping that
 * tells of the page being shown.
 */
import { useEffect } from 'react'
import { KTFlatList } from '@/components/list/KTFlatList'
import { BlockLoader } from '@/components/page/BlockLoader'
import { Page } from '@/components/page/Page'
import { usePageContext } from '@/core/page/PageContext'
import { contact_detail_new_ping } from '@/page/person/contact_detail_new_ping'
import { ContactDetailCache } from '@/page/person/data/ContactDetailCache'
import { type Course, useFetchCourses } from '@/page/person/data/useFetchCourses'
import { CourseCard } from '@/page/profile/achievement/CourseCard'
import { useCourseListSync } from '@/page/profile/achievement/useCourseListSync'
import { listStatus } from '@/page/profile/edit/achievement/listStatus'

/**
 * The index steps in when a course has no id. Such a key moves to another course when an entry
 * above it goes.
 */
const keyOf = ({ course_id }: Course, index: number) => String(course_id ?? `item_${index}`)
/**
 * Kept outside the component so that the list gets the same function on each render.
 */
const drawCourse = ({ item }: { item: Course }) => <CourseCard item={item} padding={16} />

function Courses() {
  const { req } = usePageContext()
  const asked = useFetchCourses()
  // The default serves the rows. `listStatus` gets the raw `asked.data?.data` instead, which is
  // still undefined before a reply and so differs from an empty list.
  const { data: courses = [] } = asked.data ?? {}
  useCourseListSync()
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each list
  useEffect(() => {
    // An empty list sends no ping; new data with at least one course sends one.
    if (courses.length > 0) contact_detail_new_ping({ event_name: 'profile_courses_list_page', ping_type: 'show', req })
  }, [asked.data])
  return (
    <Page pageTitle="学习成长">
      <KTFlatList
        data={courses}
        keyExtractor={keyOf}
        renderItem={drawCourse}
        ListEmptyComponent={
          <BlockLoader
            status={listStatus(asked.data?.data, asked.error)}
            emptyText="还没有课程"
            onErrorClick={() => asked.mutate()}
          />
        }
      />
    </Page>
  )
}

/** All courses of a member. */
export default function CourseListPage() {
  // `Courses` is a component of its own so that its hooks run below `ContactDetailCache`.
  return (
    <ContactDetailCache>
      <Courses />
    </ContactDetailCache>
  )
}
