/*
 * Builds the tree of skill tags for a position in two sections: one chosen by job title or student
 * status, one of general abilities that stays the same. The sections point at module-level arrays,
 * so a caller that changes them changes later answers too.
 */
import type { SkillTagNode, SkillTagSection } from '@/page/person/tag/skillTags'

const head = 256
const preset = 512

/**
 * The mark 、 separates names, so no name may contain it.
 */
const tags = (names: string): SkillTagNode[] => names.split('、').map(name => ({ name }))
const below = (name: string, names: string, fields?: Partial<SkillTagNode>): SkillTagNode => ({
  name,
  sub: tags(names),
  ...fields,
})

const workContent: Record<string, SkillTagNode[]> = {
  technical: [
    below('编程语言', 'Java、Go、Python、TypeScript、Rust、C++', { tag_type: head }),
    below('数据库', 'MySQL、PostgreSQL、Redis、ClickHouse、图数据库', { max_children: 4 }),
    below('系统设计', '高并发、微服务、消息队列、容灾与多活'),
    { name: '代码评审', tag_type: preset },
    ...tags('性能优化、自动化测试、持续集成、技术文档'),
  ],
  usual: [
    below('行业', '企业服务、工具软件、餐饮连锁、医疗器械、游戏', { tag_type: head }),
    below('需求分析', '用户访谈、竞品分析、数据分析、需求文档、原型设计', { max_children: 4 }),
    below('项目管理', '进度管理、跨部门协作、流程优化、风险管理'),
    { name: '方案撰写', tag_type: preset },
    ...tags('内容策划、活动运营、客户谈判、供应商管理、SQL'),
  ],
}

const abilities: SkillTagNode[] = [
  below('沟通协作', '沟通协调、公开演讲、冲突处理、向上管理'),
  below('团队管理', '团队搭建、目标拆解、人才培养、绩效辅导'),
  below('个人特质', '学习能力强、抗压、注重细节、乐于分享'),
]

const studies = [below('专业能力', '文献检索、实验设计、统计分析、论文写作、Python')]

/** What can be chosen for a position. What belongs to the work itself has no name. */
export function skillTagsFor(position = '', isStudent = false): SkillTagSection[] {
  // One matching word anywhere is enough: 前端工程师 is technical, while 产品经理 or an empty position
  // falls to the usual list. For students the result is not used.
  const isTechnical = /工程师|开发|架构|程序|算法/.test(position)
  const work = workContent[isTechnical ? 'technical' : 'usual']
  return [
    { name: '', tags: isStudent ? studies : work },
    { name: '职场综合能力', tags: abilities },
  ]
}
