const july = 6

/** Stands for all who have finished earlier. */
const earlier = 1

export const graduateYearLabel = (year: number) => (year === earlier ? '往届' : `${year}届`)

/** The classes that look for a first job: a new one begins in July. */
export function getGraduateYearOptions(date = new Date()) {
  const year = date.getFullYear()
  const classes = date.getMonth() >= july ? [year, year + 1] : [year - 1, year, earlier]
  return classes.map(value => ({ value, label: graduateYearLabel(value) }))
}
