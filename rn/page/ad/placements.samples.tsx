import type { ComponentProps } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { onStage } from '@/components/sample/onStage'
import { AdBannerSwiper } from '@/page/ad/AdBannerSwiper'
import { AdView } from '@/page/ad/AdView'
import { CustomAdCard } from '@/page/ad/CustomAdCard'
import { SearchHomeAdRow } from '@/page/ad/SearchHomeAdRow'

const landing_url = 'https://ads.example.com/90201'
const banner = (post: string, title: string) => ({
  style_ad: {
    title,
    landing_url,
    img: { turl: `/api/pictures/post/${post}.svg`, tx: 1280, ty: 420 },
    img_padding_left: 24,
    img_padding_right: 24,
  },
})
const banners = [
  banner('51603/1', '周三第二杯半价'),
  banner('51303/1', '三天约到合适的人'),
  banner('51603/1', '给会议留一杯茶的时间'),
]

const { Ground } = makeParts(tokens => ({ Ground: view({ padding: 16, backgroundColor: tokens['bg-page'] }) }))
const onGround = (ad: ComponentProps<typeof SearchHomeAdRow>['ad']) =>
  onStage(
    <Ground>
      <SearchHomeAdRow ad={ad} />
    </Ground>,
  )

export default [
  {
    name: 'SearchHomeAdRow',
    states: {
      平常: onGround({ desc: '周三第二杯半价', icon: '/api/pictures/sign/cake.svg', landing_url }),
      没有图标: onGround({ desc: '三天约到合适的人', landing_url }),
      长文字: onGround({ desc: '一句长到搜索页一行怎么也放不下的广告语，后面还有半句没有说完', landing_url }),
    },
  },
  {
    name: 'AdView',
    states: {
      职位列表里: onStage(<AdView index={3} />),
      没有上边线: onStage(<AdView index={13} fr="sample" hideBorder />),
    },
  },
  {
    name: 'CustomAdCard',
    states: {
      搜索结果里: onStage(<CustomAdCard data={{ isCustom: 1, type: 'custom_adcard_zp', id: 1, fr: 'search' }} />),
    },
  },
  {
    name: 'AdBannerSwiper',
    states: {
      三条轮播: onStage(<AdBannerSwiper adData={banners} />),
      只有一条: onStage(<AdBannerSwiper adData={banners.slice(0, 1)} />),
      图片没有高度: onStage(
        <AdBannerSwiper adData={[{ style_ad: { img: { turl: '/api/pictures/post/51603/1.svg' } } }]} />,
      ),
    },
  },
]
