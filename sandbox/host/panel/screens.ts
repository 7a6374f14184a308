/** What screens are opened with from the panel, by name: a query, or a whole route; or several of them by what they show. */
export type ScreenSamples = Record<string, string | Record<string, string>>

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

const registered = import.meta.glob('../../../rn/page/*/screens.ts', { eager: true, import: 'screens' })
const sampled = import.meta.glob('./samples/*.ts', { eager: true, import: 'samples' }) as Record<string, ScreenSamples>

/** The screens of each area. Those that need nothing to open have no line in the area's samples. */
export const samples: Record<string, ScreenSamples> = Object.fromEntries(
  Object.entries(areas).map(([area, title]) => {
    const names = Object.keys(registered[`../../../rn/page/${area}/screens.ts`] ?? {})
    const bare = Object.fromEntries(names.map(name => [name, '']))
    return [title, { ...bare, ...sampled[`./samples/${area}.ts`] }]
  }),
)
