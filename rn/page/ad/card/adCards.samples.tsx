import { samplesOf } from '@/components/sample/Samples'
import type { AdRecord } from '@/page/ad/AdRecord'
import { StyleAdCard } from '@/page/ad/card/StyleAdCard'

const tea: AdRecord = {
  id: '90101',
  brand: '半日茶馆',
  title: '周三第二杯半价',
  landing_url: 'https://ads.example.com/90101',
  img_list: [{ url: '/api/pictures/post/51603/1.svg', width: 1280, height: 360 }],
}

export default [
  samplesOf(StyleAdCard, {
    平常: { data: { id: 1, newAdStyle: tea } },
    注明广告: { data: { id: 2, newAdStyle: { ...tea, ad_mark: true } } },
    图片没有尺寸: { data: { id: 3, newAdStyle: { ...tea, img_list: [{ url: '/api/pictures/post/51603/1.svg' }] } } },
  }),
]
