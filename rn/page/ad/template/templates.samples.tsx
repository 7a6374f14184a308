/*
 * Lists example states of the two in-feed ad templates for layouts 8 to 11. The first template
 * gets flat records spread from one shared object, the second gets records that a helper wraps in
 * a list. Both sets then pass through the same stage wrapper.
 */
import { allOnStage } from '@/components/sample/onStage'
import { type Samples, samplesOf } from '@/components/sample/Samples'
import InFeedAdListTemplate from '@/page/ad/template/InFeedAdListTemplate'
import InFeedAdTemplate from '@/page/ad/template/InFeedAdTemplate'
import type { AdRecord } from '@/page/record/ad/AdRecord'

const pictures = [1, 2, 3].map(at => `/api/pictures/post/51603/${at}.svg`)
const content = '通勤路上听完一本书：十五分钟讲透一个行业，早高峰也不浪费'

/**
 * Here img_list holds bare addresses beside a single w and h, whereas a listed record gives each
 * picture its own width and height.
 */
const course = {
  content,
  img_list: pictures,
  ad_url: 'https://ads.example.com/90301',
  ad_mark: true,
  close: true,
  w: 1280,
  h: 720,
}
/**
 * The fields are spread last and win over the defaults: listed(11, { ad_mark: false, close: false
 * }) keeps the title and pictures and turns off both flags.
 */
const listed = (template_id: number, fields: AdRecord = {}): { adData: AdRecord[] } => ({
  adData: [
    {
      template_id,
      title: content,
      landing_url: 'https://ads.example.com/90302',
      ad_mark: true,
      close: true,
      img_list: pictures.map(url => ({ url, width: 1280, height: 720 })),
      ...fields,
    },
  ],
})

/** It keeps its own distance from the sides of the page. */
const acrossPage = (samples: Samples) => ({ ...samples, states: allOnStage(samples.states) })

export default [
  acrossPage(
    samplesOf(InFeedAdTemplate, {
      三张图: { adData: { ...course, template_id: 8 } },
      三张扁图: { adData: { ...course, template_id: 8, adaptType: 1, content: '' } },
      大图: { adData: { ...course, template_id: 9 } },
      图在右边: { adData: { ...course, template_id: 10 } },
      图在左边: { adData: { ...course, template_id: 10, adaptType: 1, close: false }, imageDirection: 'left' },
      横幅: { adData: { ...course, template_id: 11 } },
      横幅随图片高: { adData: { ...course, template_id: 11, close: false }, autoSetHeight: true },
    }),
  ),
  acrossPage(
    samplesOf(InFeedAdListTemplate, {
      三张图: listed(8),
      大图没有尺寸: listed(9, { img_list: pictures.map(url => ({ url })) }),
      图在右边: listed(10, { title: '三分钟' }),
      横幅: listed(11),
      横幅没有标记: listed(11, { ad_mark: false, close: false }),
    }),
  ),
]
