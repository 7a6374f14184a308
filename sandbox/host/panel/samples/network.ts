/*
 * Holds the queries for the screens around contacts, written as plain data without the `screen`
 * helper that gives a screen its own title. screens.ts picks the table up by its export name and
 * sets it under 人脉.
 */
import type { ScreenSamples } from '../screens'

/**
 * A screen has either a bare query, as NetworkTabGuide does, or a set of titled ones. Cases of one
 * screen often differ in a single field: 有人数 is 同事 with `work_save_recommend=1` added.
 */
export const samples: ScreenSamples = {
  AddFriendLimited: {
    未认证: 'high_guide_scene=unverified_over_daily_limit&figure=3',
    已认证: 'high_guide_scene=verified_over_daily_limit&pay_button_text=立即续费',
    通过请求之后: 'high_guide_scene=addfr_request_accept',
    附言之后: 'high_guide_scene=addfr_attach_success_search',
  },
  AddFriendPopup: {
    申请已发送: 'u2=1012&taskid=7001',
    搜索之后: 'u2=1012&taskid=7001&high_guide_scene=addfr_attach_success_search',
    先写附言: 'u2=1101&need_attach_before_add_friend=1',
  },
  ExpFriendsPage: {
    同事: 'expType=work&company=鹿栈数据',
    有人数: 'expType=work&company=鹿栈数据&work_save_recommend=1',
    校友: 'expType=education&school=临江理工大学',
    没有人: 'expType=work&company=白塔咨询',
  },
  FriendsPage: { 全部: '', 同事和校友: 'dtypes=colleagues,schoolmates' },
  NetworkPage: { 新版: 'isV7=1', 首页样式: 'isV7=2', 旧版: 'isV7=0' },
  NetworkTabGuide: 'isV7=1',
  NetworkTagDetail: {
    人多: 'tag_type=ai_tag&tag_text=产品经理',
    已订阅: 'tag_type=ai_tag&tag_text=增长',
    没有人: 'tag_type=ai_tag&tag_text=古琴修复',
    校友: 'tag_type=alumni&tag_text=临江理工大学',
  },
  NetworkTagNewComerList: { 新人: 'tag_type=ai_tag&tag_text=产品经理' },
  QuickExpansionPage: { 页面: '', 弹出: 'is_pop=1' },
  SoulmatePage: { 今天的人: '', 指定的人在最前: 'top_uid=1039' },
}
