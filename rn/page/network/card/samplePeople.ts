/*
 * Provides made-up contacts, lights and tags for samples, built by spreading shared people and
 * overriding fields, so the later spread or field wins.
 */
import { faces, people } from '@/components/sample/people'
import type { ContactCardData } from '@/page/record/person/ContactCardData'

const work = { company: '云杉科技', position: '产品总监', profession: '互联网', major: '产品' }

/** People as the lists of the network get them. */
export const elite: ContactCardData = { ...people.elite, ...work, id: 1101, ktid: '1101', dist: 2, cmf: 12 }

/**
 * Long company and position texts put the cutting and wrapping of lines to the test.
 */
export const longOne: ContactCardData = {
  ...elite,
  ...people.longName,
  id: 1122,
  ktid: '1122',
  company: '云杉（上海）企业数字化服务有限公司',
  position: '大客户解决方案与生态合作事业部总经理',
  relations: '同事，校友，同乡',
}

export const lights = [
  { lightid: 1, lightspot: '最近在招产品经理' },
  { lightid: 2, lightspot: '毕业于同一所学校' },
]

/**
 * Covers a plain text, one with faces, a picture with its own size, and a tag that carries
 * tag_text instead of text.
 */
export const tags = [
  { text: '自动化测试' },
  { text: '12位同事在聊', avatars: faces.slice(0, 3), weight: 2 },
  { text: '认证讲师', url: '/api/pictures/headwear/1.svg', style: { width: 28, height: 28 } },
  { tag_text: '增长', tag_type: 'ai_tag', url: 'vornkelto://rct?component=NetworkTagDetail' },
]
