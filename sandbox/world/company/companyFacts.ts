import { companyUrl, emblemUrl, sceneUrl } from '../../api/pictures/urls'
import { companies } from '../companies'
import { worldPart } from '../worldPart'

/** What a company's own pages tell of it, beside what everybody knows. */
export interface CompanyFacts {
  /** Names the tabs of its page, in the newer way or in the older one. Without either there are none. */
  tabs?: { version: 'v4' | 'v3'; keys: string[] }
  /** As the server keeps it: JSON text, which may be broken. */
  skin?: string
  showsProducts?: boolean
  /** Members who work there, and those who follow it from outside of the sample. */
  members: number
  fans: number
  /** What the server does not know of it. */
  lacks?: ('clogo' | 'stdname' | 'counts')[]
  intro: string
  products: { market_name: string; introduction: string; logo: string; url: string }[]
  /** Those who speak for it, by member id. */
  managers: number[]
  history: { year: number; month: number; desc: string }[][]
  certificates: { title: string; sub_title?: string }[]
  albums: { name: string; cover_uri: string; num: number }[]
  videos: number
}

const everyTab = ['company_intro', 'job', 'feed', 'enterprise_feed', 'company_feed', 'review', 'asking']

const skinOf = (company: number) =>
  JSON.stringify({
    backgroundUrl: sceneUrl('sea', company),
    nameTextColor: '#FFFFFF',
    infoTextColor: '#E6EAF5',
    infoStartBgdColor: 'rgba(16, 42, 54, 0.45)',
    btnContentColor: '#2F6B5E',
    btnTextColor: '#FFFFFF',
  })

/** What makes some companies worth opening. */
const special: Record<number, Partial<CompanyFacts>> = {
  301: {
    tabs: { version: 'v4', keys: [...everyTab, 'live'] },
    skin: skinOf(301),
    showsProducts: true,
    managers: [1003, 1005],
  },
  302: {
    tabs: { version: 'v3', keys: ['company_intro', 'job', 'company_feed', 'review', 'asking'] },
    managers: [1009],
  },
  303: { tabs: undefined, members: 100_000 },
  304: { skin: '{"btnContentColor": ' },
  307: { members: 123_456 },
  310: { lacks: ['clogo', 'stdname', 'counts'] },
}

export const companyFacts = worldPart(
  world =>
    new Map(
      [...companies(world).values()].map(({ id, name, about, industry }): [number, CompanyFacts] => [
        id,
        {
          tabs: { version: 'v4', keys: ['company_intro', 'job', 'feed', 'review', 'asking'] },
          members: 40 + (id % 7) * 13,
          fans: 300 + (id % 11) * 87,
          intro: `${about}\n\n我们做${industry}，相信把一件小事做久，就会有人需要。办公室有自然光，会议不超过半小时，新来的同事第一周只需要认识人。`,
          products: [
            {
              market_name: `${name.slice(0, 2)}一号`,
              introduction: '最早的一款产品，也是改得最多的一款。团队里每个人都在用它，包括不写代码的人。',
              logo: emblemUrl(id),
              url: `https://web.kelto.example/product/${id}`,
            },
          ],
          managers: [],
          history: [
            [
              { year: 2024, month: 9, desc: '第一百位同事入职，食堂多了一张桌子。' },
              { year: 2024, month: 3, desc: '把三年没动过的首页重做了一遍，用户说“终于”。' },
            ],
            [{ year: 2021, month: 6, desc: '拿到第一个付费客户，合同贴在墙上贴了一年。' }],
            [{ year: 2018, month: 11, desc: `${name}成立，四个人，两张桌子。` }],
          ],
          certificates: [{ title: '营业执照', sub_title: '已认证' }, { title: '高新技术企业' }],
          albums: [
            { name: '办公环境', cover_uri: sceneUrl('desk', id), num: 5 },
            { name: '团队活动', cover_uri: sceneUrl('mountains', id), num: 3 },
          ],
          videos: id % 3,
          ...special[id],
        },
      ]),
    ),
)

export const logoOf = (id: number, { lacks = [] }: CompanyFacts) =>
  lacks.includes('clogo') ? undefined : companyUrl(id)
