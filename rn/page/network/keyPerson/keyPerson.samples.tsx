/*
 * Sets up example states for the tab header, the key person card and the member banner. The header
 * needs its selected tab from outside, so a small wrapper holds that in state, while the other
 * presses lead to a function that does nothing.
 */
import { type ComponentProps, useState } from 'react'
import { type Samples, samplesOf } from '@/components/sample/Samples'
import { CompanyKPMemberBanner } from '@/page/network/keyPerson/CompanyKPMemberBanner'
import { CompanyKPTabHeader, type KPTab } from '@/page/network/keyPerson/CompanyKPTabHeader'
import { KeyPersonCard } from '@/page/network/keyPerson/KeyPersonCard'

const press = () => {}

/**
 * Starts on the company tab and lets the tabs be switched within the sample.
 */
function Header(props: Pick<ComponentProps<typeof CompanyKPTabHeader>, 'entry' | 'discover'>) {
  const [selected, setSelected] = useState<KPTab>('company_kp')
  return (
    <CompanyKPTabHeader
      {...props}
      selected={selected}
      onSelectCompanyKP={() => setSelected('company_kp')}
      onSelectDiscover={() => setSelected('discover')}
      onPressCompanyKPBadge={press}
      onPressDiscoverBadge={press}
    />
  )
}

const person = { uid: 1701, id: 1701, name: '江长庚', company: '鹿栈数据', position: '技术总监', dist: 3 }
/**
 * Spread over person, this turns the same person into a locked one with 3 unlocks left.
 */
const lock = { lock_info: { resource_lock: 1 }, lock_resource: { high_talent_equity: { has_right: 1, left_num: 3 } } }

const samples: Samples[] = [
  {
    name: 'CompanyKPTabHeader',
    states: {
      没有文案: <Header />,
      有文案: <Header entry={{ badge: { text: '今日新增128位决策人' } }} discover={{ text: '36位职场新朋友' }} />,
    },
  },
  samplesOf(KeyPersonCard, {
    已解锁: { card: person, index: 0, onUnlock: press },
    未解锁: { card: { ...person, ...lock, name: '江**' }, index: 1, onUnlock: press },
  }),
  samplesOf(CompanyKPMemberBanner, { 全部解锁: { cid: 301, react_id: '1', total: 25 } }),
]

export default samples
