import type { ScreenSamples } from '../screens'

export const samples: ScreenSamples = {
  AddFriendPopup: {
    申请已发送: 'u2=1012&taskid=7001',
    搜索之后: 'u2=1012&taskid=7001&high_guide_scene=addfr_attach_success_search',
    先写附言: 'u2=1101&need_attach_before_add_friend=1',
  },
  FriendsPage: { 全部: '', 同事和校友: 'dtypes=colleagues,schoolmates' },
  NetworkPage: { 新版: 'isV7=1', 首页样式: 'isV7=2', 旧版: 'isV7=0' },
  SoulmatePage: { 今天的人: '', 指定的人在最前: 'top_uid=1039' },
}
