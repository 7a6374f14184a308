import { people } from '@/components/sample/people'
import { samplesOf } from '@/components/sample/Samples'
import { NetworkAddFriendCard } from '@/page/network/card/NetworkAddFriendCard'

const work = { company: '云杉科技', position: '产品总监', profession: '互联网', major: '产品' }
const elite = { ...people.elite, ...work, id: 1101, ktid: '1101', dist: 2 }
const shared = { from: 'nofr_recommend', cmf_count: 12 }

export default samplesOf(NetworkAddFriendCard, {
  平常: { ...shared, card: { ...elite, relations: '同事，校友' }, activeText: '活跃' },
  没有共同好友: { card: elite },
  亮点: {
    ...shared,
    card: { ...elite, lightdata: [{ lightspot: '最近在招产品经理' }, { lightspot: '毕业于同一所学校' }] },
  },
  长文字: {
    ...shared,
    activeText: '3分钟内活跃',
    card: {
      ...elite,
      ...people.longName,
      company: '云杉（上海）企业数字化服务有限公司',
      position: '大客户解决方案与生态合作事业部总经理',
      relations: '同事，校友，同乡',
    },
  },
  已申请: { ...shared, card: { ...elite, id: 1102, ktid: '1102', done: 1 } },
  好友: { ...shared, card: { ...elite, dist: 1 } },
  要解锁: { ...shared, card: { ...elite, lock: true }, needBlur: true },
  极速联系: { ...shared, card: { ...elite, is_fc: 0 }, fastContact: true },
})
