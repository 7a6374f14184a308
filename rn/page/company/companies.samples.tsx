import { allOnStage } from '@/components/sample/onStage'
import { type Samples, samplesOf } from '@/components/sample/Samples'
import { CompanyCard } from '@/page/company/CompanyCard'
import { CompanyShortcutTabs } from '@/page/company/CompanyShortcutTabs'
import { Tab_LIST } from '@/page/company/companyShortcuts'

const onRows = (samples: Samples): Samples => ({ ...samples, states: allOnStage(samples.states) })
const open = () => {}
const company = { webcid: '301', name: '鹿栈数据' }

const samples: Samples[] = [
  onRows(
    samplesOf(CompanyCard, {
      未关注: { company, bottomText: '86栖栖用户· 12职位', concernStatus: 0, clickCompanyCallback: open },
      已关注: { company, bottomText: '86栖栖用户', concernStatus: 1, clickCompanyCallback: open },
      没有按钮: { company, clickCompanyCallback: open },
      长文字: {
        company: { name: '临江市新区远景智能供应链数据平台技术有限公司' },
        bottomText: '中部地区的仓配服务，十一个仓，一天发二十万件',
        concernStatus: 0,
        clickCompanyCallback: open,
      },
    }),
  ),
  onRows(
    samplesOf(
      CompanyShortcutTabs,
      {
        三个: { tabList: Tab_LIST },
        一个: { tabList: Tab_LIST.slice(0, 1) },
        没有图标: { tabList: [{ name: '相册' }] },
      },
      { alsoCalled: ['Tab_LIST'] },
    ),
  ),
]
export default samples
