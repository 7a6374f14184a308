import { worldPart } from './worldPart'

/** Which jobs a member wants to hear of, as the server keeps it. */
export interface SubscriptionCondition {
  position_direction: { major_level: string; name: string }[]
  salary_min: number
  salary_max: number
  /** Codes joined by a comma, as in the filters of lists. */
  work_time: string
  degree: string
  /** 3 stands for anybody. */
  headhunter_state: number
  /** -1 stands for any time. */
  active: number
  companies: string
  industry_info: { code: string; desc: string }[]
  city: string
}

/** By member. */
export const subscriptions = worldPart(
  () =>
    new Map<number, SubscriptionCondition>([
      [
        1001,
        {
          position_direction: [
            { major_level: '产品,产品经理,产品经理', name: '产品经理' },
            // Found by a search: its class has another name.
            { major_level: '产品,研究,用户研究员', name: '体验研究负责人' },
          ],
          salary_min: 15_000,
          salary_max: 30_000,
          work_time: '3,4',
          degree: '1',
          headhunter_state: 1,
          active: 2,
          companies: 'BAT (百度，阿里，腾讯),11016,2938,776|鹿栈数据,301',
          industry_info: [
            { code: '0101', desc: '企业服务' },
            { code: '02', desc: '金融业' },
          ],
          city: '北京|全部,上海|浦东',
        },
      ],
    ]),
)
