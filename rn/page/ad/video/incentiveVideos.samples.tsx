/*
 * Shows the rewarded video's view and its leave dialog in fixed states, each under the name of
 * what it shows. The video states go through watching, which lays a few fields over a fresh store,
 * and the dialog's two go through leaving. The ad is the constant tea, a variation of it, or an
 * empty object.
 */
import type { ReactElement } from 'react'
import { ByButton } from '@/components/sample/ByButton'
import { allOnStage } from '@/components/sample/onStage'
import type { Samples } from '@/components/sample/Samples'
import { themes } from '@/core/theme/Theme'
import { AdOffer } from '@/page/ad/video/AdOffer'
import type { IncentiveAd } from '@/page/ad/video/IncentiveAd'
import { IncentiveVideoStore } from '@/page/ad/video/IncentiveVideoStore'
import { IncentiveVideoView } from '@/page/ad/video/IncentiveVideoView'
import { LeaveDialog } from '@/page/ad/video/LeaveDialog'

const page = { auth_info: { u: '' }, req: { component: '' }, react_id: '', crt: 0, theme: themes.light }

const tea: IncentiveAd = {
  brand: '半日茶馆',
  title: '周三第二杯半价',
  icon: '/api/pictures/post/51603/1.svg',
  ad_mark: true,
  video: { url: '/videos/office.webm' },
  download: { url: 'https://files.example.com/banri.apk', app_name: '半日茶馆点单' },
}
/**
 * Used as reward text, title and app name at once, so that one picture shows how all three cope
 * with too little room.
 */
const long = '把门店、外卖、会员卡和每一次加糖的习惯都放在一起的半日茶馆点单助手'

/** A video that stands still in the given state. */
function watching(state: Partial<IncentiveVideoStore>, isGuide = false) {
  // The given state is spread last and wins over the defaults: 正在加载 turns isLoading back on and
  // empties pageData. Each call makes its own store, so no sample changes another.
  const store = Object.assign(new IncentiveVideoStore(page), {
    isLoading: false,
    paused: true,
    pageData: tea,
    ...state,
  })
  return (
    <IncentiveVideoView store={store}>
      <AdOffer store={store} isGuide={isGuide} />
    </IncentiveVideoView>
  )
}

/**
 * Both answers just hide the dialog, so it needs no store here.
 */
const leaving = (hasReward: boolean): ReactElement => (
  <ByButton>
    {(visible, hide) => <LeaveDialog visible={visible} hasReward={hasReward} onStay={hide} onLeave={hide} />}
  </ByButton>
)

/**
 * 放不出来 and 没有广告 are both broken; they differ in whether pageData still holds an ad.
 */
const samples: Samples[] = [
  {
    name: 'IncentiveVideoView',
    states: allOnStage(
      {
        正在加载: watching({ isLoading: true, pageData: {} }),
        正在放映: watching({}),
        可以跳过: watching({ showSkip: true }),
        得到奖励: watching({ showClose: true, rewardText: '获得 10 积分' }),
        引导下载: watching({ showClose: true }, true),
        文字很长: watching(
          {
            showClose: true,
            rewardText: long,
            pageData: { ...tea, icon: undefined, title: long, download: { ...tea.download, app_name: long } },
          },
          true,
        ),
        没有应用: watching({ pageData: { ...tea, download: undefined } }),
        放不出来: watching({ isBroken: true }),
        没有广告: watching({ isBroken: true, pageData: {} }),
      },
      480,
    ),
  },
  { name: 'LeaveDialog', states: { 还没有奖励: leaving(false), 已有奖励: leaving(true) } },
]
export default samples
