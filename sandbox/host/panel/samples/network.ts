import type { ScreenSamples } from '../screens'

export const samples: ScreenSamples = {
  FriendsPage: { 全部: '', 同事和校友: 'dtypes=colleagues,schoolmates' },
  NetworkPage: { 新版: 'isV7=1', 首页样式: 'isV7=2', 旧版: 'isV7=0' },
  SoulmatePage: { 今天的人: '', 指定的人在最前: 'top_uid=1039' },
}
