/*
 * Gathers the menu and the small parts around it as samples, each state under a name of its own.
 * All data is fixed here, so the samples need no recruiter tab behind them.
 */
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import type { Samples } from '@/components/sample/Samples'
import { CentredInfoParts } from '@/page/recruit/home/CentredInfoParts'
import { Dot } from '@/page/recruit/home/Dot'
import { LargeBadge } from '@/page/recruit/home/LargeBadge'
import { TalentSignalMenu } from '@/page/recruit/home/TalentSignalMenu'
import nobody from '@/resource/kit/state/nobody.png'

const { Column, Frame, Picture, Words } = CentredInfoParts
/**
 * Icon has the size, rounding and colour of the plate in the menu, so the marks are seen on the
 * same ground as there.
 */
const { Row, Icon } = makeParts(tokens => ({
  Row: view({ flexDirection: 'row', gap: 40, padding: 20 }),
  Icon: view({ width: 44, height: 44, borderRadius: 22, backgroundColor: tokens['tag-gray-bg'] }),
}))

/**
 * One entrance has a number and the other a dot, so both kinds of mark show; 120 is also long
 * enough to be cut to '99+'.
 */
const entrances = [
  { type: 'resume', title: '收到的简历', schema: 'vornkelto://rct', badge: 120 },
  { type: 'subscribe', title: '人才订阅', schema: 'vornkelto://rct', dot: 1 },
]

const samples: Samples = {
  name: 'TalentSignalMenu',
  alsoCalled: ['LargeBadge', 'Dot', 'CentredInfoParts'],
  states: {
    菜单: <TalentSignalMenu tabData={{ isShow: true, unreadBadge: 3 }} entrances={entrances} openJdNum={12} />,
    没有入口: <TalentSignalMenu tabData={{}} entrances={[]} openJdNum={0} />,
    角标: (
      <Row>
        {[5, 42, 120, 'new'].map(number => (
          <Icon key={number}>
            <LargeBadge type="recruitor" number={number} />
          </Icon>
        ))}
        <Icon>
          <Dot type="recruitor" />
        </Icon>
      </Row>
    ),
    居中说明: (
      <Column>
        <Frame>
          <Picture source={nobody} resizeMode="contain" />
        </Frame>
        <Words>暂无职位</Words>
      </Column>
    ),
  },
}

export default samples
