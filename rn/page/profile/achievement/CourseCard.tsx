/*
 * Draws a course as a row with picture, title and its numbers of views and likes; a tap opens the
 * course's `target`. The row brings no padding of its own choice: the caller gives it, 16 in the
 * list page and 0 on the profile, where the module already sets the room.
 */
import { makeParts } from '@/components/parts/makeParts'
import { netImage, text } from '@/components/parts/Part'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import type { Course } from '@/page/person/data/useFetchCourses'
import { CourseItemStyles } from '@/styles/platform/CourseItemStyles'

const { CourseContainer, Detail, DetailNum, DetailView, DetailLike } = CourseItemStyles
const { Picture, Title } = makeParts(tokens => ({
  Picture: netImage({
    width: 108,
    height: 72,
    marginRight: 12,
    borderRadius: 8,
    backgroundColor: tokens['tag-gray-bg'],
  }),
  Title: text({ fontSize: 16, lineHeight: 22, fontWeight: '600', color: tokens['common-primary'] }),
}))

/** A course of the member, in its list and on the profile. */
export function CourseCard({ item, padding }: { item: Course; padding: number }) {
  const context = usePageContext()
  // A count that is missing or zero leaves its words out. The checks below end in null because a
  // bare 0 outside a text element is an error in React Native.
  const { title, img, target, view_cnt, like_cnt } = item
  return (
    <CourseContainer activeOpacity={0.6} style={{ padding }} onPress={() => openSchemaThrottle(context, target)}>
      <Picture source={{ uri: img }} />
      <Detail>
        <Title numberOfLines={2}>{title}</Title>
        <DetailNum>
          {view_cnt ? <DetailView>{`${view_cnt}人看过`}</DetailView> : null}
          {like_cnt ? <DetailLike>{`${like_cnt}人赞过`}</DetailLike> : null}
        </DetailNum>
      </Detail>
    </CourseContainer>
  )
}
