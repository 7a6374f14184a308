/** Who may publish so many positions a day, or so many at a time. Nobody else is limited. */
const daily = 1
const atOnce = 2
const most = 50

interface Selection {
  member_type: number
  select_num: number
  todayIssueJobNum: number
}

/** Why so many cannot be published, if so. */
export function exceededLimit({ member_type, select_num, todayIssueJobNum }: Selection) {
  if (member_type === daily && select_num + todayIssueJobNum > most) return '今日发布数量已超上限，请调整'
  if (member_type === atOnce && select_num > most) return '单次最多发布50个，请分批操作'
  return undefined
}
