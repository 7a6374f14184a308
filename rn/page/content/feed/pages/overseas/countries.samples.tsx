/*
 * Lists sample states of the country bar, the country list and the empty feed, each drawn from
 * fixed props. Handlers raise a toast or do nothing, so a tap shows at most that its callback was
 * reached.
 */
import { allOnStage } from '@/components/sample/onStage'
import { type Samples, samplesOf } from '@/components/sample/Samples'
import { toast } from '@/core/message/toast'
import { CountryList } from '@/page/content/feed/pages/overseas/CountryList'
import { CurrentCountryBar } from '@/page/content/feed/pages/overseas/CurrentCountryBar'
import { EmptyFeed } from '@/page/content/feed/pages/profession/EmptyFeed'

const openSelectDilag = () => toast('切换国家')
/**
 * Ids count from 1 in the order of the names, so `countrys[1]`, the current country below, is 日本
 * with id 2.
 */
const countrys = ['巴西', '日本', '德国', '新加坡'].map((name, index) => ({ id: index + 1, name }))

export default [
  samplesOf(CurrentCountryBar, {
    平常: { country: '巴西', openSelectDilag },
    很长: { country: '大不列颠及北爱尔兰联合王国（含海外领地）', openSelectDilag },
    未选择: { hideSwitch: true, openSelectDilag },
  }),
  {
    name: 'CountryList',
    states: allOnStage(
      {
        平常: (
          <CountryList
            countrys={countrys}
            curCountry={countrys[1]}
            saveCountry={() => {}}
            onSelect={id => toast(`选了${id}`)}
          />
        ),
      },
      240,
    ),
  },
  samplesOf(EmptyFeed, {
    到底了: { onPress: () => toast('刷新') },
    还有更多: { mayHaveMore: true, onPress: () => toast('刷新') },
  }),
] satisfies Samples[]
