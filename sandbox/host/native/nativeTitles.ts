/**
 * What the native application's own pages are called, by the path of their route. It knows no other: the app plays a
 * full-screen video itself when it hears so.
 */
export const nativeTitles: Record<string, string | undefined> = {
  complain: '举报',
  contactcard: '编辑名片',
  createcontact: '创建名片',
  docreader: '文档',
  educationexp: '教育经历',
  feedcommentlv2: '全部回复',
  friends: '我的好友',
  guildeducationinfo: '教育经历',
  guildworkinfo: '工作经历',
  low_quality_cmt_list: '折叠的评论',
  messagebox: '聊天',
  messagesearch: '搜索聊天记录',
  modify_phone: '更换手机号',
  permission: '权限设置',
  profileadd: '完善资料',
  search: '搜索',
  signin: '登录并进入首页',
  virtualphone: '隐私通话',
  websegment: '网页',
  workexp: '工作经历',
}
