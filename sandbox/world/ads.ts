import type { AdRecord } from '@/page/record/ad/AdRecord'
import { pictureUrl } from '../api/pictures/urls'
import { posts } from './posts/posts'
import { worldPart } from './worldPart'

/** An address of the agency that measures for the advertiser. */
export const told = (event: string, ad: number) =>
  `https://ads.example.com/track?ad=${ad}&event=${event}&x=__KT_DX__&y=__KT_DY__`

/** Where its advertiser wants to hear of shows, taps and closing. */
export const trackList = (ad: number) => [
  { event: 4, urls: [told('show', ad)] },
  { event: 5, urls: [told('click', ad)] },
  { event: 15, urls: [told('close', ad)] },
]

export const ad = (id: number, picture: string, brand: string, title: string, text: string): AdRecord => ({
  id: String(id),
  ad_id: id,
  template_id: 1,
  brand,
  title,
  text,
  ad_mark: true,
  close: true,
  landing_url: `https://ads.example.com/${id}`,
  img_list: [{ url: picture, width: 1280, height: 720 }],
  track_list: trackList(id),
})

/** What stands in each slot, by the slot's id. The pictures are those of posts. */
export const ads = worldPart(world => {
  const [tea = '', desk = ''] = posts(world)
    .filter(({ pictures }) => pictures.length === 1)
    .map(({ id }) => pictureUrl(id, 1))
  return new Map([
    ['13', [ad(90103, desk, '云栈会员', '让招聘方先看到你', '简历置顶七天，每次查看都告诉你是谁')]],
    ['27', [{ ...ad(90101, tea, '半日茶馆', '周三第二杯半价', '下午三点，给会议留一杯茶的时间。'), template_id: 10 }]],
    [
      '41',
      [
        ad(90104, desk, '云栈招聘', '三天约到合适的人', '把筛选交给我们'),
        ad(90105, tea, '半日茶馆', '周三第二杯半价', '下午三点见'),
      ],
    ],
    ['35', [ad(90102, desk, '云栈招聘', '三天约到合适的人', '把筛选交给我们，把聊天留给你。')]],
  ])
})
