/** The members who like something, or think little of it, after one of them has tapped. */
export function mark(marks = new Set<number>(), member: number, isSet: boolean) {
  if (isSet) marks.add(member)
  else marks.delete(member)
  return marks
}
