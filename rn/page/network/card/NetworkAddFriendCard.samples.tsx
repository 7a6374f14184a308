/*
 * Lists the states of the add-friend card as samples, each made from one person with a few fields
 * changed.
 */
import { samplesOf } from '@/components/sample/Samples'
import { NetworkAddFriendCard } from '@/page/network/card/NetworkAddFriendCard'
import { elite, lights, longOne } from '@/page/network/card/samplePeople'

const shared = { from: 'nofr_recommend', cmf_count: 12 }

/**
 * Later spreads win, so a sample's own fields replace those of `elite`. 没有共同好友 leaves out `shared`
 * and thereby the count of common friends.
 */
export default samplesOf(NetworkAddFriendCard, {
  平常: { ...shared, card: { ...elite, relations: '同事，校友' }, activeText: '活跃' },
  没有共同好友: { card: elite },
  亮点: { ...shared, card: { ...elite, lightdata: lights } },
  长文字: { ...shared, activeText: '3分钟内活跃', card: longOne },
  已申请: { ...shared, card: { ...elite, id: 1102, ktid: '1102', done: 1 } },
  好友: { ...shared, card: { ...elite, dist: 1 } },
  要解锁: { ...shared, card: { ...elite, lock: true }, needBlur: true },
  极速联系: { ...shared, card: { ...elite, is_fc: 0 }, fastContact: true },
})
