/*
 * Numbers interest tags in three groups and gives member 1001 one from each, with ids 11, 33 and
 * 52.
 */
import type { SoulmateInfo } from '@/page/person/soulmateApi'
import { worldPart } from './worldPart'

/**
 * Ids follow the place in the list, so a name inserted midway shifts those after it; new ones
 * belong at the end.
 */
const tags = (first: number, names: string[]) => names.map((tag_name, place) => ({ id: first + place, tag_name }))

/** Interests, experiences and traits. */
export const interestTagKinds = {
  1: tags(11, ['播客', '徒步', '独立电影', '黑胶唱片', '烘焙', '攀岩', '观鸟', '桌游', '手冲咖啡', '城市骑行']),
  2: tags(31, ['在国外生活过一年', '裸辞去旅行', '转过行', '养过三只猫以上', '写完过一本小说，虽然没有人愿意出版它']),
  3: tags(51, ['慢热', '好奇心重', '说话算数', '情绪稳定', '爱做计划']),
}

export const soulmates = worldPart(
  () =>
    new Map<number, SoulmateInfo>([
      [
        1001,
        {
          description: '周末通常在录音棚或者菜市场。',
          interest_tags: [interestTagKinds[1][0], interestTagKinds[2][2], interestTagKinds[3][1]].flatMap(
            tag => tag ?? [],
          ),
          is_rec: 0,
        },
      ],
    ]),
)
