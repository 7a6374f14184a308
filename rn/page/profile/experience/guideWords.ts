/**
 * Finds the title and the button text for a type of guide. Jobs and studies share one table, and a
 * type without an entry there gets these words, so a lookup never comes back empty.
 */
const usual = { title: '这段经历还不完整，补齐后更容易被看到', button: '去完善' }

const words: Readonly<Record<string, { title: string; button: string }>> = {
  profile_work_exp_coverage_guide: { title: '补上之前的工作经历，让老同事找到你', button: '添加' },
  profile_recent_work_exp_complete_guide: { title: '最近换工作了吗？添加最新的一段', button: '添加' },
  profile_recent_work_exp_tag_guide: { title: '添加技能标签，让同行一眼认出你', button: '添加标签' },
  profile_recent_work_exp_desc_guide: { title: '写写这份工作做了什么，机会更容易找来', button: '去填写' },
  profile_edu_exp_time_guide: { title: '补充在校时间，找到同届校友', button: '去补充' },
}

/** What a guide says over the card that it is about. */
export const guideWords = (type: string) => words[type] ?? usual
