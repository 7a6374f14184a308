/*
 * Holds the sparse extras that cards show for some people, in a map from member id to facts. Each
 * entry names just the fields that are special about that person, and looking up an id without an
 * entry gives undefined, so readers need a fallback.
 */
import type { ContactCardData } from '@/page/record/person/ContactCardData'
import { worldPart } from './worldPart'

/**
 * Partial makes each field of the card data optional, so an entry such as the one of 1108 can
 * consist of a lock alone.
 */
interface CardFacts extends Partial<ContactCardData> {
  /** Set for accounts that are not people. */
  type?: string
  /**
   * A string here, while companies are keyed by number: '304' has to become 304 before it finds
   * anything in that map.
   */
  webcid?: string
}

/** What cards say of people beside their names and careers, by id. */
export const cardFacts = worldPart(
  () =>
    new Map<number, CardFacts>([
      [
        1101,
        {
          lightdata: [
            { lightid: 11, lightspot: '和你在同一层楼办公' },
            { lightid: 12, lightspot: '最近也在看增长方向的内容' },
          ],
          lightgroup: 'workplace',
          login_time: 1800,
          login_time_type: '1',
        },
      ],
      [1103, { same_tag: '夜跑', new_tags: [{ text: '自动化测试' }, { text: '性能调优' }, { text: '猫', weight: 2 }] }],
      [1106, { identity_type: 2, login_time: 7200, login_time_type: '1' }],
      [1108, { lock: true }],
      [1109, { lock: true }],
      [1112, { one_sentence: '给三十家小店拍过菜单。', login_time: 604_800, login_time_type: '1' }],
      [1116, { abstract: '编过两套初中语文读本', major_tag: '语文教育' }],
      [1120, { is_online: true, login_time_text: '刚刚活跃' }],
      [
        1122,
        {
          name_after_active_time: '本周来过',
          new_tags: ['影像', '东南亚', '渠道合作', '注册', '临床', '展会'].map(text => ({ text })),
        },
      ],
      [1123, { ai_tag_identity: 2 }],
      [1124, { ai_tag_identity: 1 }],
      [1125, { ai_tag_identity: 3 }],
      [1126, { ai_tag_identity: 4 }],
      [1127, { risk_text: '该账号近期行为异常，请谨慎添加' }],
      [1128, { type: 'company', webcid: '304' }],
    ]),
)
