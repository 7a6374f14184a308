/*
 * Shows the list of ad entries with a company and an organisation in it, both in a single state.
 */
import { onStage } from '@/components/sample/onStage'
import type { Samples } from '@/components/sample/Samples'
import { AdEntryList } from '@/page/search/page/AdEntryList'

const company = {
  ...{ webcid: '301', name: '鹿栈数据', clogo: '/api/pictures/company/301.svg' },
  ...{ industry: '企业服务', stage: 'A轮', people: '100-499人' },
}
/**
 * Has an `org_id` and a `target` of its own where the company has a `webcid`, so both shapes are
 * drawn.
 */
const organisation = { org_id: 7, name: '临江市人才服务中心', target: 'https://web.kelto.example/n/orgs/7' }

const samples: Samples[] = [
  {
    name: 'AdEntryList',
    states: { 公司和机构: onStage(<AdEntryList sourceData={{ ads: [company, organisation] }} />, 160) },
  },
]
export default samples
