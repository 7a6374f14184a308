/*
 * Supplies the sample companies and, for a given world, a map of them by id. The map is built from
 * copies, so changing a company there leaves the shared samples as they are. Careers, campus jobs
 * and company facts read the map through the world, while company notices and the samples' order
 * belong together, as they index the array directly.
 */
import { byId } from './byId'
import { worldPart } from './worldPart'

export interface Company {
  /**
   * Other tables refer to a company by this number. Careers look up 0 for people without a
   * company, so 0 must stay unused.
   */
  id: number
  /**
   * The first two characters also name its product in the company facts: 鹿栈数据 gives 鹿栈一号.
   */
  name: string
  /** As it is registered. */
  fullName: string
  /**
   * Careers search the tree of industries for this name. One that isn't found there falls back to
   * a general branch, chosen by the person's direction of work.
   */
  industry: string
  city: string
  /** In the ranges by which jobs are filtered. */
  staff: string
  /**
   * Opens the longer intro in the company facts, which adds a blank line but no punctuation, so it
   * needs its own full stop.
   */
  about: string
  logo: { mark: LogoMark; colour: string }
}

export type LogoMark =
  'antlers' | 'crystals' | 'cups' | 'leaf' | 'lamp' | 'hills' | 'stones' | 'stack' | 'seeds' | 'wings' | 'spark' | 'pot'

/**
 * Order counts: notices take the entry at index modulo length, so with twelve companies messages 0
 * and 12 both come from 301. Inserting one shifts the senders.
 */
export const sampleCompanies: Company[] = [
  {
    id: 301,
    name: '鹿栈数据',
    fullName: '北京鹿栈数据技术有限公司',
    industry: '企业服务',
    city: '北京',
    staff: '100-499人',
    about: '给中型企业做数据平台，口号是“让报表准时上班”。',
    logo: { mark: 'antlers', colour: '#2f6b5e' },
  },
  {
    id: 302,
    name: '盐粒音画',
    fullName: '杭州盐粒音画科技有限公司',
    industry: '工具软件',
    city: '杭州',
    staff: '100-499人',
    about: '做视频剪辑工具，让不会剪的人也能剪完。',
    logo: { mark: 'crystals', colour: '#4a6fd6' },
  },
  {
    id: 303,
    name: '檐下三杯',
    fullName: '成都檐下三杯餐饮管理有限公司',
    industry: '餐饮连锁',
    city: '成都',
    staff: '1000-9999人',
    about: '西南地区的茶饮连锁，四百多家店，每家都有一条能坐的长凳。',
    logo: { mark: 'cups', colour: '#b5583c' },
  },
  {
    id: 304,
    name: '苔藓出行',
    fullName: '上海苔藓出行科技有限公司',
    industry: '交通出行',
    city: '上海',
    staff: '500-999人',
    about: '两轮车的最后三公里，在二十七个城市运营。',
    logo: { mark: 'leaf', colour: '#5c8f3a' },
  },
  {
    id: 305,
    name: '芦灯科技',
    fullName: '深圳芦灯信息科技有限公司',
    industry: '金融科技',
    city: '深圳',
    staff: '500-999人',
    about: '为小微商户的贷款做风控和系统，服务三十多家中小银行。',
    logo: { mark: 'lamp', colour: '#c98a1b' },
  },
  {
    id: 306,
    name: '远岫医疗',
    fullName: '苏州远岫医疗器械有限公司',
    industry: '医疗器械',
    city: '苏州',
    staff: '500-999人',
    about: '便携影像设备，目标是让乡镇卫生院也拍得清楚。',
    logo: { mark: 'hills', colour: '#2d7f9d' },
  },
  {
    id: 307,
    name: '石墩子供应链',
    fullName: '武汉石墩子供应链管理有限公司',
    industry: '物流仓储',
    city: '武汉',
    staff: '1000-9999人',
    about: '中部地区的仓配服务，十一个仓，一天发二十万件。',
    logo: { mark: 'stones', colour: '#6b6660' },
  },
  {
    id: 308,
    name: '麦垛课堂',
    fullName: '北京麦垛课堂教育科技有限公司',
    industry: '职业教育',
    city: '北京',
    staff: '20-99人',
    about: '给上班的人上课，课都在晚上八点以后。',
    logo: { mark: 'stack', colour: '#d19a2a' },
  },
  {
    id: 309,
    name: '橘核游戏',
    fullName: '广州橘核互动娱乐有限公司',
    industry: '游戏',
    city: '广州',
    staff: '20-99人',
    about: '八十个人做慢节奏的游戏。',
    logo: { mark: 'seeds', colour: '#e2762d' },
  },
  {
    id: 310,
    name: '鹭纸咨询',
    fullName: '上海鹭纸品牌管理咨询有限公司',
    industry: '品牌咨询',
    city: '上海',
    staff: '20-99人',
    about: '替品牌把一句话说清楚。',
    logo: { mark: 'wings', colour: '#3d4a66' },
  },
  {
    id: 311,
    name: '粟光微电子',
    fullName: '合肥粟光微电子有限公司',
    industry: '半导体',
    city: '合肥',
    staff: '500-999人',
    about: '做工业传感器里那颗不起眼的芯片。',
    logo: { mark: 'spark', colour: '#5b4bb0' },
  },
  {
    id: 312,
    name: '灶边生鲜',
    fullName: '长沙灶边生鲜商业有限公司',
    industry: '零售',
    city: '长沙',
    staff: '500-999人',
    about: '开在小区门口的菜店，下午五点以后最热闹。',
    logo: { mark: 'pot', colour: '#3f8f5b' },
  },
]

/**
 * Keeps the order of the samples; of two with the same id, the later would replace the earlier.
 */
export const companies = worldPart(() => byId(sampleCompanies))
