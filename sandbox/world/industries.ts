import type { Branch } from '@/core/member/Branch'

const branch = (code: string, name: string, below: string[] = []): Branch => ({
  code,
  name,
  sub: below.map((name, at) => ({ code: `${code}${String(at + 1).padStart(2, '0')}`, name })),
})

/** Industries. The codes of students and of the public service are known to the app. */
export const industries: Branch[] = [
  branch('01', 'IT互联网', ['企业服务', '工具软件', '游戏', '交通出行', '电子商务', '其他']),
  branch('02', '金融', ['金融科技', '银行', '保险', '证券']),
  branch('03', '消费品', ['餐饮连锁', '零售', '服装']),
  branch('04', '医疗健康', ['医疗器械', '制药', '医院']),
  branch('05', '物流', ['物流仓储', '快递']),
  branch('06', '教育', ['职业教育', '高校', '幼教']),
  branch('07', '专业服务', ['品牌咨询', '法律', '翻译']),
  branch('08', '半导体', ['芯片设计', '晶圆制造']),
  branch('09', '文化传媒'),
  branch('19', '学生', ['在校学生', '应届毕业生']),
  branch('20', '政府/事业单位', ['机关', '事业单位']),
]

/** Directions of work, some with finer ones. */
export const directions: Branch[] = [
  branch('101', '技术', ['后端开发', '前端开发', '算法', '运维', '嵌入式', '测试']),
  branch('102', '产品', ['产品经理', '数据产品', '用户研究']),
  branch('103', '设计', ['交互设计', '视觉设计', '原画']),
  branch('104', '运营', ['用户运营', '内容运营', '区域运营']),
  branch('105', '市场与销售', ['品牌策划', '大客户销售', '海外市场']),
  branch('106', '职能', ['人力资源', '法务', '财务', '采购']),
  branch('107', '门店管理'),
  branch('108', '翻译'),
]

/** What somebody studies. */
export const subjects: Branch[] = [
  branch('201', '计算机类', ['计算机科学与技术', '软件工程', '数据科学']),
  branch('202', '经济管理类', ['工商管理', '会计学', '金融学', '人力资源管理']),
  branch('203', '设计与艺术类', ['交互设计', '绘画']),
  branch('204', '语言与文学类', ['汉语言文学', '新闻学', '翻译']),
  branch('205', '工程类', ['电子信息工程', '物流工程', '食品科学']),
  branch('206', '法学类', ['法学']),
]

const levels = (path: Branch[]) => path.map(({ code, name }, at) => ({ code, name, level: at + 1 }))

/** The way to an entry of that name, as a member's record has a choice. */
export function pathTo(tree: Branch[], name: string) {
  for (const top of tree) {
    if (top.name === name) return [levels([top])]
    const below = top.sub?.find(entry => entry.name === name)
    if (below) return [levels([top, below])]
  }
  return []
}

/** The same by the codes of its levels. */
export function pathByCodes(tree: Branch[], [top, below]: readonly string[]) {
  const first = tree.find(({ code }) => code === top)
  const second = first?.sub?.find(({ code }) => code === below)
  return first ? [levels(second ? [first, second] : [first])] : []
}
