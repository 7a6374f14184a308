/*
 * Lists the components of the people search with example properties, one entry per component and
 * one named state per variant. Callbacks do nothing, so a sample keeps the filter or tag it was
 * given.
 */
import { allOnStage, onStage } from '@/components/sample/onStage'
import type { Samples } from '@/components/sample/Samples'
import { CompanyDirectionBanner } from '@/page/search/people/CompanyDirectionBanner'
import { ContactRecLine } from '@/page/search/people/ContactRecLine'
import { CustomCard } from '@/page/search/people/CustomCard'
import { ContactFilterBar } from '@/page/search/people/filter/ContactFilterBar'
import { SearchTags } from '@/page/search/people/SearchTags'

const nothing = () => {}
/**
 * Value and label are the same text, so chosen="同城" below names one of these tags.
 */
const tags = ['校友', '同城', '同行', '在你公司工作过的人', '最近活跃', '愿意认识新朋友'].map(tag => ({
  value: tag,
  label: tag,
}))
const img_uri = '/api/pictures/scene/desk/1.svg'
const line = '没找到想找的人？到人才搜索里按职位、公司和学历继续找'

/**
 * The filters cover different cases of shownTabs. Two companies make 公司·2 although neither is a
 * known option, and more.schs, which has no tab for members, counts towards 筛选. In the table "ab"
 * one degree and one distance show as their labels, 本科 and 好友.
 */
const samples: Samples[] = [
  {
    name: 'ContactFilterBar',
    states: allOnStage({
      平常: <ContactFilterBar filter={{}} onChange={nothing} />,
      会员: <ContactFilterBar isMember filter={{ cps: '青瓦软件,半亩地图', 'more.schs': '985' }} onChange={nothing} />,
      更多标签: <ContactFilterBar table="ab" filter={{ 'more.degrees': '1', dist: 1 }} onChange={nothing} />,
    }),
  },
  { name: 'SearchTags', states: { 选了一个: onStage(<SearchTags tags={tags} chosen="同城" onChange={nothing} />) } },
  {
    name: 'CompanyDirectionBanner',
    states: allOnStage({
      平常: <CompanyDirectionBanner mjs_name="产品" />,
      长名称: <CompanyDirectionBanner mjs_name="半导体制造与封装测试设备" />,
    }),
  },
  {
    name: 'ContactRecLine',
    states: allOnStage({
      平常: <ContactRecLine text="以下是你可能认识的人" />,
      大: <ContactRecLine header text="推荐人脉" />,
    }),
  },
  {
    name: 'CustomCard',
    states: allOnStage({
      图片: <CustomCard card={{ type: 'img', img_uri, style: { height: 80 } }} />,
      按钮: <CustomCard card={{ type: 'text_big_btn', text: line, target: 'vornkelto://rct' }} />,
    }),
  },
]
export default samples
