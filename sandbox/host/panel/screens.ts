import type { ScreenSamples } from './ScreenSample'

/** In the order of the panel. */
const areas = {
  content: '内容',
  profile: '个人主页',
  network: '人脉',
  job: '求职',
  recruit: '招聘',
  company: '公司',
  search: '搜索',
  member: '会员',
  growth: '成长',
  ad: '广告',
  development: '开发',
}

const sampled = import.meta.glob('./samples/*.ts', { eager: true, import: 'samples' }) as Record<string, ScreenSamples>

/** The screens of each area. */
export const samples = Object.fromEntries(
  Object.entries(areas).map(([area, title]) => [title, sampled[`./samples/${area}.ts`] ?? {}]),
)
