/*
 * Turns the courses of a reply into link rows with the searched words marked, and puts a separator
 * above each row but the first. Without a reply it draws nothing.
 */
import { Fragment, useMemo } from 'react'
import { SeparatorLine1 } from '@/components/list/SeparatorLine1'
import { LinkResultRow } from '@/page/search/list/LinkResultRow'
import { markPlain } from '@/page/search/request/markWords'
import type { Course } from '@/page/search/request/searchRecords'

interface Props {
  sourceData?: { courses?: readonly Course[]; highlight_words?: readonly string[] }
}

/** Courses that were found. */
export function CourseResultList({ sourceData }: Props) {
  const { courses, highlight_words: words } = sourceData ?? {}
  // A course may lack its id: the key then falls back to `md5hash`, and to the place in the list
  // after that.
  const rows = useMemo(
    () =>
      (courses ?? []).map(({ id, md5hash, data = {} }, index) => ({
        key: id ?? md5hash ?? index,
        title: markPlain(data.title, words),
        line: markPlain(data.subtitle, words),
        target: data.target,
      })),
    [courses, words],
  )
  return rows.map(({ key, ...course }, index) => (
    <Fragment key={key}>
      {index > 0 ? <SeparatorLine1 /> : null}
      <LinkResultRow {...course} />
    </Fragment>
  ))
}
