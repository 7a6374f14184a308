/** The columns, by the field of a row that fills them. */
export const DIFF_COLUMNS = [
  { title: '专属特权', key: 'privileges', bg_color: '#F7F8FC', data_index: 'name' },
  { title: '普通用户', key: 'normal', bg_color: '#EEEFF7', data_index: 'normal' },
  { title: '会员用户', key: 'member', bg_color: '#F7E3C6', color: '#573300', data_index: 'member' },
] as const

/**
 * One colour for each column, in the order of `DIFF_COLUMNS`, because the table picks them by
 * position. Rows alternate between `plain` and `striped`.
 */
const plain = ['#FFFFFF', '#FFFFFF', '#FCF6ED'] as const
const striped = ['#F7F8FC', '#F7F8FC', '#F7E3C6'] as const
/**
 * Text colours by column. The last one is among the golden tones of `tableLook`; a changed shade
 * would have to be added there to stay golden in the dark.
 */
const colors = ['#15161F', '#6E727A', '#AD6500'] as const

/** What members may do and others may not. */
export const DIFF_DETAILS = [
  { key: 'resume_diagnose', name: '简历诊断', normal: '', member: '每月享3次', bg_colors: plain, colors },
  { key: 'resume_top', name: '简历置顶', normal: '', member: '每月享3次', bg_colors: striped, colors },
  { key: 'dc', name: '沟通特权', normal: '', member: '每月享3次', bg_colors: plain, colors },
  { key: 'uh', name: '开放联系', normal: '', member: '免费赠送', bg_colors: striped, colors },
  { key: 'report', name: '数据报告', normal: '', member: '免费赠送', bg_colors: plain, colors },
  { key: 'addfr', name: '加好友额度', normal: '', member: '每日送10个', bg_colors: striped, colors },
] as const

/**
 * The table asks whether `highlight` is present, not what it holds: a value of 0 would stand out
 * just the same. Leave the field out for plain text.
 */
export const DIFF_FOOTER = [
  { text: '-开通会员每月至少可节省', key: 'prefix' },
  { text: ' 219', key: 'discount', highlight: 1 },
  { text: '元-', key: 'suffix' },
] as const
