import { allOnStage } from '@/components/sample/onStage'
import { type Samples, samplesOf } from '@/components/sample/Samples'
import { CompanyCard } from '@/page/company/CompanyCard'
import { CompanyContentCard } from '@/page/company/CompanyContentCard'
import { CompanyInfluenceCard } from '@/page/company/CompanyInfluenceCard'
import { CompanyShareCard } from '@/page/company/CompanyShareCard'
import { CompanyShortcutTabs } from '@/page/company/CompanyShortcutTabs'
import { Tab_LIST } from '@/page/company/companyShortcuts'

const onRows = (samples: Samples): Samples => ({ ...samples, states: allOnStage(samples.states) })
const open = () => {}
const company = { webcid: '301', name: '鹿栈数据' }

const logo = '/api/pictures/company/301.svg'
const facts = { logo, stage: 'A轮', people: '100-499人', jobs_cnt: 12, influence: 85.5, honor: '年度雇主' }
const influence = { data: facts, webcid: '301', name: '鹿栈数据', react_id: '' }
const says = (id: number, text: string) => ({ id, text, icon: `/api/pictures/mask/${id}.svg`, identity: '匿名同事' })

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
  samplesOf(CompanyInfluenceCard, {
    横幅: { ...influence, picture: '/api/pictures/scene/desk/3.svg' },
    紧凑: { ...influence, isCompact: true, hidesPicture: true },
    没有影响力: { data: {}, name: '临江市新区远景智能供应链数据平台技术有限公司', react_id: '' },
  }),
  samplesOf(CompanyShareCard, {
    公司: {
      type: 'company',
      name: '鹿栈数据',
      tip: '你的好友在这里工作',
      firstLevel: '互联网',
      secondLevel: '企业服务',
    },
    直播: {
      type: 'live',
      name: '鹿栈数据秋招宣讲',
      firstLevel: '互联网',
      secondLevel: '全部',
      others: ['北京', '校招'],
    },
  }),
  onRows(
    samplesOf(
      CompanyContentCard,
      {
        三条: {
          company: { ...company, logo },
          contents: [
            says(1, '七点以后灯自动关，想加班得自己去开。'),
            says(
              2,
              '开会能说不同意见，说完也不会被记住。大家直接叫名字，连老板的猫都有工牌，新人第一周只要认识人就够了。',
            ),
            says(3, '工资准时。'),
          ],
          onPress: open,
          onPressContent: open,
          onPressMore: open,
        },
      },
      { alsoCalled: ['companyContentParts'] },
    ),
  ),
]
export default samples
